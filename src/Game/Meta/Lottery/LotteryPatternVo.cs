namespace Brakkel.Meta;

public class LotteryPatternVo
{
    public bool IsShowedDisposable;
    public string PatternId = "";
    public List<string>? AlreadyUsedPresetsIds = [];
    /// <summary>Always 0, because nothing changes it at present.</summary>
    public int LastUsedPresetIndex;
}

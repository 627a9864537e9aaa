namespace Brakkel.Meta;

public class LotteryPatternVo
{
    public bool IsShowedDisposable;
    public string PatternId = "";
    public List<string>? AlreadyUsedPresetsIds = [];
    public int LastUsedPresetIndex;
}

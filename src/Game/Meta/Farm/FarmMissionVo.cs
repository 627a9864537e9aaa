namespace Brakkel.Meta;

public class FarmMissionVo
{
    public int JourneyIndex;
    public int TimesCompleted;
    public string? Theme;
    public bool AutoBattleEnabled;
}

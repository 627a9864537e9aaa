namespace Brakkel.Meta;

public class FarmProgressVo
{
    /// <summary>The missions by difficulty, counted from 0.</summary>
    public Dictionary<int, FarmMissionVo> CurrentMissions = [];
    public int PlayerLocationOnLastUpdate = 1;
    public DateTime NextUpdateTime;
    public bool FreeTicketsUsed;
    public int VideosWatched;
    public bool NewMissionsViewed;
}

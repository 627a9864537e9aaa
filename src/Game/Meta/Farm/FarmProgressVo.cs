namespace Brakkel.Meta;

public class FarmProgressVo
{
    /// By difficulty, from 0.
    public Dictionary<int, FarmMissionVo> CurrentMissions = [];
    public int PlayerLocationOnLastUpdate = 1;
    public DateTime NextUpdateTime;
    public bool FreeTicketsUsed;
    public int VideosWatched;
    public bool NewMissionsViewed;
}

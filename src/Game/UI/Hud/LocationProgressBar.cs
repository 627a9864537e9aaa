using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// One room on the way through a level.
public class LocationProgressBar : UiView
{
    const int Locked = 0, Active = 1, Completed = 2;

    [Bound] SceneObject locked = null!;
    [Bound] SceneObject active = null!;
    [Bound] SceneObject completed = null!;
    [Bound] SceneObject bossIndicator = null!;
    int roomIndex;

    public void SetRoomIndex(int index)
    {
        roomIndex = index;
        var level = ServicesHub.Instance.LevelService.CurrentLevelData;
        bossIndicator.IsActive = level?.Location.IsRoomHasBoss(index) == true;
        if (level is not null)
            TryUpdateLocationProgress(level.RoomIndex);
    }

    /// Whoever stands in the boss's room sees the boss.
    public void TryUpdateLocationProgress(int currentRoomIndex)
    {
        SetState(currentRoomIndex < roomIndex ? Locked : currentRoomIndex == roomIndex ? Active : Completed);
        if (active.IsActive)
            bossIndicator.IsActive = false;
    }

    public void TrySetFinishedState(int finishedRoomIndex)
    {
        if (finishedRoomIndex == roomIndex)
            SetState(Completed);
    }

    public void SetState(int state) => (locked.IsActive, active.IsActive, completed.IsActive) = (state == Locked, state == Active, state == Completed);
}

using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The marker of one room in the progress display of a level.</summary>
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

    /// <summary>Updates the marker. The boss icon disappears once the squad has reached the boss's room.</summary>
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

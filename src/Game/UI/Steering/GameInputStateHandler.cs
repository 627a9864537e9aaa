using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>Ends the current touch when the room changes, and disables steering while the squad walks out of a room by itself.</summary>
public sealed class GameInputStateHandler : Component
{
    protected override void WhenCreated()
    {
        if (this.GetComponent<InputManager>() is not { } surface)
            return;
        var events = ServicesHub.Instance.EventsService.LevelEvents;
        events.RoomChanged.Subscribe(_ =>
        {
            surface.ChangeInputState(false);
            surface.ChangeInputState(true);
        }).AddTo(this);
        events.LevelAutoFinish.Subscribe(_ => surface.ChangeInputState(false)).AddTo(this);
    }
}

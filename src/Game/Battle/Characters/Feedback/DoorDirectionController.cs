using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>The arrow that points from a hero to the exit of a cleared room.</summary>
public sealed class DoorDirectionController : Component
{
    Vector3 target;

    /// <summary>Called once after the arrow is created. The arrow is destroyed when this character dies.</summary>
    public void Initialize(ICharacterManager manager)
    {
        SceneObject.IsActive = false;
        // This arrow may replace that of a hero that died after the room was cleared.
        if (ServicesHub.Instance.LevelService.ActiveLevelController is { IsLevelCleared: true })
            Show();
        var events = ServicesHub.Instance.EventsService;
        events.LevelEvents.RoomFinished.Subscribe(_ => Show()).AddTo(this);
        events.LevelEvents.RoomChanged.Subscribe(_ => SceneObject.IsActive = false).AddTo(this);
        events.CharacterEvents.CharacterDied.Where(c => c == manager).Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);
    }

    void Show()
    {
        if (ServicesHub.Instance.LevelService.ActiveLevelController is not { } level)
            return;
        target = level.LevelExitPoint;
        SceneObject.IsActive = true;
    }

    protected override void WhenUpdated()
    {
        var way = target - Transform.Position;
        Transform.EulerAngles = Transform.EulerAngles with { Y = MathF.Atan2(way.X, way.Z) * 180 / MathF.PI };
        if (way.Z < 0)
            SceneObject.IsActive = false;
    }
}

using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// Lets a hero run through the last exit by himself.
public sealed class RoomFinalAutoMovement : Component
{
    const float Duration = 1.4f;

    public void Initialize(ICharacterManager characterManager)
    {
        var events = ServicesHub.Instance.EventsService;
        events.LevelEvents.LevelAutoFinish.Where(_ => !characterManager.StatsHandler.IsDead).Subscribe(finalPoint =>
        {
            Transform.MoveTo(finalPoint, Duration);
            Transform.LookTo(finalPoint, Duration);
            SetRunning(true);
        }).AddTo(this);
        events.LevelEvents.RoomChanged.Subscribe(_ =>
        {
            // The squad has brought him into the new room already, and there he stays.
            var place = Transform.Position;
            Tweens.Kill(Transform, complete: true);
            Transform.Position = place;
            SetRunning(false);
        }).AddTo(this);

        void SetRunning(bool isRunning)
        {
            characterManager.MovementController.SetMovementState(isAllowed: true, isFreeState: isRunning);
            events.CharacterEvents.ChangeMovementState(characterManager, isRunning);
        }
    }
}

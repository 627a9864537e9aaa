using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// Jolts a character's skin away from each hit, less and less, until it dies.
public sealed class HitShakeController(ICharacterManager character, Transform? target) : ICharacterComponent
{
    readonly Vector3 defaultPosition = target.Exists() ? target.LocalPosition : default;
    readonly GameTimingsData timings = DataHub.Instance.GameTimings;
    readonly CharacterEvents characterEvents = ServicesHub.Instance.EventsService.CharacterEvents;
    readonly CompositeDisposable disposable = [];
    TweenSequence? sequence;
    bool isDead;

    public void Enable()
    {
        characterEvents.CharacterDamaged.Where(d => d.Target == character).Subscribe(d => Shake(d.Force.Normalized())).AddTo(disposable);
        characterEvents.CharacterDied.Where(c => c == character).Subscribe(_ =>
        {
            isDead = true;
            sequence?.Kill();
            disposable.Dispose();
        }).AddTo(disposable);
        disposable.AddTo(character.Root);
    }

    public void Shake(Vector3 direction)
    {
        if (!target.Exists() || isDead)
            return;
        if (sequence is { IsRunning: true })
        {
            sequence.Kill();
            target.LocalPosition = defaultPosition;
        }
        var way = target.InverseTransformDirection(direction) * timings.OnHitShakeValue;
        float moves = timings.OnHitShakeMoves, seconds = timings.OnHitShakeTime * 0.5f / moves;
        sequence = Tweens.Sequence().TiedTo(target);
        for (float left = moves; left > 0; left--)
            sequence.Append(target.LocalMoveTo(defaultPosition + way * (left / moves), seconds)).Append(target.LocalMoveTo(defaultPosition, seconds));
    }
}

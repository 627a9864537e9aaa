using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>Shakes a character's skin in the direction of each hit, with decreasing strength. Stops when the character dies.</summary>
public sealed class HitShakeController(ICharacterManager character, Transform? target) : ICharacterComponent
{
    readonly Vector3 defaultPosition = target.Exists() ? target.LocalPosition : default;
    readonly GameTimingsData timings = DataHub.Instance.GameTimings;
    readonly CharacterEvents characterEvents = ServicesHub.Instance.EventsService.CharacterEvents;
    readonly CompositeDisposable disposable = [];
    /// <summary>Created once and then restarted, because hits are frequent.</summary>
    ShareTween? sequence;
    /// <summary>The offset of the first movement, which is the largest.</summary>
    Vector3 way;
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
            target.LocalPosition = defaultPosition;
        way = target.InverseTransformDirection(direction) * timings.OnHitShakeValue;
        sequence ??= Tweens.Float(0, 1, 0, Jolt).Eased(Ease.Linear).TiedTo(target);
        sequence.Restart(timings.OnHitShakeTime);
    }

    /// <summary>Moves the skin out and back several times, each time a little less far. The share is the progress from 0 to 1.</summary>
    void Jolt(float share)
    {
        float moves = timings.OnHitShakeMoves, half = share * moves * 2;
        int move = Math.Min((int)(half / 2), (int)moves - 1);
        float moment = half - move * 2;
        float reach = moment < 1 ? Ease.OutQuad.At(moment) : 1 - Ease.OutQuad.At(moment - 1);
        target!.LocalPosition = defaultPosition + way * (reach * (moves - move) / moves);
    }
}

using Brakkel.Battle.Characters;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Effects;

/// <summary>A zone that can hold a buff and belong to a character.</summary>
public abstract class BuffZone : Zone
{
    protected IBuff? buff;
    /// <summary>Whether the zone disappears as soon as any character dies.</summary>
    protected bool destroyAfterDeadCharacter;
    protected ICharacterManager? characterManager;
    protected float lifeTime;

    public IBuff? Buff => buff;

    public virtual void Initialize(ICharacterManager? characterManager, float lifeTime)
    {
        (this.characterManager, this.lifeTime) = (characterManager, lifeTime);
        if (destroyAfterDeadCharacter)
            EventsService.CharacterEvents.CharacterDied.Subscribe(_ => Scenery.Destroy(SceneObject)).AddTo(this);
    }
}

using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// Lets a character's blows and wounds be heard.
public sealed class CharacterSoundHandler(ICharacterManager characterManager) : ICharacterComponent
{
    readonly CharacterEvents characterEvents = ServicesHub.Instance.EventsService.CharacterEvents;

    public void Enable()
    {
        characterEvents.OnCharacterAttack += OnAttack;
        Disposable.Create(() => characterEvents.OnCharacterAttack -= OnAttack).AddTo(characterManager.Root);
        characterEvents.CharacterDamaged.Where(d => d.Target == characterManager).Subscribe(_ =>
        {
            var info = characterManager.SoundInfo;
            PlaySound(info.HitTakenSoundName, info.HitTakenSoundSetName, info.PlayRandomHitTakenSoundFromSet);
        }).AddTo(characterManager.Root);
    }

    void OnAttack(ICharacterManager attacker)
    {
        if (attacker != characterManager)
            return;
        var info = characterManager.SoundInfo;
        PlaySound(info.AttackSoundName, info.AttackSoundSetName, info.PlayRandomAttackSoundFromSet);
    }

    /// A sound, or any one of a set.
    void PlaySound(string name, string setName, bool isSet)
    {
        var at = characterManager.SkinHandler.CharacterCenter.Position;
        if (isSet)
            ServicesHub.Instance.SoundService.PlaySoundFromSoundSet(setName, at, true);
        else
            ServicesHub.Instance.SoundService.PlaySound(name, at, true);
    }
}

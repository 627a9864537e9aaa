using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using Brakkel.Sound;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>Plays the sounds of a character: when it attacks, is hit, dodges a shot or dies.</summary>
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
        ServicesHub.Instance.EventsService.BulletsEvents.OnCharacterDodgedBullet.Where(c => c == characterManager)
            .Subscribe(_ => PlaySound(SoundKeys.dodge)).AddTo(characterManager.Root);
        characterEvents.CharacterDied.Where(c => c == characterManager).Subscribe(_ => PlaySound(characterManager.SoundInfo.DeathSoundName)).AddTo(characterManager.Root);
    }

    void OnAttack(ICharacterManager attacker)
    {
        if (attacker != characterManager)
            return;
        var info = characterManager.SoundInfo;
        PlaySound(info.AttackSoundName, info.AttackSoundSetName, info.PlayRandomAttackSoundFromSet);
    }

    /// <summary>Plays the named sound, or a random one from the set.</summary>
    void PlaySound(string name, string setName = "", bool isSet = false)
    {
        var at = characterManager.SkinHandler.CharacterCenter.Position;
        if (isSet)
            ServicesHub.Instance.SoundService.PlaySoundFromSoundSet(setName, at, true);
        else
            ServicesHub.Instance.SoundService.PlaySound(name, at, true);
    }
}

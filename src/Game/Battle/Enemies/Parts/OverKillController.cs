using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Combat;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Enemies;

/// The last moments of an enemy. Some kinds can still be struck for a while after their death; whoever strikes them down in time
/// gets more out of them. Only when this is over does an enemy leave the battle.
public sealed class OverKillController(ICharacterManager characterManager, EnemyInfo enemyInfo) : IOverKillController, ICharacterComponent
{
    /// Degrees from upright between which a body lies.
    const float LyingFrom = 85, LyingTo = 95;
    const float GrowTime = 0.1f;

    readonly CharacterEvents events = ServicesHub.Instance.EventsService.CharacterEvents;
    readonly IVfxService vfxService = ServicesHub.Instance.VfxService;
    readonly GameTimingsData timings = DataHub.Instance.GameTimings;
    int currentHeals = enemyInfo.OverkillHeals;
    float currentTime = enemyInfo.OverkillDuration;
    bool isOverKillActive, isOverkilled, isCharacterFellCheckEnabled, isBouncing;
    /// Every blow leaves the body a little bigger.
    float currentSizeValue = 1;

    public bool IsOverKillEnabled => enemyInfo.IsOverkillEnabled;
    public bool IsOverKillActive => isOverKillActive;
    public bool IsOverKilled => isOverkilled;
    public Transform RootTransform => characterManager.Root.Transform;

    public void Enable()
    {
        events.CharacterDied.Where(c => c == characterManager).Subscribe(_ => Die()).AddTo(characterManager.Root);
        if (IsOverKillEnabled)
            Streams.EveryFrame.Subscribe(_ => Update()).AddTo(characterManager.Root);
    }

    /// Whether such a hit would end it with success.
    public bool CheckCompleteOverkillOnDamaged(int damage) => currentHeals > 0 && currentHeals - damage < 1;

    void Die()
    {
        if (!IsOverKillEnabled)
        {
            events.OverkillCharacter(new(characterManager, IsSuccess: false, IsShakeEnabled: false, enemyInfo.SkipCheckEnemyKillAfterOverkill));
            return;
        }
        events.StartCharacterOverkill(characterManager);
        events.CharacterDamaged.Where(d => d.Target == characterManager).Subscribe(TakeDamage).AddTo(characterManager.Root);
        (isCharacterFellCheckEnabled, isOverKillActive) = (true, true);
    }

    void TakeDamage(CharacterDamagedInfo info)
    {
        if (isOverkilled)
            return;
        currentHeals -= info.Damage;
        var way = info.Force.Normalized();
        Play(enemyInfo.OnDamagedVFX, RootTransform, null, way == Vector3.Zero ? null : Angles.Look(-way));
        if (timings.IsBounceEnabled && !isBouncing)
            Bounce();
        events.OverKillDamage(new(characterManager, info.Damage));
        if (currentHeals > 0)
            return;
        CompleteOverkill(isSuccess: true);
        characterManager.RagdollSwitcher.ThrowWeapon(info.Force * DataHub.Instance.Weapons.OverkillDropForce);
    }

    void Update()
    {
        if (isCharacterFellCheckEnabled && Angles.Between(RootTransform.Up, Vector3.UnitY) is > LyingFrom and < LyingTo)
        {
            isCharacterFellCheckEnabled = false;
            PlayHere(enemyInfo.OnFellVFX);
            if (enemyInfo.ShakeOnFell)
                events.DropCharacter(characterManager);
        }
        if (isOverKillActive && (currentTime -= Clock.Delta) <= 0)
            CompleteOverkill(isSuccess: false);
    }

    void CompleteOverkill(bool isSuccess)
    {
        (isOverKillActive, isOverkilled) = (false, true);
        if (isSuccess)
            PlayHere(enemyInfo.OnOverkillVFX);
        characterManager.IsBlocked = true;
        events.OverkillCharacter(new(characterManager, isSuccess, enemyInfo.ShakeOnOverkill, enemyInfo.SkipCheckEnemyKillAfterOverkill));
    }

    void PlayHere(string effect) => Play(effect, GameSceneRefs.Instance!.GameRoot, RootTransform.Position, null);

    void Play(string effect, Transform parent, Vector3? position, Quaternion? rotation) =>
        vfxService.PlayVFX(effect, parent, position, rotation, localScale: characterManager.SkinHandler.EffectsRoot.LocalScale);

    void Bounce()
    {
        isBouncing = true;
        RootTransform.ShakeScale(new(timings.BounceStrength), timings.BounceDuration).Eased(Ease.OutBounce).WhenCompleted(() =>
        {
            currentSizeValue *= 1 + timings.BounceScaleAddition;
            RootTransform.ScaleTo(currentSizeValue, GrowTime).WhenCompleted(() => isBouncing = false);
        });
    }
}

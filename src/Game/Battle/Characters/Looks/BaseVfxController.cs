using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Events;
using R3;

namespace Brakkel.Battle.Characters;

/// <summary>Plays the effects of one character: those of its animations, of the loot that it picks up, and of the squad's buffs.</summary>
public sealed class BaseVfxController : ICharacterComponent, IDisposable
{
    static readonly Dictionary<DropLootType, VfxType> vfxOfLoot = new() { [DropLootType.Mana] = VfxType.Mana, [DropLootType.Cup] = VfxType.Cup };

    readonly Dictionary<string, Transform> cashedVfxContainers = [];
    readonly IEventsService eventsService = ServicesHub.Instance.EventsService;
    readonly IVfxService vfxService = ServicesHub.Instance.VfxService;
    readonly CompositeDisposable disposable = [];
    readonly ICharacterManager characterManager;
    readonly CharacterVfxsInfo? characterVfxsInfo;
    readonly EngineAnimationEventsHandler animationEventsHandler;
    readonly StunEffect? stunEffect;

    public BaseVfxController(ICharacterManager manager, CharacterVfxsInfo? vfxsInfo, EngineAnimationEventsHandler animationEvents)
    {
        (characterManager, characterVfxsInfo, animationEventsHandler) = (manager, vfxsInfo, animationEvents);
        stunEffect = manager.Root.GetComponentInChildren<StunEffect>(includeInactive: true);
        if (stunEffect.Exists())
            stunEffect.Hide();
    }

    Transform EffectsRoot => characterManager.SkinHandler.EffectsRoot;

    public void Enable()
    {
        var root = characterManager.Root;
        var (character, buffs) = (eventsService.CharacterEvents, eventsService.SquadBuffEvents);
        animationEventsHandler.VfxCreate.Subscribe(e => vfxService.PlayVFX(e.VfxId, FindContainer(e.VFXContainerName))).AddTo(root);
        if (stunEffect.Exists())
        {
            character.CharacterOverkillStarted.Where(c => c == characterManager).Subscribe(_ =>
            {
                (stunEffect.Transform.Position, stunEffect.Transform.LocalScale) = (characterManager.SkinHandler.HealthBarRoot.Position, new(characterManager.CharacterInfo.CharacterSizeFactor));
                stunEffect.Show();
            }).AddTo(root);
            character.CharacterOverkilled.Where(d => d.CharacterManager == characterManager).Subscribe(_ => stunEffect.Hide()).AddTo(root);
        }
        buffs.OnArcherSquadBuffApplyDto.Where(b => b.CharacterManager == characterManager).Subscribe(b => vfxService.PlayVFX(b.VFXId, EffectsRoot)).AddTo(root);
        buffs.OnArcherSquadBuffRemoveDto.Where(b => b.CharacterManager == characterManager).Subscribe(b => vfxService.StopVfx(b.VFXId, EffectsRoot)).AddTo(root);
        if (characterManager.IsHero)
        {
            buffs.OnSquadBuffAddVfx.Where(_ => !characterManager.StatsHandler.IsDead)
                .Subscribe(id => vfxService.PlayVFX(id, EffectsRoot, localScale: EffectsRoot.LocalScale)).AddTo(root);
            buffs.OnSquadBuffRemoveVfx.Subscribe(id => vfxService.StopVfx(id, EffectsRoot)).AddTo(root);
        }
        character.OnLootCollected.Subscribe(ShowPickUp).AddTo(disposable);
        eventsService.LevelEvents.OnLevelExit.Subscribe(_ => disposable.Clear()).AddTo(root);
        disposable.AddTo(root);
    }

    void ShowPickUp(CharacterEvents.LootCollectedEventData loot)
    {
        if (loot.Character != characterManager || characterManager.StatsHandler.IsDead || !vfxOfLoot.TryGetValue(loot.LootType, out var type))
            return;
        var container = characterManager.SkinHandler.MannaTookVfxEffectContainer;
        vfxService.PlayVFX(characterVfxsInfo?.GetIdPathByType(type), (container.Exists() ? container : characterManager.Root).Transform);
    }

    /// <summary>Returns the last object with this name below the character, or the character itself when there is none.</summary>
    Transform FindContainer(string name)
    {
        if (cashedVfxContainers.TryGetValue(name, out var known))
            return known;
        var root = characterManager.Root.Transform;
        return Below(root) is { } found ? cashedVfxContainers[name] = found : root;

        Transform? Below(Transform at)
        {
            for (int i = at.ChildCount - 1; i >= 0; i--)
                if (Below(at[i]) is { } deeper)
                    return deeper;
                else if (at[i].SceneObject.Name == name)
                    return at[i];
            return null;
        }
    }

    public void Dispose() => disposable.Dispose();
}

using System.Numerics;
using Brakkel.Battle.Characters;
using Brakkel.Composition;
using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.Battle.Combat;

/// <summary>A spell: both the card that the player collects and what it does in battle. Derived classes override what they need.</summary>
public abstract class SpellBase : ISpell, ICard
{
    [Names(Named.Text, "{0}_card_title"), Names(Named.Text, "{0}_CardDescription")] string id = "";
    Sprite? icon;
    protected string vfxOnUse = "";
    float castTime;
    CardRarity rarity;
    string name = "";
    string description = "";
    int sortOrder;
    bool showDescriptionInfoInGameplay = true;
    string activationSoundName = "";
    bool isPermanent;
    bool allowSpellUseWhenAllEnemiesAreDead;
    Sprite? rewardIcon;
    int uiChapterUnlock;

    public Sprite? Icon => icon;
    public CardRarity Rarity => rarity;
    public string Name => name;
    public string Description => description;
    public int SortOrder => sortOrder;
    public bool ShowDescriptionInfoInGameplay => showDescriptionInfoInGameplay;
    public string ActivationSoundName => activationSoundName;
    public bool IsPermanent => isPermanent;
    public bool AllowSpellUseWhenAllEnemiesAreDead => allowSpellUseWhenAllEnemiesAreDead;
    public Sprite? RewardBigIcon => rewardIcon;
    public int UiChapterUnlock => uiChapterUnlock;

    public string Id => id;
    public float CastTime => castTime;

    public virtual void Initialize() { }
    public virtual void Use() { }
    public virtual void Use(ICharacterManager hero, bool isReapply) { }
    public virtual bool CanUse() => true;
    public virtual void Dispose() { }
    public virtual void SetRemoteData(SheetRow row) { }

    protected void PlayVfxOnUse(Transform? parent, Vector3 position) =>
        ServicesHub.Instance.VfxService.PlayVFX(vfxOnUse, parent, position, checkAll: true);

    protected void PlayVfxOnSquad() => PlayVfxOnUse(null, ServicesHub.Instance.HeroesGroupService.AveragePosition);

    public void SetRarity(CardRarity value) => rarity = value;
    public void SetUiChapterUnlock(int value) => uiChapterUnlock = value;

    public static string[] VfxIds => DataHub.Instance.Vfx.Ids;
}

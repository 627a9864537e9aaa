using Brakkel.Engine;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>Shows all details of a card.</summary>
public class UiViewPopupCardInfo : UiViewCanvasGroup
{
    [Bound] public UiViewCardItem card = null!;
    [Bound] public Label cardName = null!, rarity = null!, unitsCount = null!, power = null!, powerIncrease = null!, health = null!, healthIncrease = null!;
    [Bound] public Label damage = null!, damageIncrease = null!, shards = null!, factionName = null!, factionDamage = null!;
    [Bound] public Image factionIcon = null!;
    [Bound] public Slider sliderProgress = null!;
    [Bound] public Label shardsHire = null!, upgradePrice = null!;
    [Bound] public Button ButtonAddToDeck = null!, ButtonRemoveFromDeck = null!, ButtonUpgrade = null!;
    [Bound] public CanvasGroup ButtonUpgradeCanvas = null!;
    [Bound] public Button ButtonHire = null!, ButtonClose = null!, ButtonBackPanel = null!;
    [Bound] public Label description = null!;
    [Bound] public SceneObject StatsContainer = null!, ButtonsContainer = null!;
    /// <summary>One background per rarity, starting with common cards.</summary>
    [Bound] public SceneObject[] rarityBackgrounds = [];
    [Bound] public SceneObject defaultLevelUpArrow = null!, cardLevelUpAvailableArrow = null!, defaultLevelUpBar = null!, cardLevelUpAvailableBar = null!;
    [Bound] public SceneObject[] heroStatsContainers = [], spellStatsContainers = [];
    [Bound] public UiViewCardInfoSquadBuff cardInfoSquadBuff = null!;
    [Bound] public UIViewHeroSquadBuffItem squadBuffItem = null!;
    [Bound] public UiViewBuyCardPanel UiViewBuyCardPanel = null!;
    [Bound] public SceneObject[] UpIcons = [];
    [Bound] public Image RarityTextBackground = null!;

    public void SetIsCardInDeck(bool value) => (ButtonRemoveFromDeck.SceneObject.IsActive, ButtonAddToDeck.SceneObject.IsActive) = (value, !value);
    public void TurnOffUseAndRemoveContainer() => ButtonRemoveFromDeck.SceneObject.IsActive = ButtonAddToDeck.SceneObject.IsActive = false;
    public void ChangeStateUpIcons(bool active) => Switch(UpIcons, active);
    public void SetActiveHeroContainer(bool isVisible) => Switch(heroStatsContainers, isVisible);
    public void SetActiveSpellContainers(bool isVisible) => Switch(spellStatsContainers, isVisible);

    public void SetCardUpgraded(bool value)
    {
        cardLevelUpAvailableArrow.IsActive = cardLevelUpAvailableBar.IsActive = value;
        defaultLevelUpArrow.IsActive = defaultLevelUpBar.IsActive = !value;
        sliderProgress.FillWith((value ? cardLevelUpAvailableBar : defaultLevelUpBar).Transform);
    }

    public void SetShardsProgress(int current, int target)
    {
        shards.Text = shardsHire.Text = StepProgress.Words(current, target);
        sliderProgress.Value = StepProgress.Share(current, target);
    }

    public void SetBackgrounds(CardRarity rarity)
    {
        for (int i = 0; i < rarityBackgrounds.Length; i++)
            rarityBackgrounds[i].IsActive = (int)rarity == i + 1;
    }

    static void Switch(SceneObject[] parts, bool isOn)
    {
        foreach (var part in parts)
            part.IsActive = isOn;
    }
}

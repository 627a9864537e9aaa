using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The patch for the buff that a hero gives to the squad, with a star for each level and a tooltip that describes the buff.</summary>
public class UIViewHeroSquadBuffItem : UiView
{
    readonly List<UiViewProgressIndicator> squadBuffLevelIndicators = [];
    [Bound] UiViewProgressIndicator squadBuffLevelIndicatorTemplate = null!;
    [Bound] SceneObject selectInfoContainer = null!;
    [Bound] Image squadBuffStaticIcon = null!, squadBuffMovingIcon = null!;
    [Bound] public Label HeroSquadBuffInfo = null!;
    [Bound] public SceneObject ToolTipContainer = null!;
    [Bound] public Button ShowToolTipButton = null!;
    [Bound] public SceneObject UpgradeVfxContainer = null!;
    [Bound] public Label SelectInfoText = null!;
    /// <summary>The patch in its place, and the copy that flies there when the hero is picked.</summary>
    [Bound] public Transform StaticRoot = null!, MovingRoot = null!;
    string squadBuffId = "";

    public string SquadBuffId => squadBuffId;

    protected override void WhenCreated()
    {
        squadBuffLevelIndicators.Add(squadBuffLevelIndicatorTemplate);
        ShowToolTipButton.AddEffectOnButton();
    }

    public void SetSquadBuffId(string id) => squadBuffId = id;
    public void SetIcon(Sprite? sprite) => squadBuffStaticIcon.Sprite = squadBuffMovingIcon.Sprite = sprite;

    public void SetBuff(string id, Sprite? icon, string description)
    {
        SetSquadBuffId(id);
        SetIcon(icon);
        HeroSquadBuffInfo.Text = description;
    }

    public void CreateContainers(int count)
    {
        while (squadBuffLevelIndicators.Count < count)
            squadBuffLevelIndicators.Add(Scenery.Instantiate(squadBuffLevelIndicatorTemplate, squadBuffLevelIndicatorTemplate.Transform.Parent));
    }

    /// <summary>Shows one star per level. The stars of the levels reached shine at once, without an animation.</summary>
    public void SetSquadBuffLevelProgress(int currentBuffLevel, int maxBuffLevel)
    {
        CreateContainers(maxBuffLevel);
        for (int i = 0; i < maxBuffLevel; i++)
        {
            squadBuffLevelIndicators[i].SceneObject.IsActive = true;
            if (i < currentBuffLevel)
                squadBuffLevelIndicators[i].StartImmediatelyProgress();
        }
    }

    public void CreateProgressContainersForCard(int maxBuffLevel)
    {
        CreateContainers(maxBuffLevel);
        for (int i = 0; i < squadBuffLevelIndicators.Count; i++)
            squadBuffLevelIndicators[i].SceneObject.IsActive = i < maxBuffLevel;
    }

    public void ShowIndicator(int index) => squadBuffLevelIndicators[index].StartProgressAnimation();

    public void SetSelectInfoText(string text)
    {
        selectInfoContainer.IsActive = true;
        SelectInfoText.Text = text;
    }

    public void HideProgressBar() => squadBuffLevelIndicators.ForEach(static i => i.SceneObject.IsActive = false);
    public void ChangeToolTipState() => ToolTipContainer.IsActive = !ToolTipContainer.IsActive;
    public void HideToolTip() => ToolTipContainer.IsActive = false;
    public void SetUpgradeVfxEnabled(bool isEnabled) => UpgradeVfxContainer.IsActive = isEnabled;
}

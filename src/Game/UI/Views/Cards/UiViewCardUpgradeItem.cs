using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One of the resources that an upgrade costs.</summary>
public class UiViewCardUpgradeItem : UiView
{
    [Bound] Image resourceIcon = null!, backResourceIcon = null!, lastBackResourceIcon = null!;
    [Bound] Label resourceCount = null!;

    public void SetIcon(Sprite? sprite) => resourceIcon.Sprite = backResourceIcon.Sprite = lastBackResourceIcon.Sprite = sprite;
    public void SetCountResource(string text) => resourceCount.Text = text;
}

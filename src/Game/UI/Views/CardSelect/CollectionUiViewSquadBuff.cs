using Brakkel.Engine;

namespace Brakkel.UI;

public sealed class CollectionUiViewSquadBuff : UiCollection<UIViewHeroSquadBuffItem>
{
    /// A press on a patch opens its bubble or shuts it; one anywhere else shuts them all.
    public void HearClick(RectTransform pressed)
    {
        foreach (var patch in GetItems())
            if (patch.ShowToolTipButton.Transform == pressed)
                patch.ChangeToolTipState();
            else
                patch.HideToolTip();
    }
}

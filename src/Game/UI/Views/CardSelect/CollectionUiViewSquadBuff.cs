using Brakkel.Engine;

namespace Brakkel.UI;

public sealed class CollectionUiViewSquadBuff : UiCollection<UIViewHeroSquadBuffItem>
{
    /// <summary>Opens or closes the tooltip of the patch that was pressed, and closes all others.</summary>
    public void HearClick(RectTransform pressed)
    {
        foreach (var patch in GetItems())
            if (patch.ShowToolTipButton.Transform == pressed)
                patch.ChangeToolTipState();
            else
                patch.HideToolTip();
    }
}

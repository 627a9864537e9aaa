using Brakkel.Engine;

namespace Brakkel.UI;

public class UIViewCardSpellSelect : UIViewsIngameCardSelectBase
{
    [Bound] public SceneObject MannaBar = null!;

    public override void ShowAllCardInfoWithAnimation() => Fold(isOpen: true);
    public override void HideAllCardInfoWithAnimation() => Fold(isOpen: false);

    void Fold(bool isOpen)
    {
        foreach (var card in Cards)
            if (card.UiVewSpellInfo.Exists())
                card.UiVewSpellInfo.ActiveAdditionalInfo(isOpen);
    }

    public override void ClearCardInfo()
    {
        foreach (var card in Cards)
            if (card.UiVewSpellInfo.Exists())
                card.UiVewSpellInfo.Hide();
    }
}

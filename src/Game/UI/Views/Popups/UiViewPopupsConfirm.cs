using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Asks the player a question that can be confirmed or cancelled.</summary>
public class UiViewPopupsConfirm : UiViewCanvasGroup
{
    [Bound] public Label TextCaption = null!, TextDescription = null!;
    [Bound] public Button ButtonOk = null!, ButtonCancel = null!;
    [Bound] public Label TextOk = null!, TextCancel = null!;

    public sealed class Factory : ViewFactory<UiViewPopupsConfirm>;
}

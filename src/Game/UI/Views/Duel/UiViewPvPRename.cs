using Brakkel.Engine;

namespace Brakkel.UI;

/// Asks for the name under which the player duels.
public class UiViewPvPRename : UiViewCanvasGroup
{
    [Bound] TextField nicknameInput = null!;
    [Bound] Button continueButton = null!;

    public string Nickname { get => nicknameInput.Text; set => nicknameInput.Text = value; }
    public TextField NicknameInput => nicknameInput;
    public Button ContinueButton => continueButton;

    public sealed class Factory : ViewFactory<UiViewPvPRename>;
}

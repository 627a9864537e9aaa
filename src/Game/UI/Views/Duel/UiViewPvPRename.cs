using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Asks the player for a nickname for duels.</summary>
public class UiViewPvPRename : UiViewCanvasGroup
{
    [Bound] TextField nicknameInput = null!;
    [Bound] Button continueButton = null!;

    public string Nickname { get => nicknameInput.Text; set => nicknameInput.Text = value; }
    public TextField NicknameInput => nicknameInput;
    public Button ContinueButton => continueButton;

    public sealed class Factory : ViewFactory<UiViewPvPRename>;
}

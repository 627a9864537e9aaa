using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.UI;

/// The speech bubble, and all who may speak in it.
public sealed class DialogBalloon : Component
{
    /// In the order of <see cref="DialogCharacterType"/>, without its first.
    [Bound] RectTransform[] characters = [];
    [Bound] Label bubbleText = null!;
    [Bound] RectTransform arrow = null!;
    RectTransform? currentCharacter;

    public Label BubbleText => bubbleText;

    /// The bubble points to the one who speaks.
    public void SetCharacter(DialogCharacterType type)
    {
        HideCharacters();
        if (characters.ElementAtOrDefault((int)type - 1) is not { } character)
            return;
        currentCharacter = character;
        currentCharacter.SceneObject.IsActive = true;
        arrow.AnchoredPosition = arrow.AnchoredPosition with { X = currentCharacter.AnchoredPosition.X };
    }

    public void HideCharacters()
    {
        foreach (var character in characters)
            character.SceneObject.IsActive = false;
    }
}

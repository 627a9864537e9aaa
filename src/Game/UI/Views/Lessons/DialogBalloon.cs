using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The speech bubble, and all characters that can speak in it.</summary>
public sealed class DialogBalloon : Component
{
    /// <summary>The characters, in the order of <see cref="DialogCharacterType"/> without its first value.</summary>
    [Bound] RectTransform[] characters = [];
    [Bound] Label bubbleText = null!;
    [Bound] RectTransform arrow = null!;
    RectTransform? currentCharacter;

    public Label BubbleText => bubbleText;

    /// <summary>Shows the character that speaks, and points the bubble at it.</summary>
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

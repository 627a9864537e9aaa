namespace Brakkel.UI;

/// <summary>Times of the interface, in seconds.</summary>
public static class UiConstants
{
    public const float HintPressedTime = 0.5f, UiUpdateTime = 0.5f;
}

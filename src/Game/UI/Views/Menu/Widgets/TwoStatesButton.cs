using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A button with one image for on and one for off, such as a star of a rating.</summary>
public class TwoStatesButton : Component
{
    [Bound] Button button = null!;
    [Bound] Image image = null!;
    Sprite? spriteActive, spriteInactive;

    public Button Button => button;

    public void SetAppearance(bool isActive) => image.Sprite = isActive ? spriteActive : spriteInactive;
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>An avatar that the player can choose.</summary>
public class UiViewPvPAvatarItem : UiView
{
    [Bound] Image avatarImage = null!;
    [Bound] SceneObject checkmark = null!;
    [Bound] Button avatarButton = null!;

    public Sprite? AvatarSprite { get => avatarImage.Sprite; set => avatarImage.Sprite = value; }
    public bool CheckmarkEnabled { get => checkmark.IsActive; set => checkmark.IsActive = value; }
    public Button AvatarButton => avatarButton;
}

using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>A booster in the shop for boosters. A bubble confirms that the player has bought it.</summary>
public class UiViewShopBoosterItem : UiView
{
    static readonly int ActiveHashParam = Animator.Id("Active");

    [Bound] Animator bubbleAnimator = null!;
    [Bound] Image iconImage = null!;
    [Bound] Label currentBoosterCount = null!, additionalCount = null!;
    /// <summary>The seconds after which the bubble disappears.</summary>
    [Bound(Optional = true)] int timeHideBubble = 3;
    [Bound] SceneObject backgroundZeroCountIcon = null!, backgroundHasBoosterIcon = null!;
    [Bound] public SceneObject overlayClick = null!;
    IDisposable? activeDisposable;

    public string BoosterId { get; set; } = "";
    public bool IsBubbleActive { get; set; }

    public void SetBoosterId(string id) => BoosterId = id;
    public void SetIconSprite(Sprite? sprite) => iconImage.Sprite = sprite;
    public void SetCountBackground(int count) => (backgroundZeroCountIcon.IsActive, backgroundHasBoosterIcon.IsActive) = (count == 0, count != 0);
    public void SetCurrentCount(int count) => currentBoosterCount.Text = $"{count}";
    public void SetAdditionalCount(int count) => additionalCount.Text = $"x{count}";

    public void ActivateBubble()
    {
        if (IsBubbleActive)
            return;
        SetBubble(true);
        activeDisposable = Streams.Timer(timeHideBubble, realTime: true).Subscribe(_ => DeactivateBubble());
    }

    public void DeactivateBubble()
    {
        activeDisposable?.Dispose();
        activeDisposable = null;
        SetBubble(false);
    }

    void SetBubble(bool isActive)
    {
        bubbleAnimator.SetBool(ActiveHashParam, isActive);
        IsBubbleActive = isActive;
    }

    protected override void WhenDestroyed() => activeDisposable?.Dispose();
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A booster that can be used in battle, at the edge of the screen.</summary>
public class UiVIewInGameBoosterItem : UiView
{
    [Bound] public Button UseBoosterButton = null!;
    [Bound] Image boosterImage = null!;
    [Bound] Label countActiveBoosters = null!, timer = null!;
    [Bound] SceneObject backgroundZeroBooster = null!, backgroundHasBooster = null!;
    /// <summary>A shade over the icon that shrinks until the booster can be used again.</summary>
    [Bound] Image timerImage = null!;
    string boosterId = "";

    public string BoosterId => boosterId;

    public void SetBoosterId(string id) => boosterId = id;
    public void SetBoosterIcon(Sprite? sprite) => boosterImage.Sprite = timerImage.Sprite = sprite;
    public void SetBoostersCount(int count) => SetCount($"{count}", has: true);
    public void ChangeToNeedBuyState() => SetCount("+", has: false);

    void SetCount(string text, bool has)
    {
        countActiveBoosters.Text = text;
        (backgroundHasBooster.IsActive, backgroundZeroBooster.IsActive) = (has, !has);
    }

    public void StartTimer()
    {
        UseBoosterButton.IsOn = false;
        timerImage.FillAmount = 1;
        timerImage.SceneObject.IsActive = true;
    }

    public void SetCoolDownTime(string text, float decrement)
    {
        timer.Text = text;
        timerImage.FillAmount -= decrement;
    }

    public void SetUseState()
    {
        timer.Text = "";
        UseBoosterButton.IsOn = true;
        timerImage.SceneObject.IsActive = false;
    }

    public void ChangeStateToLimitReached()
    {
        UseBoosterButton.IsOn = false;
        countActiveBoosters.Text = "limit reached";
    }
}

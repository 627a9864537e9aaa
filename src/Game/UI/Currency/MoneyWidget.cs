using Brakkel.Engine;

namespace Brakkel.UI;

/// Counts one currency.
public class MoneyWidget : Component
{
    const float BounceScale = 1.1f, BounceTime = 0.09f;

    [Bound(Optional = true)] public Button? AddMoneyButton;
    [Bound] public Label MoneyText = null!;
    [Bound] public Transform BounceRoot = null!;
    /// Where flying icons land.
    [Bound] public Transform StreamTarget = null!;
    /// Filled by the screens that count tickets.
    [Bound(Optional = true)] public Label? AddCountText, AddTimeText;
    [Bound(Optional = true)] UiFxItem? impactItem;
    Tween? bounceTween;
    int money, maxCount;
    /// What the player has, where the counter follows it.
    int? owned;

    public int MoneyCount
    {
        get => money;
        set
        {
            money = value;
            MoneyText.Text = GetMoneyText(value);
        }
    }

    /// Stands behind the amount, from its next change on. Below 1 there is none.
    public int MaxCount { get => maxCount; set => maxCount = value; }

    public void Initialize(int amount, Action? onAddMoneyClick = null)
    {
        MoneyCount = amount;
        if (onAddMoneyClick is not null && AddMoneyButton.Exists())
            AddMoneyButton.Clicked.Add(_ => onAddMoneyClick());
    }

    public string GetMoneyText(int amount) => maxCount >= 1 ? $"{amount}/{maxCount}" : $"{amount}";

    /// Money that flies in counts up to what the player has, and the last of it leaves just that: he may have spent some meanwhile.
    public void CountUp(int amount, bool isLast) => MoneyCount = owned is not { } all ? amount : isLast ? all : Math.Min(amount, all);

    public void SetValueWithBounce(int amount)
    {
        owned = MoneyCount = amount;
        if (bounceTween is not { IsRunning: true })
            bounceTween = BounceRoot.ScaleTo(BounceScale, BounceTime).Eased(Ease.Linear).Looped(2, backAndForth: true).TiedTo(this);
    }

    public void ShowImpact()
    {
        if (impactItem.Exists())
            impactItem.StartParticles();
    }
}

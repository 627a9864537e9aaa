using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.UI;

/// What is offered for an advert, and what its buttons do.
public sealed class ConfirmWatchModel
{
    public Action? watchButtonClick, closeButtonClick;
    public ICard? card;
    public bool isCard, isCurrency;
    public RewardData rewardData = null!;

    public static ConfirmWatchModel CreateCurrencyConfirmWatchModel(RewardData reward, Action watch, Action close) =>
        new() { rewardData = reward, isCurrency = true, watchButtonClick = watch, closeButtonClick = close };
}

using Brakkel.Composition;
using Brakkel.Meta;

namespace Brakkel.UI;

/// <summary>A reward that is offered for watching an advert, and the actions of the popup's buttons.</summary>
public sealed class ConfirmWatchModel
{
    public Action? watchButtonClick, closeButtonClick;
    public ICard? card;
    public bool isCard, isCurrency;
    public RewardData rewardData = null!;

    public static ConfirmWatchModel CreateCurrencyConfirmWatchModel(RewardData reward, Action watch, Action close) =>
        new() { rewardData = reward, isCurrency = true, watchButtonClick = watch, closeButtonClick = close };
}

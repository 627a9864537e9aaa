namespace Brakkel.UI;

/// Cards that lie face down; each showing is a new draw.
public interface ILotteryWindow : IUiPresenter;

namespace Brakkel.UI;

public class UiViewBattlePassRewardCollection : UiCollection<UiViewBattlePassRewardItem>;

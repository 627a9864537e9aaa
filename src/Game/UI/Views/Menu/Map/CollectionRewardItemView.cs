namespace Brakkel.UI;

public class CollectionRewardItemView : UiCollection<UiMissionRewardItemView>;

namespace Brakkel.UI;

public class CollectionQuestInfoItem : UiCollection<UiViewQuestInfoItem>;

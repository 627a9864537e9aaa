using R3;

namespace Brakkel.Tools.DevMenu;

public class UaQuests : IUaQuests
{
    readonly Subject<bool> onInstantQuestCompleteValueChanged = new();
    bool isQuestInstantCompleteEnabled;

    public bool IsQuestInstantCompleteEnabled
    {
        get => isQuestInstantCompleteEnabled;
        set
        {
            isQuestInstantCompleteEnabled = value;
            onInstantQuestCompleteValueChanged.OnNext(value);
        }
    }

    public Observable<bool> OnInstantQuestCompleteValueChanged => onInstantQuestCompleteValueChanged.AsObservable();
}

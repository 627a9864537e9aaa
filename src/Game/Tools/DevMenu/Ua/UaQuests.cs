using Modules.DevMenu;
using R3;

namespace Brakkel.Tools.DevMenu;

public class UaQuests : IUaQuests, IWidgetsCreator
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

    public void CreateWidgets(DevContent devContent, int tabIndex)
    {
        devContent.defaultTabIndex = tabIndex;
        devContent.AddHeading("КВЕСТЫ");
        devContent.AddSwitch("Активация кнопки прохождения квеста", false, isOn => IsQuestInstantCompleteEnabled = isOn);
    }
}

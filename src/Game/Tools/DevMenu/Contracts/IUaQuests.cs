using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaQuests
{
    /// Each quest has a button that completes it.
    bool IsQuestInstantCompleteEnabled { get; }
    Observable<bool> OnInstantQuestCompleteValueChanged { get; }
}

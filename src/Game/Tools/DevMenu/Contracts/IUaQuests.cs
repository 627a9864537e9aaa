using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaQuests
{
    /// <summary>Whether each quest has a button that completes it, until its reward has been claimed.</summary>
    bool IsQuestInstantCompleteEnabled { get; }
    Observable<bool> OnInstantQuestCompleteValueChanged { get; }
}

using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.UI;

/// The quests, and what the map tells about them.
public interface IQuestsWindow : IUiPresenter
{
    LiveValue<bool> ForceShowRedDot { get; }
    /// False right after a reward was taken, true when the player has seen it.
    Observable<bool> OnStateChanged { get; }
    /// A quest asks for a chest to be opened: the map points at the first.
    Observable<Unit> RequestTargetAtChest { get; }

    /// Of one kind, or of all together.
    int QuestsToClaimCount(bool getSpecificType, QuestInfo.Type type);
}

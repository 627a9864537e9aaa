using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// Lies over a quest, for testers.
public class CompleteQuestButton : Component
{
    [Bound] public Button button = null!;
}

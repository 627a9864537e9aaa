using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>A button for testers that is placed over a quest.</summary>
public class CompleteQuestButton : Component
{
    [Bound] public Button button = null!;
}

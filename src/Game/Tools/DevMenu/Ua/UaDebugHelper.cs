using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>Creates elements for testers within the game's own screens.</summary>
public static class UaDebugHelper
{
    const string QuestCompleteButton = "Prefabs/Ui/Cheat/pfDebugCompleteQuestButton";

    public static Button CreateQuestCompleteDebugButton(Transform root) =>
        Scenery.Instantiate(Assets.Load<SceneObject>(QuestCompleteButton)!, root).GetComponent<CompleteQuestButton>()!.button;
}

namespace Brakkel.Battle.Characters;

/// <summary>Switches the agent of characters that may not have one.</summary>
public static class NavMeshAgentControllerExtentions
{
    public static void EnableAgent(this NavMeshAgentController? controller) => Switch(controller, true);
    public static void DisableAgent(this NavMeshAgentController? controller) => Switch(controller, false);

    static void Switch(NavMeshAgentController? controller, bool isOn)
    {
        if (controller is not null)
            controller.AgentEnabled = isOn;
    }
}

namespace Brakkel.Battle.Characters;

/// What the skills that walk with an agent have in common. Without an agent, or before they are initialised, nothing happens.
static class AgentMovement
{
    public static void Allow(ICharacterManager? character, bool isAllowed)
    {
        if (character?.NavMeshAgentController is not { } controller)
            return;
        if (isAllowed)
            character.Root.Transform.PutOnGround();
        controller.AgentEnabled = isAllowed;
    }

    public static void Cancel(ICharacterManager? character)
    {
        if (character?.NavMeshAgentController is { Agent: { IsWorking: true } agent })
            agent.ResetPath();
    }
}

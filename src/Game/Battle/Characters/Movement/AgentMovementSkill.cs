namespace Brakkel.Battle.Characters;

/// What the skills that walk with an agent have in common. Without an agent, or before they are initialised, nothing happens.
public abstract class AgentMovementSkill : ICancelableMovement
{
    protected ICharacterManager? characterManager;
    protected float? movementSpeed;
    /// Said before it has an enemy, too.
    protected bool isAllowed = true;

    public void SetMovementState(bool isAllowed)
    {
        this.isAllowed = isAllowed;
        if (characterManager?.NavMeshAgentController is not { } controller)
            return;
        if (isAllowed)
            characterManager.Root.Transform.PutOnGround();
        controller.AgentEnabled = isAllowed;
    }

    public void SetMovementSpeed(float speed) => movementSpeed = speed;

    public void CancelMovement()
    {
        if (characterManager?.NavMeshAgentController is { Agent: { IsWorking: true } agent })
            agent.ResetPath();
    }

    public void Dispose()
    {
        CancelMovement();
        characterManager = null;
    }
}

using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// A character's walking agent; off once it has died.
public class NavMeshAgentController : ICharacterComponent
{
    readonly ICharacterManager owner;

    public WalkingAgent Agent { get; }

    public NavMeshAgentController(ICharacterManager manager, WalkingAgent agent)
    {
        (owner, Agent) = (manager, agent);
        agent.AvoidancePriority = (int)manager.NavMeshAgentAvoidancePriority;
        if (manager.SkinHandler.OverrideNavMeshAgentRadius)
            agent.Radius = manager.SkinHandler.NavMeshAgentRadius;
        else if (manager.Root.GetComponentInChildren<CapsuleCollider>() is { } body)
            agent.Radius = body.Radius * body.Transform.LocalScale.X;
    }

    public bool AgentEnabled
    {
        get => Agent.IsOn;
        set => Agent.IsOn = value;
    }

    public void Enable() => ServicesHub.Instance.EventsService.CharacterEvents.CharacterDied.Where(c => c == owner)
        .Subscribe(_ => AgentEnabled = false).AddTo(owner.Root);
}

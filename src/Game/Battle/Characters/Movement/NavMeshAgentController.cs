using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.Battle.Characters;

/// A character's walking agent. Once it has died, it is off for good: whoever breaks off what he was doing may still switch it on.
public class NavMeshAgentController : ICharacterComponent
{
    readonly ICharacterManager owner;

    public WalkingAgent Agent { get; }

    public NavMeshAgentController(ICharacterManager manager, WalkingAgent agent)
    {
        (owner, Agent) = (manager, agent);
        agent.AvoidancePriority = (int)manager.NavMeshAgentAvoidancePriority;
        SetNavMeshAgentRadius();
    }

    /// The skin's own, or that of the body.
    void SetNavMeshAgentRadius()
    {
        if (owner.SkinHandler.OverrideNavMeshAgentRadius)
            Agent.Radius = owner.SkinHandler.NavMeshAgentRadius;
        else if (owner.Root.GetComponentInChildren<CapsuleCollider>() is { } body)
            Agent.Radius = body.Radius * body.Transform.LocalScale.X;
    }

    public bool AgentEnabled
    {
        get => Agent.IsOn;
        set => Agent.IsOn = value && !owner.StatsHandler.IsDead;
    }

    public void Enable() => ServicesHub.Instance.EventsService.CharacterEvents.CharacterDied.Where(c => c == owner)
        .Subscribe(_ => AgentEnabled = false).AddTo(owner.Root);
}

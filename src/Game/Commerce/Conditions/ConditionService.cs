using Modules.Injection;

namespace Brakkel.Commerce;

/// Tells for whom something is, by the state of the player now.
public sealed class ConditionService(DiContainer sceneContext)
{
    /// Without conditions it is for everybody.
    public bool IsConditionsAllowed(List<ICondition>? conditions)
    {
        conditions?.ForEach(sceneContext.Inject);
        return conditions?.TrueForAll(static c => c.Check()) ?? true;
    }
}

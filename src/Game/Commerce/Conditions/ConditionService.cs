using Modules.Injection;

namespace Brakkel.Commerce;

/// <summary>Checks whether the player currently meets the conditions of something, such as an offer.</summary>
public sealed class ConditionService(DiContainer sceneContext)
{
    /// <summary>Returns whether the player meets all conditions. Returns true when there are none.</summary>
    public bool IsConditionsAllowed(List<ICondition>? conditions)
    {
        conditions?.ForEach(sceneContext.Inject);
        return conditions?.TrueForAll(static c => c.Check()) ?? true;
    }
}

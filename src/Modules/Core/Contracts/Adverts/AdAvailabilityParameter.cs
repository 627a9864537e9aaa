namespace Modules.General.Abstraction;

/// <summary>A named condition that can be required for adverts of one type.</summary>
public class AdAvailabilityParameter(AdModule parameterModule, string parameterName, Func<string, bool> availabilityFunc, int priority)
{
    readonly Func<string, bool> availabilityCheckFunc = availabilityFunc;

    public AdAvailabilityParameter(AdModule parameterModule, string parameterName, Func<string, bool> availabilityFunc)
        : this(parameterModule, parameterName, availabilityFunc, 0) { }

    public AdModule ParameterModule => parameterModule;
    public string ParameterName => parameterName;
    /// <summary>Conditions with a lower priority are checked first.</summary>
    public int Priority => priority;

    public bool IsAvailable(string placement) => availabilityCheckFunc(placement);
}

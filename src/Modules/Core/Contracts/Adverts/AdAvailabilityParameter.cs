namespace Modules.General.Abstraction;

/// A named condition that adverts of one form can be tied to.
public class AdAvailabilityParameter(AdModule parameterModule, string parameterName, Func<string, bool> availabilityFunc, int priority)
{
    readonly Func<string, bool> availabilityCheckFunc = availabilityFunc;

    public AdAvailabilityParameter(AdModule parameterModule, string parameterName, Func<string, bool> availabilityFunc)
        : this(parameterModule, parameterName, availabilityFunc, 0) { }

    public AdModule ParameterModule => parameterModule;
    public string ParameterName => parameterName;
    /// The lowest is asked first.
    public int Priority => priority;

    public bool IsAvailable(string placement) => availabilityCheckFunc(placement);
}

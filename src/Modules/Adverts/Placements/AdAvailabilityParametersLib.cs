using Modules.General.Abstraction;

namespace Modules.Adverts;

/// All conditions, by form and name. The last of a name counts.
public sealed class AdAvailabilityParametersLib
{
    readonly Dictionary<AdModule, Dictionary<string, AdAvailabilityParameter>> adParameters = [];

    public void Add(params AdAvailabilityParameter[] parameters)
    {
        foreach (var parameter in parameters)
            Add(parameter);
    }

    public void Add(AdAvailabilityParameter parameter)
    {
        if (!adParameters.TryGetValue(parameter.ParameterModule, out var ofModule))
            adParameters.Add(parameter.ParameterModule, ofModule = []);
        if (ofModule.ContainsKey(parameter.ParameterName))
            CustomDebug.LogWarning($"Update {parameter.ParameterModule} placement {parameter.ParameterName} availability");
        ofModule[parameter.ParameterName] = parameter;
    }

    /// Throws where there is none.
    public AdAvailabilityParameter GetAdAvailabilityParameter(AdModule adModule, string key) => adParameters[adModule][key];
}

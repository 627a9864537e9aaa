using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>All conditions for showing adverts, by format and name. A new condition replaces the previous one of the same name.</summary>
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

    /// <summary>Throws if there is no such condition.</summary>
    public AdAvailabilityParameter GetAdAvailabilityParameter(AdModule adModule, string key) => adParameters[adModule][key];
}

using Newtonsoft.Json.Linq;

namespace Brakkel.Platform;

/// <summary>Converts saved data from one version of its format to the next.</summary>
public interface IMigrationStep
{
    void Migrate(JObject input);
}

/// <summary>Names the type of saved data that a step belongs to.</summary>
public interface IMigrationStep<T> : IMigrationStep;

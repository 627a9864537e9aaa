using Newtonsoft.Json.Linq;

namespace Brakkel.Platform;

/// Brings a stored record from one version of its layout to the next.
public interface IMigrationStep
{
    void Migrate(JObject input);
}

/// Says which record a step belongs to.
public interface IMigrationStep<T> : IMigrationStep;

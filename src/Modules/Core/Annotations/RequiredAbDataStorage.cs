using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.General;

/// Which classes of A/B test data the game needs, by their plain names.
public sealed class RequiredAbDataStorage : ScriptableSingleton<RequiredAbDataStorage>
{
    List<string> requiredAbDataClasses = [];

    /// In order; null for a class that does not exist.
    public List<Type?> GetAllTestDataTypes() => [.. requiredAbDataClasses.Select(static name => DataClasses.Find(name, typeof(object)))];
}

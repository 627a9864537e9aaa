using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.General;

/// <summary>The classes of A/B test data that the modules need, by their names without namespace. The game adds its own.</summary>
public sealed class RequiredAbDataStorage : ScriptableSingleton<RequiredAbDataStorage>
{
    List<string> requiredAbDataClasses = [];

    /// <summary>Returns the classes in the listed order, with null for each one that doesn't exist.</summary>
    public List<Type?> GetAllTestDataTypes() => [.. requiredAbDataClasses.Select(static name => DataClasses.Find(name, typeof(object)))];
}

namespace Modules.General.Abstraction;

/// Marks a record of values that can be tuned from afar. Its public properties carry the names under which they come;
/// what does not come keeps its default.
public interface IAbTestData;

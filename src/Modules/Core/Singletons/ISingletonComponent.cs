namespace Brakkel.Core;

public interface ISingletonComponent
{
    /// <summary>Whether this is the single instance. When false, the component can exist beside the single instance and isn't recorded.</summary>
    bool IsSingletonObject { get; }
}

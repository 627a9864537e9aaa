namespace Modules.Orvel.Pipeline;

public interface IPipeline<out T> : IPipeline
{
    /// <summary>The data on which the tasks work.</summary>
    T Context { get; }
}

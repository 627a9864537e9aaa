namespace Modules.Orvel.Pipeline;

public interface IPipeline<out T> : IPipeline
{
    /// What the tasks work on.
    T Context { get; }
}

namespace Brakkel.Meta;

public interface IReset
{
    /// <summary>Resets the service to the state of a new game.</summary>
    void Reset();
}

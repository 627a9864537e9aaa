namespace Brakkel.Engine;

/// Content whose fields mean something only together. The content check asks it when everything has been read.
public interface IWholeContent
{
    /// What is wrong with it; null where nothing is.
    string? FindFault();
}

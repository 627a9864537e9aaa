namespace Brakkel.Engine;

/// <summary>Content whose fields must also fit together. The content check verifies this when everything has been read.</summary>
public interface IWholeContent
{
    /// <summary>Returns what is wrong, or null when everything is valid.</summary>
    string? FindFault();
}

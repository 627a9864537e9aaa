namespace Modules.General.Abstraction;

/// Asks for silence, or ends it. Sound returns once every reason for silence has ended.
public class ChangeSoundStateEvent(bool isMuted, string reason) : IEvent
{
    public bool IsMuted => isMuted;
    public string Reason => reason;
}

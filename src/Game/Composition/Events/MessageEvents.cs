using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Events;

public sealed class MessageEvents
{
    /// Where it hangs, where in the world if not there, its kind, its text, and its seconds.
    public event Action<Transform, Vector3?, string?, string, float>? OnMessageRequired;
    public void AskForMessage(Transform root, string? messageType, string text, float showDuration, Vector3? position = null) =>
        OnMessageRequired?.Invoke(root, position, messageType, text, showDuration);
}

namespace Brakkel.Engine;

/// <summary>The place from which the player hears the sounds. If several listeners are switched on, the latest one counts.</summary>
public sealed class SoundListener : Component
{
    static readonly List<SoundListener> on = [];

    public static SoundListener? Active => on is [.., var last] ? last : null;

    protected internal override void WhenEnabled() => on.Add(this);
    protected internal override void WhenDisabled() => on.Remove(this);

    internal static void Reset() => on.Clear();
}

namespace Brakkel.Engine;

/// The ears of the player. Of several that are switched on, the latest one hears.
public sealed class SoundListener : Component
{
    static readonly List<SoundListener> on = [];

    public static SoundListener? Active => on is [.., var last] ? last : null;

    protected internal override void WhenEnabled() => on.Add(this);
    protected internal override void WhenDisabled() => on.Remove(this);

    internal static void Reset() => on.Clear();
}

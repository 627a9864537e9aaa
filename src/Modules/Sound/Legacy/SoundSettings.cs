namespace Modules.Sound.Legacy;

/// Only settings, to be copied onto sound objects.
public sealed class SoundSettings : SoundObject
{
    protected override void WhenUpdated() { }
    protected override void WhenLateUpdated() { }
    protected override void WhenDisabled() { }
}

namespace Modules.Sound.Legacy;

/// <summary>Holds settings that are copied to sound objects. Doesn't play anything itself.</summary>
public sealed class SoundSettings : SoundObject
{
    protected override void WhenUpdated() { }
    protected override void WhenLateUpdated() { }
    protected override void WhenDisabled() { }
}

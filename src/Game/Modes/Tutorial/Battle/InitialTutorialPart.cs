namespace Brakkel.Modes;

/// Stands for the time before the first room. When that begins, the service ends this, and the first real lesson follows.
public sealed class InitialTutorialPart : TutorialPartBase
{
    protected override void DoActivate() { }
}

namespace Brakkel.Engine;

/// A moment of a clip that others want to know: a blow lands, a foot touches the ground.
public readonly record struct ClipEvent(float At, string Name);

namespace Brakkel.Engine;

/// A moment of a clip that others want to know: a blow lands, a foot touches the ground, a screen has appeared.
/// It may carry a word, and the resource path of something.
public sealed record ClipEvent(float At, string Name, string? Value = null, string? Path = null);

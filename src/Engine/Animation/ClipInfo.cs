namespace Brakkel.Engine;

/// A clip that an animator can play, under the name of its state, and its seconds at normal speed.
public readonly record struct ClipInfo(string Name, float Length);

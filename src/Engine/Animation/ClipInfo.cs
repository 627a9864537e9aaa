namespace Brakkel.Engine;

/// <summary>A clip that an animator can play: the name of its state, and its length in seconds at normal speed.</summary>
public readonly record struct ClipInfo(string Name, float Length);

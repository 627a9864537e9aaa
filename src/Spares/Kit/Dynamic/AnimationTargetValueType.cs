namespace Modules.Tarnlet.Dynamic;

/// <summary>Whether an element moves to the target or to the start of its animation.</summary>
public enum AnimationTargetValueType { None, Target, Start }

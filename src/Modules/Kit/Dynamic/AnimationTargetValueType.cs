namespace Modules.Tarnlet.Dynamic;

/// Which end of its way something goes to.
public enum AnimationTargetValueType { None, Target, Start }

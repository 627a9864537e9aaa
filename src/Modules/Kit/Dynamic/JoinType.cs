namespace Modules.Tarnlet.Dynamic;

/// Together with the tween before it, or after that has ended.
public enum JoinType { Join, Append }

namespace Modules.Tarnlet.Dynamic;

/// <summary>Whether a tween starts together with the previous one, or when all previous ones have ended.</summary>
public enum JoinType { Join, Append }

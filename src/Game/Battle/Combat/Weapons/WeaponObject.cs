using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// <summary>Marks the part of a character that is thrown when it attacks.</summary>
public sealed class WeaponObject : Component;

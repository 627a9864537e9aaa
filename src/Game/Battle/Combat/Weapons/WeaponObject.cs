using Brakkel.Engine;

namespace Brakkel.Battle.Combat;

/// Marks the part of a character that is thrown when it attacks.
public sealed class WeaponObject : Component;

using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// Marks the object of a boss.
public sealed class Boss : Component;

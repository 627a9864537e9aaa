using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Marks the place where the squad enters the room.</summary>
public sealed class LevelEnter : Component;

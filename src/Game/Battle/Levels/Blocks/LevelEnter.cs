using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Where the squad comes into the room.
public sealed class LevelEnter : Component;

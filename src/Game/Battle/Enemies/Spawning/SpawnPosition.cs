using System.Numerics;

namespace Brakkel.Battle.Enemies;

public readonly record struct SpawnPosition(string MobId, Vector3 Position);

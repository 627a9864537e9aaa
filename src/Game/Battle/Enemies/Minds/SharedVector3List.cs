using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// The way of a charge, from task to task.
public sealed class SharedVector3List : SharedVariable<List<Vector3>>
{
    public SharedVector3List() => Value = [];

    public static implicit operator SharedVector3List(List<Vector3> value) => new() { Value = value };
}

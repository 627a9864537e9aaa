using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>The path of a charge or the aim of an attack, which the tasks of a behaviour tree share.</summary>
public sealed class SharedVector3List : SharedVariable<List<Vector3>>
{
    public SharedVector3List() => Value = [];

    public static implicit operator SharedVector3List(List<Vector3> value) => new() { Value = value };
}

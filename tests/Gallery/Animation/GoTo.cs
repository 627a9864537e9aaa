using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Walks to the place that is stored in the tree's variable.</summary>
sealed class GoTo : TreeTask
{
    SharedVector3 Target = new();
    float speed = 2.4f, near = 0.1f;

    protected override void WhenStarted() => GetComponent<Animator>().SetBool("isWalking", true);
    protected override void WhenEnded() => GetComponent<Animator>().SetBool("isWalking", false);

    protected override TreeStatus Tick()
    {
        var way = Target.Value - Transform.Position;
        if (way.Length() <= near)
            return TreeStatus.Success;
        Transform.Rotation = Angles.Towards(Transform.Rotation, Angles.Look(way), 500 * Clock.Delta);
        Transform.Position += Vector3.Normalize(way) * Math.Min(way.Length(), speed * Clock.Delta);
        return TreeStatus.Running;
    }
}

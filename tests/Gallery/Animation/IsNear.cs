using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Succeeds when the figure with this name is close, and stores its position in the tree's variable.</summary>
sealed class IsNear : TreeTask
{
    SharedVector3 Target = new();
    string other = "";
    float distance = 2;

    protected override TreeStatus Tick()
    {
        if (Scenery.Find(other) is not { } found || Vector3.Distance(found.Transform.Position, Transform.Position) > distance)
            return TreeStatus.Failure;
        Target.Value = found.Transform.Position;
        return TreeStatus.Success;
    }
}

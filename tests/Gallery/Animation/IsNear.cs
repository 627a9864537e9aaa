using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Whether another figure of a name has come close. Remembers where it is.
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

using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Chooses a random place on the lawn.</summary>
sealed class PickTarget : TreeTask
{
    SharedVector3 Target = new();

    protected override TreeStatus Tick()
    {
        var place = Luck.InsideUnitCircle * 4;
        Target.Value = new(place.X, 0, place.Y);
        return TreeStatus.Success;
    }
}

using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Battle.Characters;

/// <summary>A mark on the ground that is as large as the revived squad. The game creates it but never shows it.</summary>
public class HeroesTargetPoint : Component
{
    [Bound] SceneObject point = null!;
    [Bound] Transform radius = null!;
    [Bound] Transform arrow = null!;

    protected override void WhenStarted() => radius.LocalScale = arrow.LocalScale = new Vector3(ServicesHub.Instance.HeroesGroupService.GroupRadius);

    public void UpdatePointVisibility(bool value)
    {
        point.Switch(value);
    }
}

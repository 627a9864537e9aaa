using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>Base class for components that draw debug shapes in the world. <see cref="GizmosData"/> has a switch for each name.</summary>
public abstract class IGizmoComponent : Component, IVisible
{
    bool isGizmosEnabled;

    protected virtual string GetGizmoName() => GetType().Name;

    /// <summary>Called in every frame in which debug shapes are shown.</summary>
    protected abstract void CustomOnDrawGizmos(Sketch sketch);

    protected override void WhenStarted() => Register(GetGizmoName());

    void Register(string name)
    {
        var data = DataHub.Instance.Gizmos;
        isGizmosEnabled = data.AddGizmoDrawler(name);
        data.OnValuesUpdated += GizmosDataEvents_OnValuesUpdated;
    }

    protected override void WhenDestroyed() => DataHub.Instance.Gizmos.OnValuesUpdated -= GizmosDataEvents_OnValuesUpdated;

    void GizmosDataEvents_OnValuesUpdated(Dictionary<string, bool> gizmos) => isGizmosEnabled = gizmos.GetValueOrDefault(GetGizmoName(), isGizmosEnabled);

    public void Gather(WorldPicture picture)
    {
        if (Sketch.IsShown && isGizmosEnabled)
            CustomOnDrawGizmos(picture.Effects.Sketch);
    }
}

using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>The switches that determine which debug shapes are drawn.</summary>
public class GizmosData : DataAsset
{
    Dictionary<string, bool>? gizmos;

    public event Action<Dictionary<string, bool>>? OnValuesUpdated;

    /// <summary>Adds a switch, which is on at first, and returns its state.</summary>
    public bool AddGizmoDrawler(string name)
    {
        gizmos ??= [];
        gizmos.TryAdd(name, true);
        return gizmos[name];
    }

    /// <summary>Must be called after a change of the switches.</summary>
    public void UpdateValues() => OnValuesUpdated?.Invoke(gizmos ??= []);
}

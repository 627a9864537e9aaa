using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// Which debug shapes are drawn.
public class GizmosData : DataAsset
{
    Dictionary<string, bool>? gizmos;

    public event Action<Dictionary<string, bool>>? OnValuesUpdated;

    /// A new name starts switched on.
    public bool AddGizmoDrawler(string name)
    {
        gizmos ??= [];
        gizmos.TryAdd(name, true);
        return gizmos[name];
    }

    /// Who edits the switches calls this.
    public void UpdateValues() => OnValuesUpdated?.Invoke(gizmos ??= []);
}

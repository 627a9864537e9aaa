using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// Lies on a camera and keeps its placements.
public class StaticCameraPresets : Component
{
    static Action? onPresetSaved;

    /// The name of the next one; it may be empty.
    public string aliasEditor = "";

    public static event Action OnPresetSaved
    {
        add
        {
            StaticState.Register(static () => onPresetSaved = null);
            onPresetSaved += value;
        }
        remove => onPresetSaved -= value;
    }

    public void Save()
    {
        var camera = this.GetComponent<Camera>()!;
        StaticCameraPresetsStorage.Instance.cameraPresets.Add(new()
        {
            position = camera.Transform.Position,
            rotation = camera.Transform.EulerAngles,
            isOrthographic = camera.IsOrthographic,
            cameraSize = camera.IsOrthographic ? camera.OrthographicSize : camera.FieldOfView,
            alias = MakeUniqueNonEmptyAlias(aliasEditor),
        });
        onPresetSaved?.Invoke();
    }

    /// Counts on from the last digit of the one that bears the name already.
    internal static string MakeUniqueNonEmptyAlias(string alias)
    {
        string candidate = alias;
        if (alias.Length > 0)
            foreach (var preset in StaticCameraPresetsStorage.Instance.cameraPresets)
                if (preset.alias == candidate)
                    candidate = $"{alias} {(char.IsAsciiDigit(preset.alias[^1]) ? preset.alias[^1] - '0' + 1 : 1)}";
        return candidate;
    }
}

using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// <summary>The settings for the outline of texts in the older menu.</summary>
public class DevMenuSettings : ScriptableSingleton<DevMenuSettings>
{
    static Action? onOutlineColorChanged;

    public Color outlineColor = Color.Black;
    public Vector2 outlineDistance = new(1, 1);

    public static event Action? OnOutlineColorChanged
    {
        add
        {
            StaticState.Register(static () => onOutlineColorChanged = null);
            onOutlineColorChanged += value;
        }
        remove => onOutlineColorChanged -= value;
    }

    /// <summary>Applies the settings to the menu. Must be called after changing them.</summary>
    public void UpdateOutlineColor() => onOutlineColorChanged?.Invoke();
}

using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;

namespace Modules.DevMenu.V1;

/// How the older menu's letters are outlined.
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

    /// Who changes the settings calls this.
    public void UpdateOutlineColor() => onOutlineColorChanged?.Invoke();
}

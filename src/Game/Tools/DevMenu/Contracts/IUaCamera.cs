using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// Where the battle camera stands; it follows these values while the player watches.
public interface IUaCamera
{
    LiveValue<float> Distance { get; }
    /// Degrees.
    LiveValue<float> Angle { get; }
    LiveValue<float> Fov { get; }
    LiveValue<float> Rotation { get; }
    LiveValue<float> OffsetX { get; }
    LiveValue<float> OffsetY { get; }
    LiveValue<float> OffsetZ { get; }
    LiveValue<bool> BackColorEnabled { get; }
    LiveValue<Color> BackColor { get; }
}

using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>The testers' settings for the battle camera, which applies each change at once, even behind the open menu.</summary>
public interface IUaCamera
{
    LiveValue<float> Distance { get; }
    /// <summary>In degrees.</summary>
    LiveValue<float> Angle { get; }
    LiveValue<float> Fov { get; }
    LiveValue<float> Rotation { get; }
    LiveValue<float> OffsetX { get; }
    LiveValue<float> OffsetY { get; }
    LiveValue<float> OffsetZ { get; }
    LiveValue<bool> BackColorEnabled { get; }
    LiveValue<Color> BackColor { get; }
}

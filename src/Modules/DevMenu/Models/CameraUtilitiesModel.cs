namespace Modules.DevMenu;

/// <summary>Tools for composing a shot: the tester can select any camera of the scene, move it, and apply camera presets.</summary>
public class CameraUtilitiesModel : WidgetModel
{
    public override bool ShouldBeSerialized { get; set; }
}

namespace Modules.DevMenu;

/// Frames a picture: every camera of the scene can be chosen, moved, and put where a preset says.
public class CameraUtilitiesModel : WidgetModel
{
    public override bool ShouldBeSerialized { get; set; }
}

namespace Modules.DevMenu.V1;

public class StaticCameraPresetWidget() : Widget("");

namespace Brakkel.Tools.DevMenu.V1;

public class StaticCameraPresetWidget() : Widget("");

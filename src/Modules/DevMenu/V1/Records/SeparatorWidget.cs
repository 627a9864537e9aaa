namespace Brakkel.Tools.DevMenu.V1;

public class SeparatorWidget(string label) : Widget(label);

namespace Modules.DevMenu.V1;

public class SeparatorWidget(string label) : Widget(label);

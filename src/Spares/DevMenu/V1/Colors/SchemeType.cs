namespace Modules.DevMenu.V1;

public enum SchemeType { None, Material, UiImage, LineRenderer, TextMesh, AdvancedText }

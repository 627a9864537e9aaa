namespace Brakkel.Engine;

/// <summary>The properties of an interface element that a clip can animate.</summary>
enum ElementPart { Place, Turn, Size, Alpha, Tint, Active, Touch }

namespace Brakkel.Engine;

/// What can be moved about an interface element.
enum ElementPart { Place, Turn, Size, Alpha, Tint, Active, Touch }

namespace Brakkel.Engine;

/// What lies below it is seen, and catches the pointer, only inside its rectangle.
public sealed class Cutout : Component;

namespace Brakkel.Engine;

/// <summary>Clips its object and everything below it to its rectangle. What lies outside is neither visible nor catches the pointer.</summary>
public sealed class Cutout : Component;

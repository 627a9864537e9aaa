namespace Brakkel.Composition;

/// <summary>Requires a number to be a chance from 0 to 1. For a chance in per cent, write [Chance(100)].</summary>
public sealed class ChanceAttribute(float all = 1) : WithinAttribute(0, all);

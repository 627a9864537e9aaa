namespace Brakkel.Composition;

/// This number is a share of all cases, from 0 to 1. One in per cent is a [Chance(100)].
public sealed class ChanceAttribute(float all = 1) : WithinAttribute(0, all);

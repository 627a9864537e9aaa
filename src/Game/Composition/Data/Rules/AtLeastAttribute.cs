namespace Brakkel.Composition;

/// This number cannot be below another: [AtLeast(0)] int price.
public sealed class AtLeastAttribute(float least) : WithinAttribute(least, float.PositiveInfinity);

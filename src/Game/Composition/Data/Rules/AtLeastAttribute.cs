namespace Brakkel.Composition;

/// <summary>Requires a number to be no lower than a limit: [AtLeast(0)] int price.</summary>
public sealed class AtLeastAttribute(float least) : WithinAttribute(least, float.PositiveInfinity);

namespace Brakkel.Engine;

public sealed class SharedCurve : SharedVariable<Curve>
{
    public static implicit operator SharedCurve(Curve value) => new() { Value = value };
}

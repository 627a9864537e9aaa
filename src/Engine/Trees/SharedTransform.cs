namespace Brakkel.Engine;

public sealed class SharedTransform : SharedVariable<Transform>
{
    public static implicit operator SharedTransform(Transform value) => new() { Value = value };
}

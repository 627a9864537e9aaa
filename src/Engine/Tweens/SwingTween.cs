using System.Numerics;

namespace Brakkel.Engine;

/// <summary>A tween that moves a value along a path and back to where it started.</summary>
sealed class SwingTween : ShareTween
{
    readonly Transform thing;
    readonly Func<Transform, Vector3> get;
    readonly Action<Transform, Vector3> set;
    readonly SwingPath path;
    Vector3 rest;

    public SwingTween(Transform thing, Func<Transform, Vector3> get, Action<Transform, Vector3> set, SwingPath path, double seconds) : base(seconds) =>
        (Target, this.thing, this.get, this.set, this.path) = (thing, thing, get, set, path);

    private protected override void Begin() => rest = get(thing);
    private protected override void Show(float share) => set(thing, rest + path.At(share));
}

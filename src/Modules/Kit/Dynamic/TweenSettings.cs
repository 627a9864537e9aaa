using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.Dynamic;

/// How one property of one thing moves: from the value that stands here to how the thing was designed.
public class TweenSettings
{
    public SceneObject target = null!;
    public TweenType type;
    public JoinType joinType;
    /// Seconds.
    public float delay, duration;
    public Ease ease = Tweens.DefaultEase;
    /// In place of the ease.
    public Curve? curve;
    /// The other way round.
    public bool inverted;
    /// Of these, the one that suits the type: an alpha; a place, degrees or a scale; a colour.
    public float floatValue;
    public Vector3 vectorValue;
    public Color colorValue;

    public IAnimationTween MakeTween() => type switch
    {
        TweenType.Move => new MoveAnimationTween(this),
        TweenType.LocalMove => new LocalMoveAnimationTween(this),
        TweenType.AnchoredMove => new AnchoredMoveAnimationTween(this),
        TweenType.Rotate => new RotateAnimationTween(this),
        TweenType.LocalRotate => new LocalRotateAnimationTween(this),
        TweenType.Scale => new ScaleAnimationTween(this),
        TweenType.Fade => new FadeAnimationTween(this),
        _ => new ColorAnimationTween(this),
    };
}

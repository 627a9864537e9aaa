using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.RateUs;

public class StarButton
{
    public Button button = null!;
    /// Beckons until a star has been chosen.
    public Animator? bounceAnimator;
    public Image fillStar = null!;

    /// Perhaps in the middle of a hop.
    public void Rest()
    {
        if (bounceAnimator.Exists())
            (bounceAnimator.IsOn, bounceAnimator.Transform.LocalScale) = (false, Vector3.One);
    }
}

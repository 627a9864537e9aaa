using System.Numerics;
using Brakkel.Engine;

namespace Modules.Tarnlet.RateUs;

public class StarButton
{
    public Button button = null!;
    /// <summary>Makes the star bounce until the player has chosen one.</summary>
    public Animator? bounceAnimator;
    public Image fillStar = null!;

    /// <summary>Stops the bouncing and restores the star's size, because it may be in the middle of a bounce.</summary>
    public void Rest()
    {
        if (bounceAnimator.Exists())
            (bounceAnimator.IsOn, bounceAnimator.Transform.LocalScale) = (false, Vector3.One);
    }
}

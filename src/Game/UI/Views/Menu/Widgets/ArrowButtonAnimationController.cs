using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The icon on the button that opens the map. It rises when the map is open, and shoots away when a battle begins.</summary>
public class ArrowButtonAnimationController : Component
{
    /// <summary>The icon's own animator, separate from the one that shows the state of the button.</summary>
    Animator skeletonGraphic = null!;
    string AnimationToReady = "", AnimationShoot = "", AnimationToIdle = "";
    Vector2 activePosition, inactivePosition;
    float transitionTime;
    Vector2 place;

    protected override void WhenCreated()
    {
        place = ((RectTransform)Transform).AnchoredPosition;
        skeletonGraphic = SceneObject.AddComponent<Animator>();
    }

    public void PlaySelectAnimation() => Play(AnimationToReady, activePosition);

    public void PlayUnselectAnimation()
    {
        if (skeletonGraphic.GetState().Name != AnimationToIdle)
            Play(AnimationToIdle, inactivePosition);
    }

    public void PlayGoToBattleAnimation() => skeletonGraphic.Play(AnimationShoot);

    void Play(string animation, Vector2 position)
    {
        skeletonGraphic.Play(animation);
        ((RectTransform)Transform).AnchoredMoveTo(place + position, transitionTime).TiedTo(this);
    }
}

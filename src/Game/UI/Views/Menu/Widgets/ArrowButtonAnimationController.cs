using System.Numerics;
using Brakkel.Engine;

namespace Brakkel.UI;

/// The picture on the map's door: it rises when the door is open, and leaps away when a battle begins.
public class ArrowButtonAnimationController : Component
{
    /// Its own, apart from the one that tells the door's state.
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

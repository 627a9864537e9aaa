using Brakkel.Engine;

namespace Brakkel.UI;

/// A lesson's words, in the room itself.
public sealed class TutorialOnLevelText : Component
{
    [Bound] public WorldText Text = null!;
    [Bound] public SceneObject Arrow = null!;
    [Bound(Optional = true)] public float AnimationDuration = 0.4f;
    Tween? fade;

    public void AnimateIn() => Fade(0, 1);
    public void AnimateOut() => Fade(1, 0);

    void Fade(float from, float to)
    {
        fade?.Kill();
        Text.Alpha = from;
        fade = Tweens.Float(from, to, AnimationDuration, alpha => Text.Alpha = alpha).TiedTo(this);
    }
}

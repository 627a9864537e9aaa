using Brakkel.Engine;

namespace Brakkel.UI;

public static partial class UiViewExtensions
{
    const float DurationFlipAnimation = 0.2f, DurationShowRootBack = 3;

    /// <summary>Flips a card to its other side, in game time. After a while, a card that shows its back flips to the front by itself.</summary>
    public static void FlipAndBack(this FlipRoot flipRoot)
    {
        if (flipRoot.IsInFlipAnimationProcess)
            return;
        flipRoot.IsInFlipAnimationProcess = true;
        if (flipRoot.IsFlipBackAnimationFlag)
            RunAnimationFlipBackToFront(flipRoot);
        else
        {
            StartBackFlipTimer(flipRoot);
            RunAnimationFlipFrontToBack(flipRoot);
        }
    }

    static void RunAnimationFlipFrontToBack(FlipRoot flipRoot) => FlipFrontToBack(flipRoot, () =>
        (flipRoot.IsInFlipAnimationProcess, flipRoot.IsFlipBackAnimationFlag) = (false, true));

    static void RunAnimationFlipBackToFront(FlipRoot flipRoot) => FlipBackToFront(flipRoot, () =>
        flipRoot.IsInFlipAnimationProcess = flipRoot.IsFlipBackAnimationFlag = false);

    static void StartBackFlipTimer(FlipRoot flipRoot) => Tweens.After(DurationShowRootBack, () =>
    {
        if (flipRoot is { IsInFlipAnimationProcess: false, IsFlipBackAnimationFlag: true })
            RunAnimationFlipBackToFront(flipRoot);
    }).TiedTo(flipRoot);

    public static void FlipFrontToBack(this FlipRoot flipRoot, Action? complete) => Turn(flipRoot, flipRoot.RootFront, flipRoot.RootBack, complete);
    public static void FlipBackToFront(this FlipRoot flipRoot, Action? complete) => Turn(flipRoot, flipRoot.RootBack, flipRoot.RootFront, complete);

    static void Turn(FlipRoot flipRoot, RectTransform from, RectTransform to, Action? complete) =>
        from.ScaleTo(from.LocalScale with { Y = 0 }, DurationFlipAnimation).TiedTo(flipRoot).WhenCompleted(() =>
        {
            to.SceneObject.IsActive = true;
            from.SceneObject.IsActive = false;
            to.LocalScale = new(1, 0, 1);
            to.ScaleTo(1, DurationFlipAnimation).TiedTo(flipRoot).WhenCompleted(() => complete?.Invoke());
        });
}

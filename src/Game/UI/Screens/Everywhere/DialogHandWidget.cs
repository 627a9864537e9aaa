using System.Numerics;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>Shows the player what to press: lifts the object above the tutorial's overlay, makes it pulse, and points a hand at it.</summary>
public sealed class DialogHandWidget(UiViewTutorialPresenter tutorialPresenter)
{
    const float WalkingTime = 1.5f;

    Transform? handTarget, scaleTransform;
    SceneObject? highlightObject;
    bool invertHandY, invertHandX;
    Vector3 highlightedInitialScale;
    Tween? highlightedScaleTween;
    TutorObjectHighlight? tutorObjectHighlight;
    /// <summary>All visible highlight frames. When the hand moves on to the next object, the previous one keeps its frame.</summary>
    readonly List<TutorObjectHighlight> framed = [];

    public bool Activated { get; private set; }

    UiViewTutorial View => tutorialPresenter.View;

    /// <summary>Sets the objects to point at. They aren't highlighted until <see cref="ActivateTargets"/> is called.</summary>
    public void SetTarget(Transform? handTarget, SceneObject? highlightObject, bool invertHandY = false, bool invertHandX = false,
        Transform? customScaleTarget = null, bool effectIsOnTheHandTarget = false)
    {
        EndPulse();
        (this.handTarget, this.highlightObject, this.invertHandY, this.invertHandX) = (handTarget, highlightObject, invertHandY, invertHandX);
        if (!highlightObject.Exists())
            return;
        scaleTransform = customScaleTarget ?? highlightObject.Transform;
        highlightedInitialScale = scaleTransform.LocalScale;
        var marked = effectIsOnTheHandTarget && handTarget.Exists() ? handTarget.SceneObject : highlightObject;
        tutorObjectHighlight = marked.GetComponentInChildren<TutorObjectHighlight>(includeInactive: true);
    }

    public void ActivateTargets()
    {
        if (highlightObject.Exists())
        {
            tutorialPresenter.OverrideObjectSorting(highlightObject, true);
            Pulse(scaleTransform!);
        }
        if (handTarget.Exists())
            View.PointHandTo(handTarget, invertHandY, invertHandX);
        if (tutorObjectHighlight.Exists())
        {
            tutorObjectHighlight.SceneObject.IsActive = true;
            framed.Add(tutorObjectHighlight);
        }
        Activated = true;
    }

    void Pulse(Transform target)
    {
        EndPulse();
        highlightedScaleTween = target.ScaleTo(highlightedInitialScale * View.highlightScaleMultiplier, View.highlightScaleDuration)
            .Eased(Ease.InOutQuad).Looped(-1, backAndForth: true).InRealTime().TiedTo(target.SceneObject);
    }

    /// <summary>Stops the pulsing and restores the original size, otherwise an object that is highlighted repeatedly would grow.</summary>
    void EndPulse()
    {
        if (highlightedScaleTween is null)
            return;
        highlightedScaleTween.Kill();
        highlightedScaleTween = null;
        if (scaleTransform.Exists())
            scaleTransform.LocalScale = highlightedInitialScale;
    }

    public void DeactivateTargets()
    {
        View.HideHand();
        tutorialPresenter.OverrideObjectSorting(highlightObject, false);
        DeactivateHighlightOnly();
        tutorialPresenter.DisposeTutorialCanvases();
        EndPulse();
        Activated = false;
    }

    public void DeactivateHighlightOnly()
    {
        foreach (var frame in framed)
            frame.Switch(false);
        framed.Clear();
    }

    /// <summary>Moves the hand from one item to the next, over and over, until `disposable` is disposed.</summary>
    public void SetHandTargetFloating(List<Transform> items, int index, CompositeDisposable disposable)
    {
        if (disposable.IsDisposed || index >= items.Count)
            return;
        SetTarget(items[index], items[index].SceneObject);
        ActivateTargets();
        Streams.Timer(WalkingTime, realTime: true).Subscribe(_ => SetHandTargetFloating(items, index + 1 < items.Count ? index + 1 : 0, disposable)).AddTo(disposable);
    }
}

using System.Numerics;
using Brakkel.Composition;
using Brakkel.Core;
using Brakkel.Engine;
using Brakkel.Events;

namespace Brakkel.Battle.Combat;

/// Marks the ground under an enemy for as long as a hero aims at it.
public class CharacterTargetVisualPresenter : Component
{
    /// Made when somebody aims for the first time.
    CharacterTargetMarkerView? characterTargetMarker;
    Transform? character;
    Tween? scaleTween;
    float scale, scaleDuration, hideDelay, baseScale;
    /// So many heroes aim at it.
    int usedBy;

    static CharacterEvents Events => ServicesHub.Instance.EventsService.CharacterEvents;

    public void Initialize(Transform character, float scale)
    {
        var timings = DataHub.Instance.GameTimings;
        (this.character, this.scale) = (character, scale);
        (scaleDuration, hideDelay) = (timings.EnemiesAimShowDuration, timings.EnemiesAimHideDelay);
    }

    protected override void WhenEnabled() => Events.OnPlayerTargetChanged += CharacterEvents_OnPlayerTargetChanged;

    protected override void WhenDisabled()
    {
        if (characterTargetMarker.Exists())
            characterTargetMarker.SceneObject.IsActive = false;
        Events.OnPlayerTargetChanged -= CharacterEvents_OnPlayerTargetChanged;
    }

    public void DestroyCharacterTargetPosition()
    {
        if (characterTargetMarker.Exists())
            Scenery.Destroy(characterTargetMarker.SceneObject);
    }

    void CharacterEvents_OnPlayerTargetChanged(Transform? target, bool enable)
    {
        if (!target.Exists() || target != character)
            return;
        usedBy += enable ? 1 : -1;
        // Heroes let go of an enemy that is about to be destroyed, and of its mark before it.
        if (!enable && !characterTargetMarker.Exists())
            return;
        var marker = characterTargetMarker.Exists() ? characterTargetMarker : characterTargetMarker = Create();
        float grown = marker.Transform.LocalScale.X / baseScale;
        if (enable)
            Show(marker, (1 - grown) * scaleDuration);
        else if (marker.SceneObject.IsActive && usedBy < 1)
            Hide(marker, grown * scaleDuration);
    }

    CharacterTargetMarkerView Create()
    {
        var template = Assets.Load<CharacterTargetMarkerView>(AssetPaths.Common.GetCommonObjectPath(AssetPaths.Common.CharacterTargetMarker))!;
        baseScale = scale;
        return Scenery.Instantiate(template, character, made =>
        {
            made.Transform.LocalScale = new(scale);
            made.IsActive = false;
        });
    }

    void Show(CharacterTargetMarkerView marker, float duration)
    {
        if (!marker.SceneObject.IsActive)
        {
            marker.Transform.LocalScale = Vector3.Zero;
            marker.SceneObject.IsActive = true;
        }
        marker.SetEnabledColor();
        scaleTween?.Kill();
        scaleTween = marker.Transform.ScaleTo(baseScale, duration).TiedTo(marker);
    }

    /// Not at once: another hero may take over.
    void Hide(CharacterTargetMarkerView marker, float duration)
    {
        scaleTween?.Kill();
        scaleTween = Tweens.After(hideDelay, () =>
        {
            marker.SetDisabledColor();
            scaleTween = marker.Transform.ScaleTo(0, duration).TiedTo(marker).WhenCompleted(() => marker.SceneObject.IsActive = false);
        }, realTime: true).TiedTo(this);
    }

    protected override void WhenLateUpdated()
    {
        if (characterTargetMarker.Exists() && characterTargetMarker.SceneObject.IsActive)
            characterTargetMarker.Transform.SetPositionAndRotation(character!.Position.Flat(), Quaternion.Identity);
    }
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The window of a cascade event, an event whose quests are completed one after another.</summary>
public class UiViewCascadeEvent : UiViewCanvasGroup
{
    [Bound] public Button CloseButton = null!, BackButton = null!, InfoButton = null!;
    [Bound] public UiViewCollection ProgressCascade = null!;
    [Bound] public Slider Slider = null!;
    [Bound] public SceneObject ProgressVfx = null!;
    [Bound] public ProgressBarView ProgressBarView = null!;
    [Bound] public Label Timer = null!;
}

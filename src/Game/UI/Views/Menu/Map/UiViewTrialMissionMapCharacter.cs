using Brakkel.Engine;

namespace Brakkel.UI;

/// A hero who would like to come along for one level.
public class UiViewTrialMissionMapCharacter : UiView
{
    [Bound] public Image Image = null!;
    [Bound] public Button Button = null!;
    public int LocationIndex { get; set; }
    public int ChapterIndex { get; set; }
}

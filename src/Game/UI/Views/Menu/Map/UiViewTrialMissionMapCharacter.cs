using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The hero of a trial mission on the map, which joins the squad for one level.</summary>
public class UiViewTrialMissionMapCharacter : UiView
{
    [Bound] public Image Image = null!;
    [Bound] public Button Button = null!;
    public int LocationIndex { get; set; }
    public int ChapterIndex { get; set; }
}

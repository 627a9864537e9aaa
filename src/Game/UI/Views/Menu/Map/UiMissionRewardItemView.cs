using Brakkel.Engine;

namespace Brakkel.UI;

public class UiMissionRewardItemView : UiView
{
    [Bound] Label counter = null!;
    [Bound] Image iconReward = null!;

    public string CountReward { set => counter.Text = value; }
    public Sprite? IconReward { set => iconReward.Sprite = value; }
}

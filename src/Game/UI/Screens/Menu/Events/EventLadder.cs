using Brakkel.Battle.Levels;

namespace Brakkel.UI;

/// Where cups stand on the way to an event's prizes, as shares of its whole length. Each step has its marker in the lower part of its rung.
public sealed class EventLadder(IReadOnlyList<EventLadderStepInfo> steps)
{
    const float MarkerHeight = 0.25f;

    public float MarkerOf(int step) => (step + MarkerHeight) / steps.Count;

    /// The step that these cups lead to; -1 for none, and for those who are past the last.
    public int StepOf(int cups) => cups <= 0 ? -1 : Enumerable.Range(0, steps.Count).FirstOrDefault(i => cups <= steps[i].Cups, -1);

    public float PositionOf(int cups)
    {
        if (cups <= 0)
            return 0;
        int step = StepOf(cups);
        if (step < 0)
            return 1;
        int former = step == 0 ? 0 : steps[step - 1].Cups;
        float share = (float)(cups - former) / (steps[step].Cups - former), start = step == 0 ? 0 : MarkerOf(step - 1);
        return start + (MarkerOf(step) - start) * share;
    }

    /// Reached since the player last took his prizes.
    public IEnumerable<int> Between(int rewardedCups, int cups) => Enumerable.Range(0, steps.Count).Where(i => steps[i].Cups > rewardedCups && steps[i].Cups <= cups);
}

using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Switches an animator between one state and standing, over and over, and shows the current state in a label.</summary>
sealed class StateChange : Component
{
    public string Parameter = "";
    public bool IsSwitch;
    public WorldText Label = null!;
    int last = -1;

    protected override void WhenUpdated()
    {
        var animator = this.GetComponent<Animator>()!;
        int turn = (int)(Clock.Time / 1.5);
        if (turn != last && IsSwitch)
            animator.SetBool(Parameter, turn % 2 == 1);
        else if (turn != last)
            animator.SetTrigger(turn % 2 == 1 ? Parameter : "idle");
        last = turn;
        var (body, top) = (animator.GetState(), animator.GetState(1));
        Label.Text = top.Length > 0 ? $"{body.Name} + {top.Name}" : body.Name ?? "";
    }
}

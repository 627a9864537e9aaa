using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Sets the parameters of an animator, one after the other.</summary>
sealed class Switcher : Component
{
    public string[] Triggers = [];
    public string Switch = "";
    public float Every = 1;
    int last = -1;

    protected override void WhenUpdated()
    {
        int turn = (int)(Clock.RealTime / Every);
        if (turn == last)
            return;
        last = turn;
        var animator = this.GetComponent<Animator>();
        if (Switch.Length > 0)
            animator.SetBool(Switch, turn % 3 != 2);
        if (Triggers.Length > 0)
            animator.SetTrigger(Triggers[turn % Triggers.Length]);
    }
}

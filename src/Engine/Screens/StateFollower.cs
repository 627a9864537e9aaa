namespace Brakkel.Engine;

/// <summary>Shows and hides the lines of a toggle or animator that depend on its state, such as those with `only=on` or `only=Active`.</summary>
sealed class StateFollower : Component
{
    readonly List<(SceneObject Line, string[] Only, string[] Not)> lines = [];
    Toggle? toggle;
    Animator? animator;
    readonly Predicate<string> holds;

    public StateFollower() => holds = Holds;

    public void Add(SceneObject line, string[] only, string[] not) => lines.Add((line, only, not));

    protected internal override void WhenEnabled()
    {
        (toggle, animator) = (this.GetComponent<Toggle>(), this.GetComponent<Animator>());
        if (animator is not null)
            animator.Changed += Refresh;
        Refresh();
    }

    protected internal override void WhenDisabled()
    {
        if (animator is not null)
            animator.Changed -= Refresh;
    }

    /// <summary>Checks the toggle in every frame, because it can change without raising an event.</summary>
    protected internal override void WhenLateUpdated()
    {
        if (toggle is not null)
            Refresh();
    }

    void Refresh()
    {
        foreach (var (line, only, not) in lines)
            if (line.Exists())
                line.IsActive = (only.Length == 0 || Array.Exists(only, holds)) && !Array.Exists(not, holds);
    }

    bool Holds(string state) => state == "normal" || (toggle is not null && state is "on" or "off" ? toggle.IsChecked == (state == "on") : animator is not null && animator.Is(state));
}

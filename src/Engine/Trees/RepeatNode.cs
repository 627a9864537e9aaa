namespace Brakkel.Engine;

/// Again and again, one run a frame at most.
sealed class RepeatNode(TreeNode child) : TreeNode
{
    /// Ends after so many runs with the last answer; 0 never ends.
    public int Times;
    /// Ends with success when the child gives this answer.
    public TreeStatus Until;
    int runs;

    protected override TreeStatus Run()
    {
        if (!IsRunning)
            runs = 0;
        var status = child.Tick();
        if (status == TreeStatus.Running)
            return status;
        if (status == Until)
            return TreeStatus.Success;
        return ++runs == Times ? status : TreeStatus.Running;
    }

    protected override void Stop() => child.Abort();
    protected override void PassOn(bool paused) => child.Pause(paused);
}

namespace Brakkel.Engine;

/// <summary>Runs its child again and again, at most once per frame.</summary>
sealed class RepeatNode(TreeNode child) : TreeNode
{
    /// <summary>The number of runs, after which the node ends with the result of the last one. 0 means no limit.</summary>
    public int Times;
    /// <summary>The result of the child at which the node ends with success. Inactive means none.</summary>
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

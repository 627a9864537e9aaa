namespace Brakkel.Engine;

/// <summary>Runs its child and reports success as failure and failure as success.</summary>
sealed class NotNode(TreeNode child) : TreeNode
{
    protected override TreeStatus Run() => child.Tick() switch
    {
        TreeStatus.Success => TreeStatus.Failure,
        TreeStatus.Failure => TreeStatus.Success,
        var status => status,
    };

    protected override void Stop() => child.Abort();
    protected override void PassOn(bool paused) => child.Pause(paused);
}

namespace Brakkel.Engine;

/// <summary>Runs its children one after another until one fails.</summary>
sealed class SequenceNode(TreeNode[] children) : TreeNode
{
    int current;

    protected override TreeStatus Run()
    {
        if (!IsRunning)
            current = 0;
        for (; current < children.Length; current++)
            if (children[current].Tick() is var status and not TreeStatus.Success)
                return status;
        return TreeStatus.Success;
    }

    protected override void Stop() => children[current].Abort();
    protected override void PassOn(bool paused) => children[current].Pause(paused);
}

namespace Brakkel.Engine;

/// <summary>Runs all its children in the same frame. It fails as soon as one of them fails, and succeeds when all have succeeded.</summary>
sealed class ParallelNode(TreeNode[] children) : TreeNode
{
    readonly bool[] isDone = new bool[children.Length];

    protected override TreeStatus Run()
    {
        if (!IsRunning)
            Array.Clear(isDone);
        bool areDone = true;
        for (int i = 0; i < children.Length; i++)
        {
            if (isDone[i])
                continue;
            var status = children[i].Tick();
            if (status == TreeStatus.Failure)
            {
                Stop();
                return status;
            }
            isDone[i] = status == TreeStatus.Success;
            areDone &= isDone[i];
        }
        return areDone ? TreeStatus.Success : TreeStatus.Running;
    }

    protected override void Stop()
    {
        foreach (var child in children)
            child.Abort();
    }

    protected override void PassOn(bool paused)
    {
        foreach (var child in children)
            child.Pause(paused);
    }
}

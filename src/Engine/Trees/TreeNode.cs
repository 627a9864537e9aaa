namespace Brakkel.Engine;

/// A node of a growing tree. It runs from its first tick until it answers success or failure, or is aborted.
abstract class TreeNode
{
    /// Asked in every frame in which the node is ticked: while it does not hold, the node fails.
    public TreeNode? Condition;

    /// The condition's last answer.
    public bool Holds { get; private set; }

    protected bool IsRunning { get; private set; }

    public TreeStatus Tick()
    {
        if (!Ask())
        {
            Abort();
            return TreeStatus.Failure;
        }
        var status = Run();
        IsRunning = status is TreeStatus.Running or TreeStatus.Inactive;
        return IsRunning ? TreeStatus.Running : status;
    }

    public bool Ask()
    {
        Holds = Condition is null || Condition.Tick() == TreeStatus.Success;
        // A condition answers at once; one that wants more time does not hold.
        Condition?.Abort();
        return Holds;
    }

    public void Abort()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        Stop();
    }

    /// One tick. IsRunning tells whether it goes on or begins.
    protected abstract TreeStatus Run();

    public void Pause(bool paused)
    {
        if (IsRunning)
            PassOn(paused);
    }

    /// Aborts what runs below.
    protected abstract void Stop();

    /// Tells what runs below that the tree stands still, or goes on.
    protected abstract void PassOn(bool paused);
}

namespace Brakkel.Engine;

/// Steers its object by a behaviour tree: one tick a frame, from the root each time it is switched on.
/// Switching it off ends the tasks that run.
public sealed class BehaviourTree : Component
{
    TreePlan? plan;
    TreeReader? grown;
    TreeNode? root;
    Dictionary<SharedVariable, object?>? firstValues;
    bool isFresh, isTicking, isPaused;

    /// Set it before the variables, which come from it.
    public TreePlan? Plan
    {
        get => plan;
        set
        {
            End();
            (plan, grown, root, firstValues) = (value, null, null, null);
            isFresh = true;
        }
    }

    /// Otherwise it waits for <see cref="Restart"/>.
    public bool StartsWhenEnabled { get; set; } = true;

    /// Each new start finds the variables as they were at the first.
    public bool ResetsValuesOnRestart { get; set; }

    /// From the start until the root has answered, or the tree is switched off.
    public bool IsRunning { get; private set; }

    /// It has been switched off by one of its own tasks, which has yet to return.
    internal bool IsStopping { get; private set; }

    /// Stands still without ending anything.
    public bool IsPaused
    {
        get => isPaused;
        set
        {
            if (isPaused == value)
                return;
            isPaused = value;
            if (IsRunning)
                root!.Pause(value);
        }
    }

    /// From the root, with the next update.
    public void Restart()
    {
        End();
        isFresh = IsRunning = false;
        isWanted = true;
    }
    bool isWanted;

    /// Null if no task of the tree uses a variable of this name.
    public SharedVariable? GetVariable(string name)
    {
        Grow();
        return grown?.Variables.GetValueOrDefault(name);
    }

    /// Takes over the value. Nothing happens if no task uses a variable of this name.
    public void SetVariable(string name, SharedVariable variable) => SetVariableValue(name, variable.Boxed);

    public void SetVariableValue(string name, object? value)
    {
        if (GetVariable(name) is { } variable)
            variable.Boxed = value;
    }

    void Grow()
    {
        if (grown is not null || plan is null)
            return;
        grown = new TreeReader(plan);
        root = grown.Read();
        foreach (var task in grown.Tasks)
            task.Tree = this;
    }

    void Start()
    {
        Grow();
        (isFresh, isWanted) = (false, false);
        if (root is null)
            return;
        if (firstValues is null)
        {
            firstValues = grown!.Variables.Values.ToDictionary(v => v, v => v.Boxed);
            foreach (var task in grown.Tasks)
                Load(task);
        }
        else if (ResetsValuesOnRestart)
            foreach (var (variable, value) in firstValues)
                variable.Boxed = value;
        IsRunning = true;
    }

    void Load(TreeTask task)
    {
        try
        {
            task.WhenLoaded();
        }
        catch (Exception error)
        {
            Log.Exception(error, $"{task.GetType().Name} of {SceneObject.Name}");
        }
    }

    void End()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        if (isTicking)
            IsStopping = true;
        else
            root!.Abort();
    }

    protected internal override void WhenEnabled() => isFresh = true;

    protected internal override void WhenUpdated()
    {
        if (isWanted || isFresh && StartsWhenEnabled)
            Start();
        if (!IsRunning || isPaused)
            return;
        var ticked = root!;
        isTicking = true;
        var status = ticked.Tick();
        isTicking = false;
        if (IsStopping)
        {
            IsStopping = false;
            ticked.Abort();
        }
        else if (status != TreeStatus.Running)
            IsRunning = false;
    }

    protected internal override void WhenDisabled() => End();
}

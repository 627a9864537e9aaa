namespace Brakkel.Engine;

/// A leaf of a behaviour tree: it does something, maybe over many frames, or answers a question at once.
/// Its fields are filled from the tree's text: those of a <see cref="SharedVariable"/> class are bound to variables of the tree,
/// the others hold what the text says. Each character has tasks of its own, which live as long as its tree and keep what they remember.
public abstract class TreeTask
{
    /// The component that runs the tree, and the object that it stands on.
    public BehaviourTree Tree { get; internal set; } = null!;
    public SceneObject SceneObject => Tree.SceneObject;
    public Transform Transform => Tree.Transform;

    /// From its start until it ends, whoever ends it.
    public bool IsRunning { get; internal set; }

    /// It has come to an answer by itself. Not so in <see cref="WhenEnded"/>, if the tree has turned away from it.
    protected internal bool HasAnswered { get; internal set; }

    public T? GetComponent<T>() where T : class => SceneObject.GetComponent<T>();

    /// Once in the task's life, before any task of the tree starts. The variables that code sets are there.
    protected internal virtual void WhenLoaded() { }

    /// Each time the tree gets here.
    protected internal virtual void WhenStarted() { }

    /// Once a frame from the start on, until the answer is success or failure.
    protected internal virtual TreeStatus Tick() => TreeStatus.Success;

    /// After the last answer, and also when the tree turns away from the task or is switched off.
    protected internal virtual void WhenEnded() { }

    /// The tree stands still, or goes on, while this task runs.
    protected internal virtual void WhenPaused(bool paused) { }
}

namespace Brakkel.Engine;

/// Moves a figure, or elements of the interface, by a state machine: the game sets parameters, the machine chooses the clips.
/// It runs the same with or without a window, since blows land and screens go on by the events of clips.
/// Its parameters are set by the calls in <see cref="AnimatorCalls"/>.
public sealed class Animator : Component
{
    /// The state machine's name in `content/Animators`. Without one, a figure follows "Figure".
    /// An element follows the machine named like the field that holds its animator ("UiViewRewards.Animator"), or else "Interface".
    string machine = "";

    readonly AnimatorValues values = new();
    IAnimated? animated;
    AnimatorLayer[] layers = [];
    StateMachine? rules;
    ClipInfo[]? clips;

    /// How fast everything goes here; 1 is normal.
    public float Speed { get; set; } = 1;

    /// Interface elements move in real time, figures in game time, unless told otherwise.
    public bool IsRealTime
    {
        get => isRealTime ?? (Rules is not null && animated is ElementMotion);
        set => isRealTime = value;
    }
    bool? isRealTime;

    /// An event of a clip, also when no operation is called by it: steps, whistles and the like.
    public event Action<ClipEvent>? Happened;

    /// A parameter has changed, or a state.
    public event Action? Changed;

    public string Machine
    {
        get => machine;
        set
        {
            machine = value;
            Rebind();
        }
    }

    /// What it can play, in the order of the machine's states and under their names.
    public IReadOnlyList<ClipInfo> Clips => Rules is null ? [] : clips ??= [.. layers.SelectMany(l => l.Clips)];

    StateMachine? Rules
    {
        get
        {
            if (rules is null)
                Bind();
            return rules;
        }
    }

    void Bind()
    {
        bool isInterface = Transform is RectTransform || this.GetComponentInChildren<Canvas>(includeInactive: true) is not null;
        animated = isInterface ? new ElementMotion(Transform) : this.GetComponentInChildren<IAnimated>(includeInactive: true);
        if (animated is null)
            return;
        rules = StateMachine.Load(machine)
            ?? (animated is ElementMotion ? StateMachine.Load(FieldName()) ?? StateMachine.Load("Interface") : StateMachine.Load("Figure"))!;
        layers = [.. rules.Layers.Select(l => new AnimatorLayer(this, values, l, animated))];
        values.Start(rules.Starts);
    }

    /// "Class.field" of the component around this animator that holds it.
    string FieldName()
    {
        for (var at = SceneObject; at is not null; at = at.Transform.Parent?.SceneObject)
            foreach (var component in at.Components)
                if (component != this && StateMachine.HasFor(component.GetType().Name))
                    foreach (var (name, field) in FieldBinder.FieldsOf(component.GetType()))
                        if (field.FieldType == typeof(Animator) && field.GetValue(component) == this)
                            return $"{component.GetType().Name}.{name}";
        return "";
    }

    /// To be called when what it moves has become another: a new figure, other elements.
    public void Rebind()
    {
        (rules, clips, layers) = (null, null, []);
        values.Clear();
    }

    /// Everything as in the beginning: the first state of each layer, and the parameters too.
    public void ResetToEntry()
    {
        if (Rules is null)
            return;
        values.Start(rules!.Starts);
        foreach (var layer in layers)
            layer.Reset();
        Changed?.Invoke();
    }

    /// Goes to a state at once, at a share of its clip from 0 to 1. Nothing happens where there is no such state.
    public void Play(string state, float share = 0)
    {
        if (!IsWorking || Rules is null)
            return;
        foreach (var layer in layers)
            if (layer.TryPlay(state, share))
                Changed?.Invoke();
    }

    /// What a layer is doing. Figures have the whole body in 0 and what lies on top of it in 1.
    public StateInfo GetState(int layer = 0) => Rules is null || layer >= layers.Length ? default : layers[layer].Info;

    /// Whether a parameter is on, or is the last trigger that was set.
    public bool Is(string parameter) => Rules is not null && (values.Get(Id(parameter)) != 0 || values.LastTrigger == Id(parameter));

    /// Writes how everything stands right now.
    public void Write(IPose pose)
    {
        pose.Rest();
        if (Rules is not null)
            foreach (var layer in layers)
                layer.Write(pose, isBase: layer == layers[0]);
    }

    /// The number under which a parameter or state is known; work it out once.
    public static int Id(string name)
    {
        uint hash = 2166136261;
        foreach (char c in name)
            hash = (hash ^ c) * 16777619;
        return (int)hash;
    }

    internal float Get(int id) => Rules is null ? 0 : values.Get(id);

    internal void Set(int id, float value, bool isTrigger = false)
    {
        // Also true for an animator that is switched off: it remembers what it is told until it goes on.
        if (SceneObject.IsActiveInScene && Rules is not null && values.Set(id, value, isTrigger))
            Changed?.Invoke();
    }

    internal void Raise(ClipEvent happened)
    {
        ClipCalls.Call(SceneObject, rules!.Calls.GetValueOrDefault(happened.Name, happened.Name), happened);
        Happened?.Invoke(happened);
    }

    internal void Advance(float seconds)
    {
        if (Rules is null)
            return;
        var running = layers;
        foreach (var layer in running)
            layer.Advance(seconds * Math.Max(0, Speed));
        bool hasChanged = false;
        foreach (var layer in running)
            hasChanged |= layer.ChangeState();
        values.Spend();
        if (hasChanged)
            Changed?.Invoke();
        animated!.WhenAnimated(this);
    }

    protected internal override void WhenEnabled() => Animators.Add(this);

    protected internal override void WhenDisabled()
    {
        Animators.Remove(this);
        // What is hidden starts afresh when it is shown again; what is only switched off stands still.
        if (!SceneObject.IsActiveInScene && rules is not null)
            ResetToEntry();
    }
}

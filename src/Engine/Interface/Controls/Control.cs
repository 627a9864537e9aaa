namespace Brakkel.Engine;

/// What the player can use: buttons, switches, fields. Off (IsOn) it does nothing but looks as ever;
/// not interactable, it also looks switched off.
public abstract class Control : Component, IPointerDown, IPointerUp
{
    /// Layout units by which the content sinks into a pressed face, and seconds that it takes down and up.
    const float Depth = 10, DownTime = 0.06f, UpTime = 0.14f;

    Sprite? normal, pressed, disabled;
    double turnedAt = double.NegativeInfinity;

    public bool IsInteractable { get; set; } = true;

    /// The picture that shows the control's state. Beside its file may lie others that end in "-pressed" and "-disabled".
    /// Without one, the first image from the control's object down.
    public Image? Face { get; set; }

    /// Held down by a finger.
    public bool IsPressed { get; private set; }

    /// Works, is interactable, and no canvas group above forbids it.
    public bool CanBeUsed
    {
        get
        {
            if (!IsWorking || !IsInteractable)
                return false;
            for (var at = Transform; at is not null; at = at.Parent)
                if (at.GetComponent<CanvasGroup>() is { IsWorking: true } group)
                {
                    if (!group.IsInteractable)
                        return false;
                    if (group.IgnoresParents)
                        break;
                }
            return true;
        }
    }

    /// Whether it feels fingers at all. Otherwise what lies around it does, as if the control were a picture.
    internal virtual bool Feels => true;

    /// Content is dulled together with the face.
    internal bool LooksSwitchedOff => !IsInteractable && disabled is not null;

    /// Only a face with a pressed picture has room to sink into.
    internal float Sunk
    {
        get
        {
            if (pressed is null)
                return 0;
            float time = (float)(Clock.RealTime - turnedAt);
            return Depth * (IsPressed ? Eased(time / DownTime) : 1 - Swung(time / UpTime));
        }
    }

    /// Along which a knob slides: what it lies in, or the whole control.
    private protected RectTransform TrackOf(RectTransform? knob) => knob.Exists() && knob.Parent is RectTransform track ? track : (RectTransform)Transform;

    static float Eased(float share) => share >= 1 ? 1 : 1 - (1 - share) * (1 - share);

    /// Comes up four per cent too far before it rests.
    static float Swung(float share)
    {
        const float over = 1.04f;
        return share >= 1 ? 1 : share < 0.7f ? over * Eased(share / 0.7f) : over + (1 - over) * (share - 0.7f) / 0.3f;
    }

    protected internal override void WhenStarted()
    {
        if (!Face.Exists())
            Face = this.GetComponentInChildren<Image>(includeInactive: true);
        ShowState();
    }

    /// A face may get another picture, and the switch may turn, at any time.
    protected internal override void WhenLateUpdated() => ShowState();

    protected internal override void WhenDisabled() => Turn(false);

    void IPointerDown.WhenPointerDown(PointerEvent pointer)
    {
        if (pointer.Button != 0 || !CanBeUsed)
            return;
        Turn(true);
        WhenGrasped(pointer);
    }

    void IPointerUp.WhenPointerUp(PointerEvent pointer)
    {
        if (pointer.Button == 0)
            Turn(false);
    }

    /// A finger was put on the control, and it can be used.
    private protected virtual void WhenGrasped(PointerEvent pointer) { }

    void Turn(bool down)
    {
        if (down == IsPressed)
            return;
        IsPressed = down;
        turnedAt = Clock.RealTime;
    }

    void ShowState()
    {
        if (!Face.Exists())
            return;
        if (Face.Sprite != normal)
        {
            normal = Face.Sprite;
            pressed = Assets.Load<Sprite>(normal?.Path + "-pressed");
            disabled = Assets.Load<Sprite>(normal?.Path + "-disabled");
        }
        Face.StateSprite = !IsInteractable ? disabled : IsPressed ? pressed : null;
    }
}

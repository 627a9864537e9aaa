using System.Numerics;

namespace Brakkel.Engine;

/// Where an interface is drawn. The topmost one fits itself to the window; the world's space is there the window's pixels,
/// counted from the lower left. One below another belongs to it, unless it has an order of its own.
///
/// An interface is a tree of objects with rectangles (<see cref="RectTransform"/>). What is seen is a <see cref="Graphic"/>,
/// what is used a <see cref="Control"/>; layouts place children, groups fade them, cutouts cut them off:
///
///     var menu = RectTransform.New("Menu").SceneObject.AddComponent<Canvas>();
///     var start = RectTransform.New("Start", menu.Transform);
///     start.SizeDelta = new(320, 124);
///     start.SceneObject.AddComponent<Image>().Sprite = Assets.Load<Sprite>("Art/button/green");
///     start.SceneObject.AddComponent<Button>().Clicked.Add(_ => Begin());
///
/// Nothing needs to be told of changes: each frame presses what lies under the fingers (<see cref="Pointing"/>), places what
/// layouts govern, and draws all of it anew.
public sealed class Canvas : Component
{
    static readonly Vector2 referenceSize = new(1080, 1920);
    float? match;

    /// A canvas of a higher layer lies above any of a lower one; within a layer the order decides, then the place in the scene.
    /// Layers may have names in <see cref="SortingLayers"/>.
    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }

    /// For a canvas below another: sorted for itself. Without it, it is drawn at its place in the tree.
    public bool OverridesSorting { get; set; }

    /// 0 keeps the reference width, 1 the reference height, and what lies between weighs both.
    /// Null keeps whichever leaves room to spare, so that nothing is ever cut off.
    public float? Match
    {
        get => match;
        set => match = value is null or >= 0 and <= 1 ? value : throw new ArgumentOutOfRangeException(nameof(value), value, "The match goes from width (0) to height (1).");
    }

    /// In place of the window: a canvas standing in the world, in the world's units. It shows through the main camera.
    public bool IsInWorld { get; set; }

    /// From the camera, for one that stands in the world.
    internal float Distance;

    public bool IsRoot => Above is null;

    /// The canvas at the top of this one's tree.
    public Canvas Root => Above?.Root ?? this;

    /// Pixels for one layout unit.
    public float ScaleFactor
    {
        get
        {
            if (!IsRoot)
                return Root.ScaleFactor;
            if (IsInWorld)
                return 1;
            var (width, height) = Application.ScreenSize;
            float x = width / referenceSize.X, y = height / referenceSize.Y;
            return match is { } share ? MathF.Exp(MathF.Log(x) * (1 - share) + MathF.Log(y) * share) : Math.Min(x, y);
        }
    }

    /// A point of the world, of this canvas too, in pixels of the window from its lower left.
    public Vector2 ToWindow(Vector3 point)
    {
        if (Root.IsInWorld && Camera.Main is { } camera)
            point = camera.WorldToScreen(point);
        return new(point.X, point.Y);
    }

    public RectTransform Rect => (RectTransform)Transform;

    Canvas? Above => Transform.Parent?.GetComponentInParent<Canvas>(includeInactive: true);

    protected internal override void WhenCreated()
    {
        if (Transform is not RectTransform)
            throw new InvalidOperationException($"{this} needs an object with a rectangle.");
        FitToWindow();
    }

    protected internal override void WhenEnabled()
    {
        Canvases.Add(this);
        FitToWindow();
    }

    protected internal override void WhenDisabled() => Canvases.Remove(this);

    /// Called before anything of a frame looks at the canvas.
    internal void FitToWindow()
    {
        if (IsInWorld || !IsRoot || Application.ScreenSize is not { Width: > 0, Height: > 0 } window)
            return;
        float scale = ScaleFactor;
        var size = new Vector2(window.Width, window.Height);
        var rect = Rect;
        if (rect.SizeDelta == size / scale && rect.LocalScale.X == scale && rect.AnchoredPosition == size * rect.Pivot)
            return;
        rect.AnchorMin = rect.AnchorMax = Vector2.Zero;
        rect.SizeDelta = size / scale;
        rect.LocalScale = new(scale);
        rect.AnchoredPosition = size * rect.Pivot;
    }
}

namespace Brakkel.Engine;

/// The place of an interface element: a rectangle hung into its parent's.
public class RectTransform : Transform;

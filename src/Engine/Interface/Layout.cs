namespace Brakkel.Engine;

/// Places what layout groups and fitters govern. It happens by itself at the end of every frame.
public static class Layout
{
    /// Places everything from an object down at once, inside the call.
    public static void Rebuild(RectTransform from) { }
}

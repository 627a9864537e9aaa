namespace Modules.Platform;

public struct ZqAndroidButtonOnPopup
{
    public string label;
    public Action clickCallback;
    public ButtonIndex index;

    /// Each has its place; a message holds one of each at most.
    public enum ButtonIndex { Positive, Negative, Neutral }
}

namespace Modules.Platform;

public struct ZqAndroidButtonOnPopup
{
    public string label;
    public Action clickCallback;
    public ButtonIndex index;

    /// <summary>The kind of a button, which determines its place. A message has at most one button of each kind.</summary>
    public enum ButtonIndex { Positive, Negative, Neutral }
}

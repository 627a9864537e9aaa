using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Short hints in front of all other screens, but behind popups.</summary>
public class UiHintView : UiView
{
    [Bound] public Transform Root = null!;
    [Bound] public UiViewHintNotification HintNotification = null!;
}

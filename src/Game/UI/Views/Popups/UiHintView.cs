using Brakkel.Engine;

namespace Brakkel.UI;

/// Short notes that lie over everything.
public class UiHintView : UiView
{
    [Bound] public Transform Root = null!;
    [Bound] public UiViewHintNotification HintNotification = null!;
}

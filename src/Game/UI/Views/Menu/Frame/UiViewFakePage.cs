using Brakkel.Engine;

namespace Brakkel.UI;

/// The page that is not painted yet.
public sealed class UiViewFakePage : UiView
{
    [Bound] public Label DescriptionFakeScreen = null!;
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>The placeholder for pages that don't exist yet.</summary>
public sealed class UiViewFakePage : UiView
{
    [Bound] public Label DescriptionFakeScreen = null!;
}

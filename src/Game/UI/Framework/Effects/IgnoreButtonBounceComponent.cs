using Brakkel.Engine;

namespace Brakkel.UI;

/// Keeps the button of its object from bouncing.
public sealed class IgnoreButtonBounceComponent : Component;

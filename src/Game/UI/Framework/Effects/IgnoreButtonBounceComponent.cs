using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Prevents the button on the same object from bouncing when it is pressed.</summary>
public sealed class IgnoreButtonBounceComponent : Component;

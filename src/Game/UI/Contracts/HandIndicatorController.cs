using Brakkel.Engine;

namespace Brakkel.UI;

/// A hand that points at something on the screen.
public class HandIndicatorController : Component;

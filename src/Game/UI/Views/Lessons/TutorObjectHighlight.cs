using Brakkel.Engine;

namespace Brakkel.UI;

/// Marks what is switched on while a lesson shows the object above it.
public sealed class TutorObjectHighlight : Component;

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Marks a highlight frame, which is visible while a lesson points at one of its parent objects.</summary>
public sealed class TutorObjectHighlight : Component;

using Brakkel.Engine;

namespace Brakkel.UI;

/// Gives a character its health bar.
public class HealthBarHandler : Component;

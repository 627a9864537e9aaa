using Brakkel.Engine;

namespace Brakkel.UI;

public class HealthBar : Component;

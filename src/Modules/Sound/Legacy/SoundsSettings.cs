using Brakkel.Engine;

namespace Brakkel.Sound.Legacy;

public sealed class SoundsSettings : Component;

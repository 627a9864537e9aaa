using Brakkel.Engine;

namespace Modules.Sound.Legacy;

public sealed class SoundsSettings : Component;

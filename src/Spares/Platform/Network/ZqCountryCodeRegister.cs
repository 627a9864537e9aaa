using Brakkel.Engine;

namespace Modules.Platform;

public sealed class ZqCountryCodeRegister : Component
{
    public const string LocalPlayerCountryCode = "BY";
}

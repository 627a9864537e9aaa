using Brakkel.Engine;

namespace Brakkel.Platform;

public sealed class ZqCountryCodeRegister : Component
{
    public const string LocalPlayerCountryCode = "BY";
}

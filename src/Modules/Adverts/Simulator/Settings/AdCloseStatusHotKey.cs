using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>A key that closes a simulated advert with a given result.</summary>
public class AdCloseStatusHotKey
{
    public Key hotkey;
    public AdActionResultType closeResultType;
}

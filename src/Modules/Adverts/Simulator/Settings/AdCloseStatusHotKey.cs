using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// A key that closes a simulated advert as if it had ended so.
public class AdCloseStatusHotKey
{
    public Key hotkey;
    public AdActionResultType closeResultType;
}

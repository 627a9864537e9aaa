using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// How one form of simulated adverts loads and closes.
public abstract class AdModuleSettings
{
    /// Seconds.
    public int firstLoadDelay = 1, reloadDelay = 2;
    public List<AdCloseStatusHotKey> hotKeys = [new() { hotkey = Key.Escape, closeResultType = AdActionResultType.Success }];

    public abstract AdModule ModuleType { get; }
}

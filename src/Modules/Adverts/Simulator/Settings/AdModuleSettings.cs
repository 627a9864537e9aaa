using Brakkel.Engine;
using Modules.General.Abstraction;

namespace Modules.Adverts;

/// <summary>The settings for loading and closing simulated adverts of one format.</summary>
public abstract class AdModuleSettings
{
    /// <summary>In seconds.</summary>
    public int firstLoadDelay = 1, reloadDelay = 2;
    public List<AdCloseStatusHotKey> hotKeys = [new() { hotkey = Key.Escape, closeResultType = AdActionResultType.Success }];

    public abstract AdModule ModuleType { get; }
}

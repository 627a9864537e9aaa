using Brakkel.Core;
using Modules.General.Abstraction;
using NSubstitute;

namespace Brakkel.Tests;

/// Adverts that are over when the test says so. Meanwhile the player may press again.
sealed class LateAdverts
{
    readonly List<Action<AdActionResultType>> asked = [];

    public LateAdverts()
    {
        var manager = Substitute.For<IAdvertisingManager>();
        manager.IsAdModuleByPlacementAvailable(default, "").ReturnsForAnyArgs(true);
        manager.WhenForAnyArgs(static m => m.TryShowAdByModule(default, "")).Do(call => asked.Add(call.Arg<Action<AdActionResultType>>()));
        Services.CreateServiceSingleton<IAdvertisingManager, IAdvertisingManager>(manager);
    }

    public int Count => asked.Count;

    public void End(AdActionResultType result = AdActionResultType.Success)
    {
        Action<AdActionResultType>[] ended = [.. asked];
        asked.Clear();
        foreach (var answer in ended)
            answer(result);
    }
}

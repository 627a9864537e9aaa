using Brakkel.Core;
using Modules.General.Abstraction;
using NSubstitute;

namespace Brakkel.Tests;

/// <summary>Adverts that end only when the test says so. Until then, the player may press again.</summary>
sealed class LateAdverts
{
    readonly List<Action<AdActionResultType>> asked = [];
    readonly IAdvertisingManager manager = Substitute.For<IAdvertisingManager>();

    public LateAdverts()
    {
        SetLoaded(true);
        manager.IsFullScreenAdShowing.Returns(_ => asked.Count > 0);
        manager.WhenForAnyArgs(static m => m.TryShowAdByModule(default, "")).Do(call => asked.Add(call.Arg<Action<AdActionResultType>>()));
        Services.CreateServiceSingleton<IAdvertisingManager, IAdvertisingManager>(manager);
    }

    public int Count => asked.Count;

    /// <summary>Sets whether the next advert is ready.</summary>
    public void SetLoaded(bool isLoaded)
    {
        manager.IsAdModuleByPlacementAvailable(default, "").ReturnsForAnyArgs(isLoaded);
        manager.OnAdRespond += Raise.Event<Action<AdModule, AdActionResultType>>(AdModule.RewardedVideo, isLoaded ? AdActionResultType.Success : AdActionResultType.Error);
    }

    public void End(AdActionResultType result = AdActionResultType.Success)
    {
        Action<AdActionResultType>[] ended = [.. asked];
        asked.Clear();
        foreach (var answer in ended)
            answer(result);
    }
}

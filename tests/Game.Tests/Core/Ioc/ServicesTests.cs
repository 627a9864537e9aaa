using Brakkel.Core;
using Brakkel.Engine;
using Modules.General.Abstraction;
using NSubstitute;

namespace Brakkel.Tests;

public class ServicesTests : GameTest
{
    interface IShop;
    class Stall : IShop;
    class Booth : IShop;

    [Fact]
    public void The_first_service_that_an_accessor_finds_stays_its_answer()
    {
        Assert.Null(Core.Services.PrivacyManager);
        var first = Substitute.For<IPrivacyManager>();
        Core.Services.CreateServiceSingleton<IPrivacyManager, IPrivacyManager>(first);
        Assert.Same(first, Core.Services.PrivacyManager);
        Core.Services.Container.AddSingletonService<object, IPrivacyManager>(Substitute.For<IPrivacyManager>());
        Assert.NotSame(first, Core.Services.GetService<IPrivacyManager>());
        Assert.Same(first, Core.Services.PrivacyManager);
        ResetGame();
        Assert.Null(Core.Services.PrivacyManager);
    }

    [Fact]
    public void Only_what_fits_and_is_applied_is_registered()
    {
        Core.Services.CreateService<IShop, Stall>();
        Core.Services.CreateServiceSingleton<IShop, Stall>(new Booth());
        Assert.Null(Core.Services.GetService<IShop>());
        var stall = new Stall();
        Core.Services.CreateEngineService<IShop, Stall>(stall).AsSingleton();
        Assert.Same(stall, Core.Services.GetRequiredService<IShop>());
        Core.Services.CreateServiceScoped<IShop, Booth>();
        Assert.IsType<Booth>(Core.Services.GetService<IShop>());
    }
}

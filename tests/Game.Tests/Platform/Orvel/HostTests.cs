using Brakkel.Core;
using Brakkel.Engine;
using Modules.Orvel;
using Modules.Orvel.Storage;

namespace Brakkel.Tests.Orvel;

public class HostTests : GameTest
{
    readonly List<string> heard = [];

    class Plugin(List<string> heard, AppHostLayer layer) : IAppHostPlugin
    {
        public AppHostLayer Layer => layer;
        public void Setup(IAppHostBuilder builder) => heard.Add($"set up {GetType().Name}");

        public async Task ConfigureAsync(IAppHost host)
        {
            await Task.Yield();
            heard.Add($"configure {GetType().Name}");
        }

        public Task RunAsync(IAppHost host)
        {
            heard.Add($"run {GetType().Name}");
            return Task.CompletedTask;
        }
    }

    sealed class Game(List<string> heard) : Plugin(heard, AppHostLayer.Application);
    sealed class Base(List<string> heard) : Plugin(heard, AppHostLayer.Internal);
    sealed class Ads(List<string> heard) : Plugin(heard, AppHostLayer.PostInternal);
    sealed class Shop(List<string> heard) : Plugin(heard, AppHostLayer.PostInternal);

    sealed class Handler(string name, List<string> heard) : IAppLifecycleHandler
    {
        public Action? WhenLaunched, WhenPaused, WhenQuit;

        void Hear(string what, Action? then)
        {
            heard.Add($"{name} {what}");
            then?.Invoke();
        }

        public void OnAppLaunch() => Hear("launch", WhenLaunched);
        public void OnAppResume() => Hear("resume", null);
        public void OnAppPause() => Hear("pause", WhenPaused);
        public void OnAppQuit() => Hear("quit", WhenQuit);
    }

    static void Run(Task task)
    {
        Frames.Until(() => task.IsCompleted);
        Assert.Null(task.Exception);
    }

    [Fact]
    public void Plugins_start_by_layers_each_layer_as_a_whole()
    {
        var builder = AppHost.CreateDefault().AddPlugin(new Game(heard)).AddPlugin(new Base(heard)).AddPlugin(new Ads(heard)).AddPlugin(new Shop(heard));
        Assert.Throws<InvalidOperationException>(() => builder.AddPlugin(new Ads(heard)));
        heard.Clear();
        Run(builder.BuildAndRunAsync(new Handler("game", heard)));
        Assert.Equal(["configure Base", "run Base", "configure Ads", "configure Shop", "run Ads", "run Shop", "configure Game", "run Game", "game launch", "game resume"], heard);
        Assert.Same(AppHost.Instance, AppHost.Instance!.ServiceContainer.GetService<IAppHost>());
        Assert.Throws<InvalidOperationException>(() => AppHost.AttachAppHost(new CommonAppHostBuilder().Build()));
    }

    [Fact]
    public void The_program_pauses_and_ends_in_the_opposite_order_and_everybody_hears_of_the_end()
    {
        var builder = new CommonAppHostBuilder();
        var host = (CommonAppHost)builder.Build();
        var below = new Handler("below", heard) { WhenQuit = () => throw new InvalidOperationException("late") };
        host.AppLifecycleDispatcher.Add(new Handler("first", heard), AppHostLayer.PostInternal, -1000);
        host.AppLifecycleDispatcher.Add(below);
        host.AppLifecycleDispatcher.Add(new Handler("second", heard), AppHostLayer.PostInternal, 5);
        host.AppPause += () => heard.Add("AppPause");
        host.AppQuit += () => heard.Add("AppQuit");
        host.ProcessAppPause();
        Assert.Empty(heard);

        Run(host.RunAsync());
        Application.ReportBackground(true);
        Application.ReportBackground(false);
        Assert.Equal(
        [
            "first launch", "second launch", "below launch", "first resume", "second resume", "below resume",
            "AppPause", "below pause", "second pause", "first pause", "first resume", "second resume", "below resume",
        ], heard);
        heard.Clear();
        var error = Assert.Throws<AggregateException>(host.ProcessAppQuit);
        Assert.Equal("late", Assert.Single(error.InnerExceptions).Message);
        Assert.Equal(["AppPause", "below pause", "second pause", "first pause", "AppQuit", "below quit", "second quit", "first quit"], heard);
        Assert.Null(AppHost.Instance);
    }

    [Fact]
    public void Handlers_that_come_or_go_during_a_notification_count_after_it()
    {
        var dispatcher = new AppLifecycleDispatcher();
        Handler late = new("late", heard), gone = new("gone", heard), self = new("self", heard);
        self.WhenLaunched = () =>
        {
            dispatcher.Add(late);
            dispatcher.Remove(gone);
            Assert.Equal(2, dispatcher.Count);
        };
        dispatcher.Add(self);
        dispatcher.Add(gone, order: 1);
        dispatcher.Add(gone, AppHostLayer.Internal);
        dispatcher.EnumerateForward(static h => h.OnAppLaunch());
        Assert.Equal(["self launch", "gone launch"], heard);
        Assert.True(dispatcher.Contains(late) && !dispatcher.Contains(gone));
    }

    [Fact]
    public void A_container_can_be_exchanged_until_it_is_used()
    {
        var builder = new CommonAppHostBuilder();
        var own = new ServiceContainer();
        Assert.Same(own, builder.SetServiceContainer(own).ServiceContainer);
        own.AddSingletonService<StorageServiceGeneric, IStorageService>();
        Assert.Throws<InvalidOperationException>(() => builder.SetServiceContainer(new ServiceContainer()));
        builder.EventAggregator.AddSubscriber(new object());
        Assert.Throws<InvalidOperationException>(() => builder.SetEventAggregator(new Modules.General.Ioc.EventAggregator()));
    }

    [Fact]
    public void A_queue_of_steps_stops_at_one_that_fails_and_can_go_on()
    {
        var queue = new ConfigurationQueue<string>();
        queue.Add(name => heard.Add($"1 {name}"));
        queue.Add(_ => Task.FromException(new InvalidOperationException()));
        queue.Add(name => heard.Add($"3 {name}"));
        Assert.True(queue.Process("a").IsFaulted);
        Assert.True(queue.Process("b").IsCompletedSuccessfully);
        Assert.Equal(["1 a", "3 b"], heard);
    }

    [Fact]
    public void What_is_disposed_of_together_goes_in_order_and_once()
    {
        var all = new CompositeDisposable { R3.Disposable.Create(() => heard.Add("a")), null!, R3.Disposable.Create(() => heard.Add("b")) };
        Assert.Equal(2, all.Count);
        all.Dispose();
        all.Dispose();
        Assert.Equal(["a", "b"], heard);
        Assert.Throws<ObjectDisposedException>(() => all.Count);
    }
}

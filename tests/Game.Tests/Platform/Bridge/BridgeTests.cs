using Brakkel.Engine;
using Modules.Platform;

namespace Brakkel.Tests;

public class BridgeTests : GameTest
{
    class ReachabilityOfTests;
    class PlainOfTests;

    [Fact]
    public void Classes_of_the_device_are_named_after_their_modules_or_as_these_want()
    {
        ZqAndroidJavaSingletone<ReachabilityOfTests>.RegisterClassName("ZqNetworkReachability");
        Assert.Equal("com.pandrel.ZqNetworkReachability.ZqNetworkReachability", ZqAndroidJavaSingletone<ReachabilityOfTests>.Instance.Name);
        Assert.Equal("com.pandrel.PlainOfTests.PlainOfTests", ZqAndroidJavaSingletone<PlainOfTests>.Instance.Name);
        ZqAndroidJavaSingletone<PlainOfTests>.RegisterClassName("TooLate");
        Assert.Equal("com.pandrel.PlainOfTests.PlainOfTests", ZqAndroidJavaSingletone<PlainOfTests>.Instance.Name);
    }

    [Fact]
    public void Calls_that_the_device_does_not_know_are_kept_in_mind_and_answer_nothing()
    {
        ZqAndroidJavaSingletone<PlainOfTests>.CallStatic("Forget", "me");
        Assert.Equal(("", false, 0), (Ask<string>(), Ask<bool>(), Ask<int>()));
        Assert.Contains("com.pandrel.PlainOfTests.PlainOfTests.Ask", DeviceClass.Unanswered);

        static T Ask<T>() => ZqAndroidJavaSingletone<PlainOfTests>.CallStatic<T>("Ask");
    }

    [Fact]
    public void The_device_calls_back_with_what_the_method_takes()
    {
        var heard = new List<bool>();
        var callback = ZqAndroidJavaCallback.ProxyCallback((Action<bool>)heard.Add);
        callback.OnCallback(true);
        Assert.Throws<ArgumentException>(() => callback.OnCallback("yes"));
        string[]? texts = null;
        ZqAndroidJavaCallback.ProxyCallback((Action<string[]>)(t => texts = t)).OnCallback(["one", "two"]);
        Assert.Equal(["one", "two"], texts!);

        Clock.Scale = 0;
        ZqAndroidJavaCallback.ProxyCallback((Action<bool>)heard.Add, time: 0.5f).OnCallback(false);
        GameLoop.Advance(0.4);
        Assert.Equal([true], heard);
        GameLoop.Advance(0.2);
        Assert.Equal([true, false], heard);
    }

    [Fact]
    public void Everybody_hears_at_once_that_the_game_disappears_and_in_the_next_frame_that_it_is_back()
    {
        var heard = new List<bool>();
        var threads = Enumerable.Range(0, 2).Select(_ => new Thread(() => ZqApplicationStateRegister.OnApplicationEnteredBackground += heard.Add)).ToList();
        threads.ForEach(t => t.Start());
        threads.ForEach(t => t.Join());
        Application.ReportBackground(true);
        Assert.Equal([true, true], heard);
        Application.ReportBackground(false);
        Assert.Equal(2, heard.Count);
        GameLoop.Frame();
        Assert.Equal([true, true, false, false], heard);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void Only_a_game_that_may_turn_gets_a_lock(bool toLandscape, bool isLocked)
    {
        ScreenRotation.ToLandscapeLeft = toLandscape;
        bool isDone = false;
        new AndroidAutoRotationLockService().InitializeService(Brakkel.Core.Services.Container, () => isDone = true, (_, _) => { });
        Assert.Equal((isLocked, true), (Scenery.Find(nameof(AndroidAutoRotationLock)) is not null, isDone));
        Assert.Equal(toLandscape, ScreenRotation.ToLandscapeLeft);
    }
}

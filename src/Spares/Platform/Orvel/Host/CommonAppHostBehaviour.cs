using Brakkel.Engine;

namespace Modules.Orvel;

public sealed class CommonAppHostBehaviour : Component
{
    CommonAppHost? appHost;

    internal void Setup(CommonAppHost host) => appHost = host;

    protected override void WhenUpdated() => appHost?.ProcessUpdate();

    protected override void WhenPaused(bool paused)
    {
        if (paused)
            appHost?.ProcessAppPause();
        else
            appHost?.ProcessAppResume();
    }

    // Either of these can come first. The second one has no effect.
    protected override void WhenQuitting() => appHost?.ProcessAppQuit();
    protected override void WhenDestroyed() => appHost?.ProcessAppQuit();
}

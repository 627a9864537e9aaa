using Brakkel.Engine;
using Modules.Injection;
using R3;

namespace Brakkel.Platform;

public sealed class ApplicationState : IApplicationState, IInitializable, IDisposable
{
    readonly Subject<bool> onApplicationPause = new();
    readonly Subject<Unit> onApplicationQuit = new();

    public Observable<bool> OnApplicationPause => onApplicationPause;
    public Observable<Unit> OnApplicationQuit => onApplicationQuit;
    public bool IsPaused { get; private set; }

    /// <summary>Whether the machine is connected to any network at all.</summary>
    public bool HasInternet => Internet.Access != InternetAccess.None;

    public void Initialize()
    {
        Application.PauseChanged += Pause;
        Application.Quitting += Quit;
    }

    void Pause(bool paused)
    {
        IsPaused = paused;
        onApplicationPause.OnNext(paused);
    }

    void Quit() => onApplicationQuit.OnNext(Unit.Default);

    public void Dispose()
    {
        Application.PauseChanged -= Pause;
        Application.Quitting -= Quit;
    }
}

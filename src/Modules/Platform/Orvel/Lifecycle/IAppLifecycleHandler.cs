namespace Modules.Orvel;

public interface IAppLifecycleHandler
{
    void OnAppLaunch();
    /// Also after the launch.
    void OnAppResume();
    /// Also before the end.
    void OnAppPause();
    void OnAppQuit();
}

namespace Modules.Orvel;

public interface IAppLifecycleHandler
{
    void OnAppLaunch();
    /// <summary>Called when the program resumes, and also right after its launch.</summary>
    void OnAppResume();
    /// <summary>Called when the program pauses, and also right before it quits.</summary>
    void OnAppPause();
    void OnAppQuit();
}

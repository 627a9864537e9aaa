using Brakkel.Engine;

namespace Modules.Platform;

/// Tells everybody when the game goes to the background and when it comes back.
public static class ZqApplicationStateRegister
{
    static readonly Lock eventSubscriberLock = new();
    static Action<bool>? onApplicationEnteredBackground;
    static bool isInitialized;

    /// True while it disappears, when there is still time to store something; false in the first frame after it is back.
    public static event Action<bool> OnApplicationEnteredBackground
    {
        add
        {
            lock (eventSubscriberLock)
            {
                if (!isInitialized)
                {
                    StaticState.Register(static () => (onApplicationEnteredBackground, isInitialized) = (null, false));
                    ZqActivity.OnChangeVisibleState += ApplicationChangedState;
                    isInitialized = true;
                }
                onApplicationEnteredBackground += value;
            }
        }
        remove
        {
            lock (eventSubscriberLock)
                onApplicationEnteredBackground -= value;
        }
    }

    static void ApplicationChangedState(bool isVisible) => onApplicationEnteredBackground?.Invoke(!isVisible);
}

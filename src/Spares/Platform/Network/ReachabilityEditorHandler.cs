using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Checks the network status once a second and reports changes to a <see cref="ReachabilityEditor"/>.</summary>
public sealed class ReachabilityEditorHandler
{
    /// <summary>The time between two checks, in seconds.</summary>
    const double NetworkReachabilityCheckFrequency = 1;

    InternetAccess applicationNetworkReachability;
    CancellationTokenSource? cancellationTokenSource;
    ReachabilityEditor? reachability;

    public InternetAccess ApplicationNetworkReachability
    {
        get => applicationNetworkReachability;
        set
        {
            if (value == applicationNetworkReachability)
                return;
            applicationNetworkReachability = value;
            reachability?.InternetReachabilityChanged(value);
        }
    }

    public void Initialize(ReachabilityEditor editor)
    {
        StopChecking();
        reachability = editor;
        applicationNetworkReachability = Internet.Access;
        cancellationTokenSource = new();
        _ = CheckNetworkReachability(cancellationTokenSource.Token, NetworkReachabilityCheckFrequency);
    }

    async Task CheckNetworkReachability(CancellationToken cancellationToken, double frequency)
    {
        while (!cancellationToken.IsCancellationRequested)
        {
            ApplicationNetworkReachability = Internet.Access;
            await Http.TaskExtensions.DelayWithoutException((int)(frequency * 1000), cancellationToken);
        }
    }

    public void StopChecking() => cancellationTokenSource?.Cancel();
}

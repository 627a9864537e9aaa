namespace Modules.AmplitudeAnalytics;

public interface IAmplitudeModule
{
    /// The highest first.
    int InitializationPriority => 0;

    /// There are no settings in a build that only counts installations.
    void Initialize(AmplitudeSettings? settings);
}

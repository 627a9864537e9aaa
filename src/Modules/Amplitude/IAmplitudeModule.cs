namespace Modules.AmplitudeAnalytics;

public interface IAmplitudeModule
{
    /// <summary>Modules with a higher priority are initialised first.</summary>
    int InitializationPriority => 0;

    /// <summary>`settings` is null in builds that only count installations.</summary>
    void Initialize(AmplitudeSettings? settings);
}

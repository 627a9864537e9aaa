namespace Modules.Adjust;

/// What the service's own library must offer.
public interface IAdjustSdk
{
    /// Null until the service has one.
    string? DeviceId { get; }
    /// The campaign that brought the player; null until the service knows.
    AdjustAttribution? Attribution { get; }

    void SetMeasurementConsent(bool isAllowed);
    void AddSessionParameter(string name, string? value);
    void Start(AdjustConfiguration configuration);
    void PauseSession();
    void ResumeSession();
    void Track(AdjustEvent adjustEvent);
    void Track(AdjustAdRevenue revenue);

    void StartVerification(AdjustConfiguration configuration);
    void VerifyPurchase(string productId, string transactionId, string payload, Action<AdjustVerification?> callback);
}

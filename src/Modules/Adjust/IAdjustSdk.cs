namespace Modules.Adjust;

/// <summary>The functions that the game needs from the Adjust library.</summary>
public interface IAdjustSdk
{
    /// <summary>Null until the service has assigned an id.</summary>
    string? DeviceId { get; }
    /// <summary>The campaign that brought the player to the game, or null until the service knows it.</summary>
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

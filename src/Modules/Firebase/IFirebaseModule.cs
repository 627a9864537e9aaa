namespace Modules.Firebase;

/// <summary>One of the Firebase products. Each is either implemented or replaced by a placeholder.</summary>
public interface IFirebaseModule
{
    /// <summary>Products with a higher priority start first. Those with the same priority start at the same time.</summary>
    int InitializationPriority => 0;

    /// <summary>Starts the product and completes when it can be used. The settings are null in builds that only count installations.</summary>
    Task Initialize(ZqFirebaseSettings? settings) => Task.CompletedTask;
}

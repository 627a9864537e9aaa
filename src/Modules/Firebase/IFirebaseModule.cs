namespace Modules.Firebase;

/// One of the service's products. Each is there as it is, or as a placeholder that does nothing.
public interface IFirebaseModule
{
    /// The highest first; equal ones start together.
    int InitializationPriority => 0;

    /// Ends when the product can be used. There are no settings in a build that only counts installations.
    Task Initialize(ZqFirebaseSettings? settings) => Task.CompletedTask;
}

namespace Modules.Firebase;

/// What the other products stand on.
public interface IFirebaseInitialization : IFirebaseModule;

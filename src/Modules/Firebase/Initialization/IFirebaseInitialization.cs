namespace Modules.Firebase;

/// <summary>Starts the Firebase library, on which all other products depend.</summary>
public interface IFirebaseInitialization : IFirebaseModule;

namespace Modules.Firebase;

public sealed class FirebaseInitializationDummy : IFirebaseInitialization;

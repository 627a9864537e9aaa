namespace Brakkel.Core;

/// <summary>An object for routines and sounds that belong to no other component.</summary>
public sealed class SharedBehaviour : SingletonComponent<SharedBehaviour>;

namespace Brakkel.Core;

/// Hosts what belongs to no component of its own.
public sealed class SharedBehaviour : SingletonComponent<SharedBehaviour>;

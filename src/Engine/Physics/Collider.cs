namespace Brakkel.Engine;

/// A shape that others can touch.
public abstract class Collider : Component;

/// What a component hears when bodies meet.
public readonly record struct Collision(Collider Other);

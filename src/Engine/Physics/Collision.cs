namespace Brakkel.Engine;

/// What a component hears when solid things meet.
public readonly record struct Collision(Collider Other);

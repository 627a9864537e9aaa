namespace Brakkel.Engine;

/// <summary>What a component is told when a solid collider of its object, or of the body on its object, hits another one.</summary>
public readonly record struct Collision(Collider Other);

namespace Brakkel.Engine;

/// Marks an object, with all below it, as something that nobody walks over: it is cut out of the ground.
public sealed class NotWalkable : Component;

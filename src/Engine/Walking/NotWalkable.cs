namespace Brakkel.Engine;

/// <summary>Marks an object and everything below it as an obstacle, which is cut out of the walkable ground.</summary>
public sealed class NotWalkable : Component;

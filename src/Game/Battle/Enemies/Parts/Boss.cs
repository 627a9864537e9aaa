using Brakkel.Engine;

namespace Brakkel.Battle.Enemies;

/// <summary>Marks the object as a boss.</summary>
public sealed class Boss : Component;

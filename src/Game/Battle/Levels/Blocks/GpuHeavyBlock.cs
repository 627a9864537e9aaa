using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// <summary>Marks decoration that is expensive to draw. It is hidden at low quality.</summary>
public sealed class GpuHeavyBlock : Component;

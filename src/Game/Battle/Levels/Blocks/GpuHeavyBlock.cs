using Brakkel.Engine;

namespace Brakkel.Battle.Levels;

/// Marks decoration that costs much to draw: it is left out at low quality.
public sealed class GpuHeavyBlock : Component;

namespace Brakkel.Engine;

/// <summary>The shapes that a <see cref="Part"/> can have.</summary>
public enum PartShape { Box, Ball, Lathe, Tube, Slab }

namespace Brakkel.Engine;

/// The five shapes everything is made of.
public enum PartShape { Box, Ball, Lathe, Tube, Slab }

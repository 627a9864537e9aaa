namespace Brakkel.Battle.Combat;

/// Whether a heal gives points, or a share of the full health.
public enum ApplyType { Additive, Multiply }

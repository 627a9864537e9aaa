namespace Brakkel.Battle.Combat;

/// <summary>Whether a heal restores a fixed amount or a share of the maximum health.</summary>
public enum ApplyType { Additive, Multiply }

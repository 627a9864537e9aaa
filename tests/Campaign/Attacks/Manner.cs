namespace Brakkel.Campaign;

/// <summary>What the squad does while it fights.</summary>
enum Manner
{
    Stands,
    /// <summary>Walks in a circle.</summary>
    Walks,
    /// <summary>Leans against the nearest wall.</summary>
    Leans,
}

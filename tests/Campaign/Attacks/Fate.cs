namespace Brakkel.Campaign;

/// <summary>What became of a blow or a shot.</summary>
enum Fate
{
    Hit,
    /// <summary>The shot ended in a wall or another obstacle.</summary>
    Wall,
    Floor,
    /// <summary>The shot flew past its target, or the blow struck the air.</summary>
    Missed,
    /// <summary>The attack animation began, but nothing came of it, although the attacker and its target were still alive.</summary>
    NeverCame,
}

namespace Brakkel.Battle.Combat;

/// The squad's mana, and the spells that it pays for.
public class SpellsControllerBase;

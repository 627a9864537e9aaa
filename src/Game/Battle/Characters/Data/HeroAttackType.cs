namespace Brakkel.Battle.Characters;

public enum HeroAttackType { None, Range, Melee }

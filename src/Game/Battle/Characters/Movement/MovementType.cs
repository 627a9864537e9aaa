namespace Brakkel.Battle.Characters;

public enum MovementType { None, NavAgent }

namespace Brakkel.Battle.Characters;

public enum CharacterStateType { None, Damaged, CriticallyDamaged, Healed, LevelUp, FreezeDamaged, LightningDamaged, FireDamaged }

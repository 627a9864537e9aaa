namespace Brakkel.Battle.Enemies;

public enum EnemyPriorityType { None, Low, Normal, High }

namespace Brakkel.Battle.Characters;

public enum NavMeshAgentAvoidancePriority { None, BigEnemies, Heroes, SmallEnemies }

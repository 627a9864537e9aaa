namespace Brakkel.Battle.Levels;

public enum AttackingObstaclesTypes { None, Spikes, MovingSpikes, FireHole, Loudspeakers, Drill }

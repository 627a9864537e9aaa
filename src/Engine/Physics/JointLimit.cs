namespace Brakkel.Engine;

/// How far a joint turns, in degrees. The other two travel with it for those who copy joints; the simulation stops softly by itself.
public record struct JointLimit(float Limit, float Bounciness = 0, float ContactDistance = 0);

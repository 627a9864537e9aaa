namespace Brakkel.Engine;

public readonly record struct CurveKey(float Time, float Value);

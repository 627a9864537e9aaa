namespace Brakkel.Engine;

public readonly record struct GradientKey(float Time, Color Color);

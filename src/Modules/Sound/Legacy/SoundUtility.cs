namespace Modules.Sound.Legacy;

public static class SoundUtility
{
    /// Twelve semitones double the speed.
    public static float TransformPitch(float pitchSemiTones) => MathF.Pow(2, pitchSemiTones / 12);
}

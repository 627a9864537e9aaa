namespace Modules.Sound.Legacy;

public static class SoundUtility
{
    /// <summary>Converts a pitch in semitones to a factor for the playback speed. Twelve semitones double the speed.</summary>
    public static float TransformPitch(float pitchSemiTones) => MathF.Pow(2, pitchSemiTones / 12);
}

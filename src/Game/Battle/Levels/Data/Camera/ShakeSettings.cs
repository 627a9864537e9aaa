namespace Brakkel.Battle.Levels;

public class ShakeSettings
{
    public bool enabled = true;
    public bool zoomOnly;
    public float shakeValue = 0.12f;
    public int shakeMoves = 5;
    public float shakeTime = 0.4f;
}

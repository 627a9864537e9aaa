namespace Brakkel.Engine;

static class KeyEases
{
    /// <summary>Returns which share of the change is done after a share of the time, from 0 to 1. Only Back goes above 1 on the way.</summary>
    public static float At(this KeyEase ease, float time)
    {
        float left = 1 - time;
        return ease switch
        {
            KeyEase.Linear => time,
            KeyEase.In => time * time * time,
            KeyEase.Out => 1 - left * left * left,
            KeyEase.Back => 1 - 2.7f * left * left * left + 1.7f * left * left,
            KeyEase.Hold => 0,
            _ => time * time * (3 - 2 * time),
        };
    }
}

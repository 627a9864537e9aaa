using Brakkel.Engine;

namespace Brakkel.Gallery;

/// Plays one clip of a figure over and over.
sealed class ClipLoop : Component
{
    public string Word = "idle";
    /// Seconds by which it runs ahead, so that neighbours do not move alike.
    public float Ahead;

    protected override void WhenUpdated()
    {
        var figure = this.GetComponent<FigureRenderer>()!;
        if (figure.Model?.Clip(Word) is not { } clip)
            return;
        figure.Pose.Rest();
        clip.Apply((float)Clock.Time + Ahead, figure.Pose);
        figure.Settle();
    }
}

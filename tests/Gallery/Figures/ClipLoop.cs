using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Plays one clip of a figure over and over.</summary>
sealed class ClipLoop : Component
{
    public string Word = "idle";
    /// <summary>The seconds by which the clip runs ahead, so that neighbouring figures don't move in unison.</summary>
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

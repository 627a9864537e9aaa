using Brakkel.Engine;

namespace Brakkel.Gallery;

/// <summary>Turns its image into a dark veil that shrinks like a clock's sector while the seconds run out, and then starts again.</summary>
sealed class Cooldown : Component
{
    public float Length = 5;
    Image veil = null!;
    Label left = null!;

    protected override void WhenStarted()
    {
        veil = this.GetComponent<Image>()!;
        veil.Sprite = veil.Sprite!.Silhouette;
        veil.Color = Color.Parse("#2A1A3E9E");
        (veil.Kind, veil.FillMethod, veil.FillsBackwards, veil.CatchesPointer) = (ImageKind.Filled, FillMethod.Round, true, false);
        left = new Page(Transform).Text("", 0, -6, 140, 140, "title");
    }

    protected override void WhenUpdated()
    {
        float rest = Length - (float)(Clock.RealTime % Length);
        veil.FillAmount = rest / Length;
        left.Text = $"{MathF.Ceiling(rest)}";
    }
}

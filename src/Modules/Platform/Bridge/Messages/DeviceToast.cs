using Brakkel.Engine;

namespace Modules.Platform;

/// <summary>Imitates a short native message of the device, which disappears by itself. A new one replaces the previous one.</summary>
public sealed class DeviceToast : Component
{
    const float FadeTime = 0.2f, Way = 60;

    [Bound] RectTransform Body = null!;
    [Bound] Label Text = null!;
    [Bound] float ShowTime;

    CanvasGroup group = null!;
    System.Numerics.Vector2 place;
    double since;

    /// <summary>Shows a message in the next frame.</summary>
    public static void Show(string text) => MainThread.Post(() =>
    {
        Scenery.Destroy(Scenery.Find(nameof(DeviceToast)));
        var canvas = DeviceCanvas.New(nameof(DeviceToast));
        Scenery.Instantiate(Screens.Find("device-toast")!, canvas.Transform).GetComponent<DeviceToast>()!.Begin(text);
    });

    void Begin(string text)
    {
        group = SceneObject.AddComponent<CanvasGroup>();
        group.BlocksPointer = false;
        (Text.Text, place, since) = (text, Body.AnchoredPosition, Clock.RealTime);
        Move();
    }

    protected override void WhenUpdated() => Move();

    void Move()
    {
        float time = (float)(Clock.RealTime - since);
        group.Alpha = Math.Clamp(Math.Min(time, ShowTime - time) / FadeTime, 0, 1);
        Body.AnchoredPosition = place with { Y = place.Y - Way * (1 - Ease.OutQuad.At(Math.Min(1, time / FadeTime))) };
        if (time >= ShowTime)
            Scenery.Destroy(Transform.Parent);
    }
}

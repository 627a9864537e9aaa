using Brakkel.Engine;

namespace Brakkel.UI;

public sealed class CanvasProvider(Canvas canvas) : ICanvasProvider
{
    public Canvas Canvas => canvas;

    public float GetAspectFactor() => (float)Application.ScreenSize.Width / Application.ScreenSize.Height;
}

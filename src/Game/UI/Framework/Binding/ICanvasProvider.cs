using Brakkel.Engine;

namespace Brakkel.UI;

public interface ICanvasProvider
{
    /// <summary>The canvas that contains the screens.</summary>
    Canvas Canvas { get; }
    /// <summary>Returns the width of the window divided by its height.</summary>
    float GetAspectFactor();
}

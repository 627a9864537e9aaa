using Brakkel.Engine;

namespace Brakkel.UI;

public interface ICanvasProvider
{
    /// The one on which the screens lie.
    Canvas Canvas { get; }
    /// The window's width for each unit of its height.
    float GetAspectFactor();
}

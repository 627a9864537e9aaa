using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A place for a card. The indexes start at 1.</summary>
public class CardContainerData
{
    public int Index;
    public SceneObject Container = null!;
}

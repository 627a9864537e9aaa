using Brakkel.Engine;

namespace Brakkel.UI;

/// A place for a card. They count from 1.
public class CardContainerData
{
    public int Index;
    public SceneObject Container = null!;
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// A kind of enemy, in the list of who waits in a level.
public class LocationInfoItem : UiView
{
    [Bound] Label itemName = null!;
    [Bound] Image itemIcon = null!;

    public void SetData(string itemName, Sprite? icon) => (this.itemName.Text, itemIcon.Sprite) = (itemName, icon);
}

using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>One kind of enemy in a <see cref="LocationInfoBox"/>.</summary>
public class LocationInfoItem : UiView
{
    [Bound] Label itemName = null!;
    [Bound] Image itemIcon = null!;

    public void SetData(string itemName, Sprite? icon) => (this.itemName.Text, itemIcon.Sprite) = (itemName, icon);
}

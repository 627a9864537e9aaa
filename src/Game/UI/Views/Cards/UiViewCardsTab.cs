using Brakkel.Engine;

namespace Brakkel.UI;

public class UiViewCardsTab : UiView
{
    [Bound] public Button button = null!;
    [Bound] public SceneObject activeBack = null!;
    [Bound(Optional = true)] public CardTabType tabType;
    public SceneObject? indicator;
    public Label? newCardsCount;

    public void SetActive(bool isActive) => activeBack.IsActive = isActive;

    public void SetIndicatorActive(int count)
    {
        if (!indicator.Exists())
            return;
        indicator.IsActive = count > 0;
        newCardsCount.Write($"{count}");
    }
}

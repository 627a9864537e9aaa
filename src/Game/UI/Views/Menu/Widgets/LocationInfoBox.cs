using Brakkel.Battle.Levels;
using Brakkel.Composition;
using Brakkel.Engine;
using R3;

namespace Brakkel.UI;

/// <summary>Lists the kinds of enemies in a level.</summary>
public class LocationInfoBox : Component
{
    [Bound] LocationInfoItem itemTemplate = null!;
    [Bound] LayoutGroup group = null!;
    [Bound] CanvasGroup canvasGroup = null!;
    readonly List<LocationInfoItem> items = [];

    public void Show(Location location)
    {
        foreach (var item in items)
            item.SceneObject.IsActive = false;
        for (int i = 0; i < location.EnemyTypes.Count; i++)
        {
            if (i == items.Count)
                items.Add(Scenery.Instantiate(itemTemplate, Transform));
            items[i].SceneObject.IsActive = true;
            var type = DataHub.Instance.EnemyTypes.EnemyTypes[location.EnemyTypes[i].enemyType];
            items[i].SetData(type.name, type.icon);
        }
    }

    /// <summary>Lists the enemies of another level. The box is invisible for a frame, until its new rows are laid out.</summary>
    public void OnLocationSelected(Location location)
    {
        Show(location);
        (canvasGroup.Alpha, group.IsOn) = (0, false);
        Streams.NextFrame().Subscribe(_ => (canvasGroup.Alpha, group.IsOn) = (1, true)).AddTo(this);
    }
}

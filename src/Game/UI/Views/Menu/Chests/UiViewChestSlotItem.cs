using Brakkel.Engine;

namespace Brakkel.UI;

/// A place for a chest won in battle.
public class UiViewChestSlotItem : UiView
{
    [Bound] public Button ButtonOpen = null!;
    [Bound] public Image LockIcon = null!, CollectIcon = null!, ProgressIcon = null!, PreLockIcon = null!;
    /// The chest as it arrives.
    [Bound] public SceneObject PreLockContainer = null!;
    [Bound] public List<UiView> States = [];
    [Bound] public Transform DebugChestNameRoot = null!;
    [Bound] public SceneObject OpenNowContainer = null!;
    [Bound] public Label OpenNowPrice = null!, DebugChestNameObject = null!;

    /// Of the chest in it; empty while there is none.
    public Guid Guid { get; set; }
}

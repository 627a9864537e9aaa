using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>A slot for a chest that was won in battle.</summary>
public class UiViewChestSlotItem : UiView
{
    [Bound] public Button ButtonOpen = null!;
    [Bound] public Image LockIcon = null!, CollectIcon = null!, ProgressIcon = null!, PreLockIcon = null!;
    /// <summary>Visible while a new chest arrives.</summary>
    [Bound] public SceneObject PreLockContainer = null!;
    [Bound] public List<UiView> States = [];
    [Bound] public Transform DebugChestNameRoot = null!;
    [Bound] public SceneObject OpenNowContainer = null!;
    [Bound] public Label OpenNowPrice = null!, DebugChestNameObject = null!;

    /// <summary>The id of the chest in this slot; empty while there is none.</summary>
    public Guid Guid { get; set; }
}

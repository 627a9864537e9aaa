using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.UI;

/// <summary>Shows the id of a chest, for testers.</summary>
static class DebugChestName
{
    public static void Show(Transform root, Label label, string chestId)
    {
        root.SceneObject.IsActive = chestId.Length > 0 && ServicesHub.Instance.UaService.Currency.IsChestNamesVisible;
        label.Text = chestId;
    }
}

using System.Numerics;
using Brakkel.Composition;
using Brakkel.Engine;
using Modules.DevMenu;

namespace Brakkel.Tools.DevMenu;

/// <summary>A display that testers can place over the running game. It lies beneath the menu.</summary>
sealed class Overlay(string templatePath, Vector2 fromUpperLeft)
{
    SceneObject? shown;

    public void Show(bool isShown)
    {
        if (shown.Exists() == isShown)
            return;
        if (shown.Exists())
        {
            Scenery.Destroy(shown);
            shown = null;
            return;
        }
        var template = WidgetsConfigStorage.LoadTemplate(templatePath)!;
        var canvas = DevContent.Instance.Transform.Parent;
        shown = ServicesHub.Instance.CurrentSceneDiContainer is { } container ? container.Instantiate(template, canvas) : Scenery.Instantiate(template, canvas);
        var rect = (RectTransform)shown.Transform;
        rect.SetAsFirstSibling();
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new(0, 1);
        rect.AnchoredPosition = fromUpperLeft * new Vector2(1, -1);
    }
}

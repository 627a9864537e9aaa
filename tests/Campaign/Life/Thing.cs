using System.Numerics;
using Brakkel.Engine;
using Brakkel.Tests;
using Brakkel.UI;

namespace Brakkel.Campaign;

/// <summary>Something on the screen that looks as if it could be pressed.</summary>
sealed record Thing(Component At, string Name)
{
    static readonly List<SceneObject> under = [];

    public Vector2 Place => Finger.CentreOf(At);

    /// <summary>Finds everything that can be used, including things that are covered by others.</summary>
    public static List<Thing> FindAll()
    {
        List<Thing> found = [.. Scenery.FindComponents<Control>().Where(static c => c is Button or Toggle or TextField && c.CanBeUsed).Select(static c => new Thing(c, NameOf(c)))];
        found.AddRange(Scenery.FindComponents<UiViewDialog>().Select(static d => new Thing(d, $"{d.GetType().Name}.")));
        return found;
    }

    /// <summary>Names a control after the view around it and its own object, such as "UiViewRevive.Close".</summary>
    static string NameOf(Component control)
    {
        for (var at = control.Transform; at is not null; at = at.Parent)
            if (at.GetComponent<UiView>() is { } view)
                return $"{view.GetType().Name}.{control.SceneObject.Name}";
        return $"{control.Transform.Root.SceneObject.Name}.{control.SceneObject.Name}";
    }

    /// <summary>Whether a tap on the middle of the thing would press it and nothing else.</summary>
    public bool CanBeReached()
    {
        var (width, height) = Application.ScreenSize;
        if (Place is not { X: >= 0, Y: >= 0 } place || place.X >= width || place.Y >= height)
            return false;
        under.Clear();
        Pointing.FindAt(place, under);
        for (var at = under.FirstOrDefault()?.Transform; at is not null; at = at.Parent)
            if (at.SceneObject == At.SceneObject)
                return true;
            else if (at.GetComponent<IPointerClicked>() is not null)
                return false;
        return false;
    }
}

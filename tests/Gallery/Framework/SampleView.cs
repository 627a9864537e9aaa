using Brakkel.Engine;
using Brakkel.UI;

namespace Brakkel.Gallery;

/// <summary>A screen of the game as a picture that can be shown, hidden and pressed.</summary>
abstract class SampleView : UiViewCanvasGroup
{
    public static TView Template<TView>(string screen) where TView : SampleView, new() => Recipe.FromRect(screen, made =>
    {
        ((RectTransform)made.Transform).Fill();
        var picture = Screens.Example(screen);
        picture.Transform.SetParent(made.Transform, keepsWorldPlace: false);
        var view = made.AddComponent<TView>();
        view.CanvasGroup = made.AddComponent<CanvasGroup>();
        view.Body = (RectTransform)(Below(picture.Transform, "Body") ?? made.Transform);
    }).AsTemplate().GetComponent<TView>()!;

    /// <summary>Makes a button of the element that fills this field in the screen's file.</summary>
    public Button Button(string name)
    {
        var found = Below(Transform, name) ?? throw new ArgumentException($"{SceneObject.Name} has no '{name}'.");
        foreach (var image in found.GetComponentsInChildren<Image>(includeInactive: true))
            image.CatchesPointer = true;
        return found.SceneObject.GetOrAddComponent<Button>();
    }

    static Transform? Below(Transform at, string name)
    {
        if (at.SceneObject.Name == name)
            return at;
        foreach (var child in at.Children)
            if (Below(child, name) is { } found)
                return found;
        return null;
    }
}

sealed class SampleMap : SampleView;
sealed class SampleSettings : SampleView;
sealed class SampleQuests : SampleView;
sealed class SampleBanner : SampleView;

sealed class SampleRate : SampleView
{
    public sealed class Factory : ViewFactory<SampleRate>;
}

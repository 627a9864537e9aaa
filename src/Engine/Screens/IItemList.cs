namespace Brakkel.Engine;

/// A component that fills a list of a screen. It gets the list's place and the template of its items before it is created.
public interface IItemList
{
    void TakeItems(Transform place, SceneObject template);
}

namespace Brakkel.Engine;

/// The look-ups of a component's object, without naming the object.
/// They are extensions so that a component may have members of these names itself.
public static class ComponentLookups
{
    public static T? GetComponent<T>(this Component at) where T : class => at.SceneObject.GetComponent<T>();
    public static T? GetComponentInParent<T>(this Component at, bool includeInactive = false) where T : class => at.SceneObject.GetComponentInParent<T>(includeInactive);
    public static T? GetComponentInChildren<T>(this Component at, bool includeInactive = false) where T : class => at.SceneObject.GetComponentInChildren<T>(includeInactive);
    public static List<T> GetComponentsInChildren<T>(this Component at, bool includeInactive = false) where T : class => at.SceneObject.GetComponentsInChildren<T>(includeInactive);

    public static T GetOrAddComponent<T>(this SceneObject at) where T : Component, new() => at.GetComponent<T>() ?? at.AddComponent<T>();
}

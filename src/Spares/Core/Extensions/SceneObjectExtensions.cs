using Brakkel.Engine;

namespace Helpers;

public static class SceneObjectExtensions
{
    /// <summary>Returns all objects below this one, each followed by the objects below it.</summary>
    public static List<SceneObject> GetAllChildren(this SceneObject? rootSceneObject)
    {
        var found = new List<SceneObject>();
        GetChildRecursively(rootSceneObject, found);
        return found;
    }

    public static void GetChildRecursively(SceneObject? rootSceneObject, List<SceneObject> resultList)
    {
        if (!rootSceneObject.Exists())
            return;
        foreach (var child in rootSceneObject.Transform.Children)
        {
            resultList.Add(child.SceneObject);
            GetChildRecursively(child.SceneObject, resultList);
        }
    }
}

using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// Makes the player a new one: the next start finds nothing of him.
public static class DataHelper
{
    public static void PlayerPrefsDeleteAll() => Preferences.DeleteAll();

    /// Folders stay, and what lies in them.
    public static void DeleteGameDataInPersistentDataPath()
    {
        foreach (string file in Directory.GetFiles(Folders.Data))
            if (!SoleGame.IsLock(file))
                File.Delete(file);
    }

    public static void DeleteAll()
    {
        PlayerPrefsDeleteAll();
        DeleteGameDataInPersistentDataPath();
    }
}

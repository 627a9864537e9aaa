using Brakkel.Engine;

namespace Brakkel.Tools.DevMenu;

/// <summary>Deletes all data of the player, so that the next start begins with a new player.</summary>
public static class DataHelper
{
    public static void PlayerPrefsDeleteAll() => Preferences.DeleteAll();

    /// <summary>Deletes the files in the data folder, except the lock of the running game. Subfolders and their contents are kept.</summary>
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

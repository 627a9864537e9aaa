using System.Text;
using Brakkel.Engine;
using Newtonsoft.Json;

namespace Modules.Orvel.Storage;

/// A file of texts by name among the program's data. It is read for each call, and written at once.
sealed class SharedTexts(string name)
{
    readonly Lock gate = new();

    string FilePath => Path.Combine(Folders.Data, name + ".json");

    public string Get(string key)
    {
        lock (gate)
            try
            {
                return Read().GetValueOrDefault(key, "");
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Exception(error);
                return "";
            }
    }

    /// False where the change could not be written.
    public bool Change(Action<Dictionary<string, string>> change)
    {
        lock (gate)
            try
            {
                var texts = Read();
                change(texts);
                SafeFile.Write(FilePath, JsonConvert.SerializeObject(texts));
                return true;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                Log.Exception(error);
                return false;
            }
    }

    /// What the former file says where the present one is damaged.
    Dictionary<string, string> Read()
    {
        foreach (string file in (string[])[FilePath, SafeFile.Backup(FilePath)])
            try
            {
                if (File.Exists(file))
                    return JsonConvert.DeserializeObject<Dictionary<string, string>>(Encoding.UTF8.GetString(SafeFile.Read(file))) ?? throw new JsonException("It is empty.");
            }
            catch (JsonException error)
            {
                SafeFile.SetAside(file, error.Message);
            }
        return [];
    }
}

namespace Brakkel.Engine;

/// The texts of each language, by their keys.
static class Languages
{
    public const string First = "English";
    const string List = "Info";

    public static Dictionary<string, Dictionary<string, string>> Read() => ContentFiles.Names("Languages").Where(static name => name != List)
        .ToDictionary(static name => name, static name => ContentFiles.Read<Dictionary<string, string>>($"Languages/{name}"));

    /// Each must have what the first one has.
    public static void Check()
    {
        var languages = Read();
        foreach (var (language, texts) in languages)
            foreach (string key in languages[First].Keys.Except(texts.Keys))
                ContentReport.Mistake($"Languages/{language}.json", "", $"There is no text '{key}'.");
    }
}

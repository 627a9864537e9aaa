namespace Brakkel.Engine;

/// Fills clips in the background: from the cache, or by rendering their text, which happens once.
static class SoundMaker
{
    /// Leaves the other half of the machine to the game.
    static readonly int threads = Math.Max(1, Environment.ProcessorCount / 2);

    static readonly Lock gate = new();
    static readonly List<SoundClip> waiting = [];
    static Texts? texts;
    static int working;

    /// In the order of asking, but music last: it takes longest.
    public static void Ask(SoundClip clip)
    {
        lock (gate)
        {
            int place = clip.IsMusic ? -1 : waiting.FindIndex(static c => c.IsMusic);
            waiting.Insert(place < 0 ? waiting.Count : place, clip);
            texts ??= new();
            if (working == threads)
                return;
            working++;
        }
        new Thread(Work) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Sounds" }.Start();
    }

    static void Work()
    {
        while (Next() is var (clip, texts))
            try
            {
                clip.Fill(Make(clip, texts));
            }
            catch (Exception error)
            {
                MainThread.Post(() => Log.Exception(error, clip));
            }
    }

    static (SoundClip, Texts)? Next()
    {
        lock (gate)
        {
            if (waiting is [var next, ..])
            {
                waiting.RemoveAt(0);
                return (next, texts!);
            }
            // The texts are read again if there is ever more to make.
            if (--working == 0)
                texts = null;
            return null;
        }
    }

    static void Report(string file, string member, string text) => MainThread.Post(() => ContentReport.Mistake(file, member, text));

    static SoundTake[] Make(SoundClip clip, Texts texts)
    {
        string key = clip.IsMusic ? SoundCache.Key([texts.Key, .. Score.Texts(clip.Name).Select(ContentFiles.ReadText)]) : texts.Key;
        if (SoundCache.Read(clip.Name, key) is { } kept)
            return kept;
        var recipes = texts.Recipes;
        var studio = new SoundStudio(recipes);
        var made = clip.IsMusic
            ? [SoundTake.From(Band.Play(new Score(clip.Name, recipes, Report), studio, threads))]
            : Enumerable.Range(0, SoundStudio.Variants).Select(i => SoundTake.From(studio.Effect(recipes.Effects[clip.Name], i))).ToArray();
        SoundCache.Write(clip.Name, key, made);
        return made;
    }

    /// Read by the first thread that needs them, for all.
    sealed class Texts
    {
        readonly Lazy<SoundRecipes> recipes = new(static () => new(Report));
        readonly Lazy<string> key = new(static () => SoundCache.Key(SoundRecipes.Files.Select(ContentFiles.ReadText)));

        public SoundRecipes Recipes => recipes.Value;
        public string Key => key.Value;
    }
}

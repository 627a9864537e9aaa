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
                // It is over as soon as it begins; nobody may wait for it for ever.
                clip.Fill([]);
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

    static SoundTake[] Make(SoundClip clip, Texts texts) => clip.IsMusic
        ? Kept(clip.Name, SoundCache.Key([texts.Key, .. Score.Texts(clip.Name).Select(ContentFiles.ReadText)]), () =>
            [SoundTake.From(Band.Play(new Score(clip.Name, texts.Recipes, Report), new SoundStudio(texts.Recipes), threads))])
        : MakeEffect(clip.Name, texts.Key, () => texts.Recipes);

    /// All variants of an effect.
    public static SoundTake[] MakeEffect(string name, string key, Func<SoundRecipes> recipes) => Kept(name, key, () =>
    {
        var studio = new SoundStudio(recipes());
        return [.. Enumerable.Range(0, SoundStudio.Variants).Select(i => SoundTake.From(studio.Effect(recipes().Effects[name], i)))];
    });

    static SoundTake[] Kept(string name, string key, Func<SoundTake[]> make)
    {
        if (SoundCache.Read(name, key) is { } kept)
            return kept;
        var made = make();
        SoundCache.Write(name, key, made);
        return made;
    }

    /// Read by the first thread that needs them, for all.
    sealed class Texts
    {
        readonly Lazy<SoundRecipes> recipes = new(static () => new(Report));
        readonly Lazy<string> key = new(static () => SoundRecipes.Key);

        public SoundRecipes Recipes => recipes.Value;
        public string Key => key.Value;
    }
}

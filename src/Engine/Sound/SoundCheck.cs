namespace Brakkel.Engine;

/// <summary>Renders all effects and checks by measurement whether they follow this project's rules for sounds.</summary>
static class SoundCheck
{
    /// <summary>The greatest difference in loudness allowed between the sounds of a category, in dB.</summary>
    const double Widest = 3.05;
    const double MostAlike = 0.93;

    sealed record Measured(SoundRecipe Recipe, int Variant, SoundMeasures Sound);

    public static void Run(SoundRecipes recipes, MistakeReport report)
    {
        string key = SoundRecipes.Key;
        var all = recipes.Effects.Values.Where(static recipe => recipe.Layers.Count > 0).AsParallel().AsOrdered()
            .SelectMany(recipe => SoundMaker.MakeEffect(recipe.Name, key, () => recipes).Select((take, i) => (Recipe: recipe, Variant: i, Take: take)))
            .Where(static made => made.Take.Length > 0)
            .Select(static made => new Measured(made.Recipe, made.Variant, new(made.Take.ToSamples()))).ToList();
        foreach (var (recipe, variant, sound) in all)
        {
            Rule(sound.Peak < -1, $"is too near to clipping ({sound.Peak:0.0} dB)");
            Rule(sound.Edge < -40, $"clicks at an end ({sound.Edge:0} dB)");
            Rule(sound.Offset < 0.002, "is off centre");
            Rule(recipe.Category.Name != "hit" || variant > 0 || sound.Attack < 10, $"is slow to strike ({sound.Attack:0} ms)");

            void Rule(bool isKept, string fault)
            {
                if (!isKept)
                    report(SoundRecipes.Folder, recipe.Name, fault);
            }
        }
        foreach (var group in all.GroupBy(static measured => measured.Recipe.Category))
        {
            var (loudest, softest, wide) = new[] { Spread(group, static sound => sound.Loudness), Spread(group, static sound => sound.Phon) }.MaxBy(static spread => spread.Wide);
            if (wide > Widest)
                report(SoundRecipes.Folder, $"[{group.Key.Name}]", $"{loudest} is {wide:0.0} dB louder than {softest}; 3 are allowed");
        }
        var plain = all.FindAll(static measured => measured.Variant == 0);
        for (int i = 0; i < plain.Count; i++)
            for (int j = 0; j < i; j++)
                if (plain[i].Sound.Likeness(plain[j].Sound) is var likeness and > MostAlike)
                    report(SoundRecipes.Folder, plain[i].Recipe.Name, $"sounds like {plain[j].Recipe.Name} ({likeness:0.00})");
    }

    static (string Loudest, string Softest, double Wide) Spread(IEnumerable<Measured> group, Func<SoundMeasures, double> value)
    {
        var (loudest, softest) = (group.MaxBy(measured => value(measured.Sound))!, group.MinBy(measured => value(measured.Sound))!);
        return (loudest.Recipe.Name, softest.Recipe.Name, value(loudest.Sound) - value(softest.Sound));
    }
}

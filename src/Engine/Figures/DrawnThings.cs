namespace Brakkel.Engine;

/// The rule from a template's resource path to what draws it: `Heroes_Skins_FrostFox` is the figure "frost-fox",
/// `Blocks/Harbour/Blocks_Spikes` the block "Spikes" of the theme "harbour" with the figure "spikes-harbour" moving on it.
public static class DrawnThings
{
    /// By the beginning of the template's name: how the figure's name begins, and the effect's that goes along.
    static readonly (string Template, string Figure, string Effect)[] kinds =
    [
        ("Heroes_Skins_", "", ""),
        ("Enemies_Skins_", "", ""),
        ("Weapon_", "weapon-", ""),
        ("Bullets_", "bullet-", "Trail_"),
        ("SquadBuffs_", "buff-", ""),
        ("Zones_", "zone-", "Zone_"),
    ];

    /// Names that do not follow the rule.
    static readonly Dictionary<string, DrawnThing> others = new(StringComparer.OrdinalIgnoreCase)
    {
        ["Heroes_Skins_GnomeBomber"] = new("bomber-gnome"),
        ["Enemies_Skins_OgreBoss"] = new("ogre"),
        ["SquadBuffs_RainBolt"] = new("buff-rain-bolt", Effect: "Trail_Bolt"),
        ["Loots_Potion"] = new("paint-pot"),
        ["Loots_Potion_Bonus"] = new("paint-pot:gold"),
        ["Loots_Cup"] = new("cup"),
        ["Loots_Coin"] = new("coin"),
    };

    const string Blocks = "Blocks_", Effects = "VFX_";

    /// Null if nothing is drawn for this path.
    public static DrawnThing? Find(string path)
    {
        string[] steps = path.Split('/');
        string name = steps[^1];
        if (others.TryGetValue(name, out var other))
            return other;
        if (name.StartsWith(Blocks, StringComparison.OrdinalIgnoreCase))
            return steps.Length < 2 ? null : FindBlock(steps[^2].ToLowerInvariant(), name[Blocks.Length..]);
        if (name.StartsWith(Effects, StringComparison.OrdinalIgnoreCase))
            return Effect(name[Effects.Length..]) is { Length: > 0 } effect ? new(Effect: effect) : null;
        foreach (var (template, figure, effect) in kinds)
            if (name.StartsWith(template, StringComparison.OrdinalIgnoreCase))
            {
                string id = name[template.Length..], drawn = Figure(figure + Hyphened(id));
                return drawn.Length == 0 ? null : new(drawn, Effect: effect.Length == 0 ? "" : Effect(effect + id));
            }
        return null;
    }

    /// Builds every figure, block and theme, and reports each mistake to <see cref="ContentReport"/>.
    public static void Check()
    {
        FigureCheck.Run();
        RoomCheck.Run();
    }

    static DrawnThing? FindBlock(string theme, string block)
    {
        if (RoomTheme.Load(theme)?.Blocks.ContainsKey(block) != true)
            return null;
        string moving = block switch
        {
            "Exit" => FigureModel.Load("gate")!.Variants.Contains(theme) ? $"gate:{theme}" : "gate",
            "ExitBoss" => "gate:boss",
            _ => Figure($"{Hyphened(block)}-{theme}"),
        };
        return new(moving, block, theme);
    }

    static string Figure(string name) => ContentFiles.Find("Figures/" + name, ".json") is null ? "" : name;
    static string Effect(string name) => ContentFiles.Find("Effects/" + name, ".json") is null ? "" : name;

    /// "IceNeedle" is "ice-needle".
    static string Hyphened(string id) => string.Concat(id.Select((c, i) => (char.IsUpper(c) && i > 0 ? "-" : "") + char.ToLowerInvariant(c)));
}

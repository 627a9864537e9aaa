namespace Brakkel.Gallery;

/// <summary>The figure that the gallery shows with an effect, and where on it the effect plays.</summary>
sealed record EffectPose(string Figure = "", float Height = 0, string Clip = "idle", float Ahead = 0, float Side = 0, float Turn = 163, float Speed = 0)
{
    /// <summary>The poses by the beginning of the effect's name. The longest match counts.</summary>
    static readonly Dictionary<string, EffectPose> poses = new()
    {
        [""] = new(),
        ["Angry"] = new("grunt"),
        ["Blast"] = new("fatman", 0.8f, Ahead: 0.7f),
        ["Bow"] = new("archer", 0.8f, "attack", 0.5f),
        ["Buff"] = new("warrior"),
        ["Burn"] = new("huffstool"),
        ["Cast"] = new("archer"),
        ["Chest"] = new("chest", Clip: "open-chest"),
        ["Damage"] = new("grunt", 1.2f),
        ["Danger"] = new("tnt-barrel"),
        ["Dash_Arrow"] = new("bull", Clip: "windup", Turn: 105),
        ["Dash_Trail"] = new("bull", Clip: "dash", Turn: 90, Speed: 3),
        ["Dash_Windup"] = new("bull", Clip: "windup"),
        ["Double"] = new("archer", Clip: "attack"),
        ["Drum"] = new("shaman", Clip: "attack"),
        ["Duel"] = new("grunt"),
        ["Enemy"] = new("grunt"),
        ["Freeze"] = new("slinger"),
        ["Fuse"] = new("tnt-barrel", 1.35f),
        ["Gate"] = new("gate", Turn: 180),
        ["Heal"] = new("archer"),
        ["Hero"] = new("archer"),
        ["Hit"] = new("grunt", 0.7f),
        ["Hit_Star"] = new("brute", 0.8f),
        ["Ice"] = new("grunt"),
        ["Lightning"] = new("grunt"),
        ["Overkill"] = new("grunt", 0.7f),
        ["Paint"] = new("paint-pot"),
        ["Pickup"] = new("archer"),
        ["Shield_Bubble"] = new("grunt"),
        ["Shield_Hero"] = new("archer"),
        ["Snowstorm"] = new("ice-wizard"),
        ["Squad_Heal"] = new("archer"),
        ["Staff"] = new("ice-wizard", 1.2f, "attack", Side: -0.5f),
        ["Stunned"] = new("witch", 1.9f, "stunned"),
        ["Summon_Book"] = new("caller", 1, "summon", 0.5f),
        ["Swing"] = new("warrior", Clip: "attack"),
        ["Throw"] = new("robber", 1.1f, "attack", Side: -0.7f),
        ["Trail"] = new(Height: 0.8f, Turn: 100, Speed: 9),
        ["Zone_Shield"] = new("archer"),
        ["Zone_Sprout"] = new("archer"),
    };

    public static EffectPose Of(string effect) => poses[poses.Keys.Where(effect.StartsWith).MaxBy(k => k.Length)!];
}

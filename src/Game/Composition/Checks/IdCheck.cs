using System.Collections;
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// Looks through everything that assets and tables hold, for ids and paths that lead nowhere. Fields say by <see cref="NamesAttribute"/> what they name.
sealed partial class IdCheck
{
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<Named, Func<string, bool>> isThere;
    string asset = "";

    IdCheck()
    {
        var hub = DataHub.Instance;
        HashSet<string> effects = [.. hub.Vfx.Ids], enemies = [.. hub.Enemies.Ids], enemyTypes = [.. hub.EnemyTypes.AllIds], weapons = [.. hub.Weapons.WeaponsKeys],
            products = [.. CSVReadUtility.Lines(TableFiles.Read("StoreProducts") ?? "", 1).Select(static row => row[0])],
            texts = Texts();
        isThere = new()
        {
            [Named.Enemy] = enemies.Contains,
            [Named.EnemyType] = enemyTypes.Contains,
            [Named.Hero] = hub.Squads.IsSquad,
            [Named.Spell] = id => hub.Spell.GetSpellById(id) is not null,
            [Named.Card] = id => hub.Squads.IsSquad(id) || hub.Spell.GetSpellById(id) is not null,
            [Named.Chest] = hub.Chests.IsChestExists,
            [Named.Weapon] = weapons.Contains,
            [Named.Effect] = id => id == "None" || effects.Contains(id),
            [Named.RoomMap] = static path => Assets.Load<string>(path) is not null,
            [Named.Text] = texts.Contains,
            [Named.StoreProduct] = products.Contains,
        };
    }

    /// The keys of all texts.
    public static HashSet<string> Texts() => [.. JsonSerializer.Deserialize<Dictionary<string, string>>(Assets.Load<string>("Languages/English")!)!.Keys];

    public static void Run()
    {
        var check = new IdCheck();
        foreach (string path in ContentFiles.Below("Data"))
            ContentReport.Look(path + ".json", () => check.Visit(Assets.Load<DataAsset>(path)));
        foreach (var (from, path) in Templates())
            if (Assets.Load<SceneObject>(path) is null)
                ContentReport.Mistake(from.Name, path, "There is no such template.");
    }

    static IEnumerable<(DataAsset From, string Path)> Templates()
    {
        var hub = DataHub.Instance;
        return hub.Vfx.Ids.Select(id => ((DataAsset)hub.Vfx, hub.Vfx.GetPath(id)))
            .Concat(hub.Bullets.BulletTypes.Select(id => ((DataAsset)hub.Bullets, hub.Bullets.GetPath(id))))
            .Concat(hub.Weapons.WeaponsKeys.Select(id => ((DataAsset)hub.Weapons, hub.Weapons.GetWeaponPathById(id))))
            .Concat(hub.Messages.MessageTypes.Select(id => ((DataAsset)hub.Messages, hub.Messages.GetMessagePath(id))))!;
    }

    void Visit(object? value)
    {
        // What can be disposed of is not content, but a running game's.
        if (value is null or string or IDisposable || value.GetType() is { IsPrimitive: true } or { IsEnum: true } || !seen.Add(value))
            return;
        string around = asset;
        asset = value is DataAsset { Name: var name } ? name : asset;
        if (value is IDictionary map)
            Visit(map.Values);
        else if (value is IEnumerable list)
            foreach (object? item in list)
                Visit(item);
        else if (value.GetType().Namespace is { } space && space.StartsWith("Brakkel.", StringComparison.Ordinal) && space != typeof(Log).Namespace)
        {
            if (value is RewardData reward)
                Check(reward);
            foreach (var (member, field) in FieldBinder.FieldsOf(value.GetType()))
                if (What(member, field) is { } what)
                    foreach (string id in Ids(field.GetValue(value)))
                        Expect(isThere[what](id), member, id);
                else
                    Visit(field.GetValue(value));
        }
        asset = around;
    }

    /// Effects are known by the names of their fields.
    static Named? What(string member, FieldInfo field) =>
        field.GetCustomAttribute<NamesAttribute>()?.What ?? (field.FieldType == typeof(string) && EffectField().IsMatch(member) ? Named.Effect : null);

    static IEnumerable<string> Ids(object? value) => (value is string one ? [one] : value as IEnumerable<string> ?? []).Where(static id => id.Length > 0);

    /// What a reward's subtype names depends on its type.
    void Check(RewardData reward) => Expect(reward.Type switch
    {
        RewardType.Hero => isThere[Named.Hero](reward.Subtype),
        RewardType.Spell => isThere[Named.Spell](reward.Subtype),
        RewardType.Chest => isThere[Named.Chest](reward.Subtype),
        RewardType.Currency => Enum.TryParse<Meta.ECurrencyType>(reward.Subtype, out _),
        RewardType.CardPackRarity => Enum.TryParse<Meta.CardRarity>(reward.Subtype, out _),
        _ => true,
    }, $"{reward.Type}", reward.Subtype);

    void Expect(bool isThere, string member, string id)
    {
        if (!isThere)
            ContentReport.Mistake(asset, member, $"There is no '{id}'.");
    }

    /// Texts in such fields are ids of effects.
    [GeneratedRegex("vfx|effect$", RegexOptions.IgnoreCase)]
    private static partial Regex EffectField();
}

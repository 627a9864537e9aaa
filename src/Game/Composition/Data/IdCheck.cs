using System.Collections;
using System.Text.RegularExpressions;
using Brakkel.Battle.Characters;
using Brakkel.Battle.Levels;
using Brakkel.Engine;

namespace Brakkel.Composition;

/// Looks through everything that assets and tables hold, for ids and paths that lead nowhere.
sealed partial class IdCheck
{
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
    readonly HashSet<string> effects = [.. DataHub.Instance.Vfx.Ids], enemies = [.. DataHub.Instance.Enemies.Ids];
    string asset = "";

    public static void Run()
    {
        var check = new IdCheck();
        foreach (string path in ContentFiles.Below("Data"))
            check.Visit(Assets.Load<DataAsset>(path));
        foreach (string template in Templates())
            if (Assets.Load<SceneObject>(template) is null)
                ContentReport.Unwritten(template);
    }

    static IEnumerable<string> Templates()
    {
        var hub = DataHub.Instance;
        return hub.Vfx.Ids.Select(hub.Vfx.GetPath)
            .Concat(hub.Bullets.BulletTypes.Select(hub.Bullets.GetPath))
            .Concat(hub.Weapons.WeaponsKeys.Select(hub.Weapons.GetWeaponPathById))
            .Concat(hub.Messages.MessageTypes.Select(hub.Messages.GetMessagePath));
    }

    void Visit(object? value)
    {
        if (value is null or string || value.GetType() is { IsPrimitive: true } or { IsEnum: true } || !seen.Add(value))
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
            Check(value);
            foreach (var (member, field) in FieldBinder.FieldsOf(value.GetType()))
                if (field.GetValue(value) is not string text)
                    Visit(field.GetValue(value));
                else if (EffectField().IsMatch(member) && text is not ("" or "None"))
                    Expect(effects.Contains(text), member, text);
        }
        asset = around;
    }

    void Check(object value)
    {
        var hub = DataHub.Instance;
        switch (value)
        {
            case MobSpawn mob: Expect(enemies.Contains(mob.mobId), nameof(mob.mobId), mob.mobId); break;
            case LocationLevel room: Expect(Assets.Load<string>(room.map) is not null, nameof(room.map), room.map); break;
            case HeroInfo hero: Expect(hub.Weapons.WeaponsKeys.Contains(hero.DefaultWeaponId), "defaultWeapon", hero.DefaultWeaponId); break;
            case RewardData { Type: RewardType.Hero } card: Expect(hub.Squads.IsSquad(card.Subtype), "Hero", card.Subtype); break;
            case RewardData { Type: RewardType.Chest } chest: Expect(hub.Chests.IsChestExists(chest.Subtype), "Chest", chest.Subtype); break;
            case RewardData { Type: RewardType.Spell } spell: Expect(hub.Spell.GetSpellById(spell.Subtype) is not null, "Spell", spell.Subtype); break;
            case RewardData { Type: RewardType.Currency } money: Expect(Enum.TryParse<Meta.ECurrencyType>(money.Subtype, out _), "Currency", money.Subtype); break;
            case RewardData { Type: RewardType.CardPackRarity } pack: Expect(Enum.TryParse<Meta.CardRarity>(pack.Subtype, out _), "CardPackRarity", pack.Subtype); break;
        }
    }

    void Expect(bool isThere, string member, string id)
    {
        if (!isThere)
            ContentReport.Mistake(asset, member, $"There is no '{id}'.");
    }

    /// Texts in such fields are ids of effects.
    [GeneratedRegex("vfx|effect$", RegexOptions.IgnoreCase)]
    private static partial Regex EffectField();
}

using Brakkel.Battle.Levels;
using Brakkel.Commerce;
using Brakkel.Engine;
using Brakkel.Sound;
using Modules.Injection;

namespace Brakkel.Composition;

/// The game's side of its content: the classes that files may name, the modules' too, and what must be there.
/// The program calls <see cref="Register"/> before it loads anything.
public static class GameContent
{
    static readonly Action[] reading = [static () => StoreItem.ReadAll()];
    public static readonly Action[] Fitting = [CheckHub, CheckSettings, CharacterCheck.Run, ChapterCheck.Run, SoundKeyCheck.Run, LevelCheck.Run, TemplatePathCheck.Run];

    /// What texts in fields of these names stand for; other fields say it themselves.
    static readonly (string, FieldRuleAttribute)[] rulesByField =
    [
        ("(?i:vfx|effect$)", new NamesAttribute(Named.Effect)), ("^projectileType$", new NamesAttribute(Named.Bullet)),
        ("[sS]ound(Key\\w*|Names?)?$", new NamesAttribute(Named.Sound)), ("[sS]oundSetName$", new NamesAttribute(Named.SoundSet)),
    ];

    public static void Register()
    {
        DataClasses.Register(typeof(Installer).Assembly);
        DataClasses.Register(typeof(GameContent).Assembly);
        ContentCheck.Reading.AddRange(reading.Except(ContentCheck.Reading));
        ContentCheck.Fitting.AddRange(Fitting.Except(ContentCheck.Fitting));
        FieldRules.ByName.AddRange(rulesByField.Except(FieldRules.ByName));
    }

    /// Most of the code takes these assets without asking whether they are there.
    static void CheckHub()
    {
        foreach (var asset in DataHub.Properties)
            if (asset.GetValue(DataHub.Instance) is null)
                ContentReport.Mistake("DataHub", asset.Name, $"There is no such {asset.PropertyType.Name}.");
    }

    /// The settings of modules lie at the top, under the names of their classes.
    static void CheckSettings()
    {
        foreach (var type in DataClasses.All(typeof(DataAsset)))
            Assets.Load(type.Name, type);
    }
}

using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests.Composition;

/// A mistake in content is named with the place where it stands.
public sealed class BrokenContentTests : GameTest
{
    readonly string root = Directory.CreateTempSubdirectory("content").FullName, sound = ContentFiles.Root;

    static readonly (string File, string Right, string Wrong, string Told)[] mistakes =
    [
        ("Data/Enemies/Infos/Data_Enemies_Infos_Grunt.json", "\"MeleeAttackSkill\"", "\"BitingSkill\"", "attackSkill: There is no "),
        ("Data/LevelsData/Chapter1/MossGate.json", "\"enemyType\": \"Grunt\"", "\"enemyType\": \"Gremlin\"", "MossGate: enemyType: There is no 'Gremlin'"),
        ("Data/LevelsData/Chapter1/BullMeadow.json", "\"levelsCount\": ", "\"recommendedGroupPower\": 7, \"levelsCount\": ", "here, not 7"),
        ("Languages/English.json", "\"ArcherBuff_card\"", "\"BowBuff_card\"", "There is no text 'ArcherBuff_card'"),
        ("Tables/EnemiesBalance.csv", "\nGrunt,", "\nGrunt,x", "Tables/EnemiesBalance.csv: near row 'Grunt', column 'Hp'"),
        ("Data/Enemies/Data_Enemies.json", "\"Huffstool\":", "\"Gremlin\":", "there is no figure 'gremlin'"),
    ];

    [Fact]
    public void EveryMistakeIsFound()
    {
        foreach (string folder in Directory.GetDirectories(sound, "*", SearchOption.AllDirectories))
            Directory.CreateDirectory(folder.Replace(sound, root));
        foreach (string one in Directory.GetFiles(sound, "*", SearchOption.AllDirectories))
            File.CreateSymbolicLink(one.Replace(sound, root), one);
        foreach (var (file, right, wrong, _) in mistakes)
        {
            string text = ContentFiles.ReadText(file);
            int at = text.IndexOf(right, StringComparison.Ordinal);
            File.Delete(Path.Combine(root, file));
            File.WriteAllText(Path.Combine(root, file), text[..at] + wrong + text[(at + right.Length)..]);
        }
        ContentFiles.Use(root);
        GameContent.Register();

        var found = ContentReport.Collect([.. ContentCheck.Checks.Take(2), .. GameContent.Checks]).Mistakes;
        Assert.All(mistakes, m => Assert.Contains(found, f => f.Contains(m.Told, StringComparison.Ordinal)));
    }

    public override void Dispose()
    {
        base.Dispose();
        ContentFiles.Use(sound);
        Directory.Delete(root, recursive: true);
    }
}

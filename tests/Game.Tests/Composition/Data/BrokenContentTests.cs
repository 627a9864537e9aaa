using Brakkel.Composition;
using Brakkel.Engine;

namespace Brakkel.Tests.Composition;

/// A mistake in content is named with the place where it stands.
public sealed class BrokenContentTests : GameTest
{
    readonly string root = Directory.CreateTempSubdirectory("content").FullName, sound = ContentFiles.Root;

    [Theory]
    [InlineData("Data/Enemies/Infos/Data_Enemies_Infos_Grunt.json", "\"MeleeAttackSkill\"", "\"BitingSkill\"", "attackSkill: There is no ")]
    [InlineData("Data/LevelsData/Chapter1/MossGate.json", "\"enemyType\": \"Grunt\"", "\"enemyType\": \"Gremlin\"", "MossGate: enemyType: There is no 'Gremlin'")]
    [InlineData("Data/LevelsData/Chapter1/MossGate.json", "\"levelsCount\": ", "\"recommendedGroupPower\": 7, \"levelsCount\": ", "recommendedGroupPower: The game has 42 here, not 7")]
    [InlineData("Languages/English.json", "\"ArcherBuff_card\"", "\"BowBuff_card\"", "There is no text 'ArcherBuff_card'")]
    [InlineData("Tables/EnemiesBalance.csv", "\nGrunt,45,", "\nGrunt,many,", "Tables/EnemiesBalance.csv: near row 'Grunt', column 'Hp'")]
    [InlineData("Data/Enemies/Data_Enemies.json", "\"Huffstool\":", "\"Gremlin\":", "gremlin")]
    public void EveryMistakeIsFound(string file, string right, string wrong, string told)
    {
        foreach (string folder in Directory.GetDirectories(sound, "*", SearchOption.AllDirectories))
            Directory.CreateDirectory(folder.Replace(sound, root));
        foreach (string one in Directory.GetFiles(sound, "*", SearchOption.AllDirectories))
            File.CreateSymbolicLink(one.Replace(sound, root), one);
        string text = ContentFiles.ReadText(file);
        int at = text.IndexOf(right, StringComparison.Ordinal);
        File.Delete(Path.Combine(root, file));
        File.WriteAllText(Path.Combine(root, file), text[..at] + wrong + text[(at + right.Length)..]);
        ContentFiles.Use(root);
        GameContent.Register();

        Assert.Contains(ContentReport.Collect([.. ContentCheck.Checks.Take(2), .. GameContent.Checks]).Mistakes, m => m.Contains(told, StringComparison.Ordinal));
    }

    public override void Dispose()
    {
        base.Dispose();
        ContentFiles.Use(sound);
        Directory.Delete(root, recursive: true);
    }
}

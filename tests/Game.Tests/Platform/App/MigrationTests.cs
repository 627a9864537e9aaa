using Brakkel.Platform;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Brakkel.Tests;

public class MigrationTests
{
    class Record
    {
        public int SaveVersion;
        public int Gold;
        public string? Name;
    }

    class Unversioned;

    /// <summary>The first step of two: coins were renamed to gold, and then each one was worth ten.</summary>
    class Renaming : IMigrationStep<Record>
    {
        public void Migrate(JObject input) => input["Coins"]!.Rename("Gold");
    }

    class Enriching : IMigrationStep<Record>
    {
        public void Migrate(JObject input) => input["Gold"] = input.Value<int>("Gold") * 10;
    }

    static JsonSerializerSettings With(Type type, params IMigrationStep[] steps)
    {
        var settings = new JsonSerializerSettings();
        _ = new DataMigration(steps, type, settings);
        return settings;
    }

    [Theory]
    [InlineData("{'Coins':3}", 30)]
    [InlineData("{'SaveVersion':0,'Coins':3}", 30)]
    [InlineData("{'SaveVersion':1,'Gold':3}", 30)]
    [InlineData("{'SaveVersion':2,'Gold':3}", 3)]
    [InlineData("{'SaveVersion':5,'Gold':3}", 3)]
    public void Only_the_missing_steps_run(string stored, int gold)
    {
        var settings = With(typeof(Record), new Renaming(), new Enriching());
        var record = JsonConvert.DeserializeObject<Record>(stored, settings)!;
        Assert.Equal(gold, record.Gold);
        Assert.Equal($$"""{"SaveVersion":2,"Gold":{{gold}}}""", JsonConvert.SerializeObject(record, settings));
    }

    [Fact]
    public void Without_steps_nothing_changes_and_without_a_version_nothing_is_written()
    {
        Assert.Empty(With(typeof(Record)).Converters);
        Assert.Throws<InvalidOperationException>(() => JsonConvert.SerializeObject(new Unversioned(), With(typeof(Unversioned), new Renaming())));
    }
}

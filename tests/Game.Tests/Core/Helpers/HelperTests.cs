using System.Numerics;
using Brakkel.Core;
using Brakkel.Engine;
using Modules.General;
using Modules.General.HelperClasses;
using Modules.General.Utilities;

namespace Brakkel.Tests;

public class HelperTests : GameTest
{
    [Fact]
    public void Curves_end_at_their_end()
    {
        Assert.Equal([1, 2, 3, 4], Bezier.GetLinearCurve(Vector3.Zero, new(4, 0, 0), 4).Select(static p => p.X));
        var bulging = Bezier.GetQuadraticCurve(Vector3.Zero, new(4, 0, 0), 1f, 2);
        Assert.Equal([new(2, -1, 0), new(4, 0, 0)], bulging);
        Assert.All(Bezier.GetQuadraticCurve(Vector3.One, Vector3.One, 1f, 2), static p => Assert.Equal(Vector3.One, p));
    }

    [Theory]
    [InlineData("a,,b", "a||b")]
    [InlineData("a,", "a,")]
    [InlineData("x\",\"y", "x,y")]
    [InlineData(",a", "|a")]
    [InlineData("", "")]
    public void Rows_of_tables(string line, string fields) => Assert.Equal(fields, string.Join('|', CSVReader.SplitCsvLine(line)));

    [Fact]
    public void Json_passes_through_a_table_and_comments_do_not()
    {
        const string json = """{"a": [1, 2], "b": "c"}""";
        Assert.Equal([json], CSVReader.SplitCsvLine(CSVReader.GetJsonStringWithCsvFormat(json)));
        var grid = CSVReader.SplitCsvGrid("a,b\n[@comment] x,y,z\nc");
        Assert.Equal((3, 3, "c", null), (grid.GetLength(0), grid.GetLength(1), grid[0, 1], grid[1, 1]));
    }

    [Fact]
    public void Digests()
    {
        Assert.Equal("a9993e364706816aba3e25717850c26c9cd0d89d", HashUtilities.Sha1Hash("abc"));
        Assert.Equal(HashUtilities.Sha1Hash("abc"), HashUtilities.Sha1Hash("a", "bc"));
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", HashUtilities.Md5Hash("abc"));
        Assert.Equal("97yD9DBThCSxMpjmqm+xQ+9NWaFJRhdZl0edvC0aPNg=", HashUtilities.SHA256HMAC("The quick brown fox jumps over the lazy dog", "key"));
    }

    [Fact]
    public void Waiting_callbacks_are_called_once()
    {
        var cache = new CallbackCache<int>();
        int sum = 0;
        Action<int> add = n => sum += n;
        cache.AddCallback("key", add);
        cache.AddCallback("key", add);
        Assert.True(cache.Call("key", 3));
        Assert.False(cache.Call("key", 3));
        Assert.Equal(3, sum);
    }

    [Fact]
    public void Registered_components_are_found_by_their_bases_while_they_live()
    {
        var beast = new SceneObject("Beast").AddComponent<Beast>();
        var wolf = new SceneObject("Wolf").AddComponent<Wolf>();
        Assert.Equal([beast, wolf], RegisteredComponentController.GetAllOfType<Beast>());
        Assert.Equal(0, RegisteredComponentController.InstanceCountOfType<RegisteredComponent>());
        Scenery.DestroyNow(beast);
        Assert.Equal([wolf], RegisteredComponentController.GetAllOfType(typeof(Beast)));
    }

    class Beast : RegisteredComponent;

    sealed class Wolf : Beast;

    [Theory]
    [InlineData("1.2", "1.10", -1)]
    [InlineData("1.2", "1.2.0", -1)]
    [InlineData("1.01", "1.1", -1)]
    [InlineData("2.10.3", "2.10.3", 0)]
    public void Versions_compare_by_part(string a, string b, int order)
    {
        ExtendedVersion first = new(a), second = new(b);
        Assert.Equal((order, -order), (first.CompareTo(second), second.CompareTo(first)));
        Assert.Equal((order == 0, order < 0, order <= 0), (first == second, first < second, first <= second));
    }

    [Theory]
    [InlineData("1..2", "Can't parse version !")]
    [InlineData("-1.2", "Negative version numbers like -1 are not allowed! (Parameter 'subversion')")]
    [InlineData(" ", "Empty version string is not allowed!")]
    public void Bad_versions_are_refused(string text, string message) =>
        Assert.Equal(message, Assert.ThrowsAny<ArgumentException>(() => new ExtendedVersion(text)).Message);

    [Fact]
    public void Needed_test_data_is_listed_in_order()
    {
        var storage = new RequiredAbDataStorage();
        Fill(storage, """{"requiredAbDataClasses": ["NoSuchClass", "RequiredAbDataStorage"]}""");
        Assert.Equal([null, typeof(RequiredAbDataStorage)], storage.GetAllTestDataTypes());
    }

    [Fact]
    public void Designers_fill_maps()
    {
        var shelf = new Shelf();
        Fill(shelf, """{"prices": {"a": 1, "b": 2, "a": 3}}""");
        Assert.Equal((2, 3, 9), (shelf.prices.Count, shelf.prices["a"], shelf.prices["c", 9]));
    }

    static void Fill(object target, string json)
    {
        DataClasses.Register(typeof(RequiredAbDataStorage).Assembly);
        new FieldBinder("test").Fill(target, System.Text.Json.JsonDocument.Parse(json).RootElement);
    }

    sealed class Shelf
    {
        public PriceList prices = [];
    }

    sealed class PriceList : SerializableDictionary<string, int>;
}

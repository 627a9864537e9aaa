using Brakkel.Core;
using Brakkel.Engine;

namespace Brakkel.Tests;

public class CollectionExtensionTests : GameTest
{
    [Fact]
    public void Shuffle_swaps_from_the_end()
    {
        char[] letters = ['a', 'b', 'c'];
        letters.Shuffle(static (from, _) => from);
        Assert.Equal("bca", new string(letters));
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(99, 5)]
    public void Random_objects_come_from_different_places(int wanted, int got)
    {
        var picked = Enumerable.Range(0, 5).RandomObjects(wanted);
        Assert.Equal(got, picked.Distinct().Count());
        Assert.Equal(got, picked.Count);
        Assert.Empty(Array.Empty<int>().RandomObjects(wanted));
    }

    [Fact]
    public void An_empty_list_gives_the_default_and_draws_nothing()
    {
        Assert.Equal(0, new List<int>().RandomObject(static (_, _) => throw new InvalidOperationException()));
        Assert.Null(new List<string>().First());
        Assert.Null(((List<string>?)null).Last());
        Assert.Equal(0, new HashSet<int> { 4 }.ItemAtIndexLinear(1));
    }

    [Theory]
    [InlineData(99, "123x")]
    [InlineData(-5, "x123")]
    [InlineData(1, "1x23")]
    public void Insert_exclusive_keeps_to_the_list(int index, string expected)
    {
        List<char> list = [.. "123"];
        Assert.True(list.InsertExclusive(index, 'x'));
        Assert.False(list.AddExclusive('x'));
        Assert.Equal(expected, string.Concat(list));
    }

    [Fact]
    public void Arrays_change_only_where_they_must()
    {
        int[] five = [1, 2, 3, 4, 5];
        Assert.Same(five, five.EnsureLength(3, ensureAtLeast: true));
        Assert.Equal([0, 0, 0], five.EnsureLength(3, ensureAtLeast: false));
        Assert.Same(five, five.RemoveAt(5));
        Assert.Equal([1, 2, 4, 5], five.RemoveAt(2));
        Assert.Equal([1, 2, 2, 4], new[] { 1, 2, 2, 3 }.Diff([3, 4]));
        Assert.Equal([0, 2, 4], new List<int> { 9 }.InitWith(static i => i * 2, 3));
    }

    [Fact]
    public void Destroyed_objects_are_in_no_array_and_compare_with_anything()
    {
        SceneObject x = new("x"), y = new("y"), gone = new("gone");
        Scenery.Destroy(gone);
        Assert.False(new[] { x, gone }.ArrayContains(gone));
        Assert.True(new[] { gone, x }.ArrayEqual([y, x]));
        Assert.False(new[] { x }.ArrayEqual([y]));
    }
}

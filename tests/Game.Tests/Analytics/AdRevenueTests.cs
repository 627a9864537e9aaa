using Brakkel.Engine;
using Modules.Analytics;

namespace Brakkel.Tests;

public class AdRevenueTests : GameTest
{
    readonly List<string> reached = [];

    public AdRevenueTests() => CountriesGroupsSettings.Instance.CountriesGroups = new()
    {
        ["near"] = new() { CountryCode = ["DE"], RevenueValue = [2, 0.5f, 1] },
        ["far"] = new() { CountryCode = ["NZ", "AU"], RevenueValue = [10] },
    };

    void Earn(string revenues, string country)
    {
        var tracker = new AdRevenueTracker(new());
        foreach (string revenue in revenues.Split(' '))
            tracker.AddRevenue(float.Parse(revenue), country, (group, mark) => reached.Add($"{group} {mark}"));
        GameLoop.Frame();
        GameLoop.Frame();
    }

    [Theory]
    [InlineData("0.3 0.3 0.5", "de", "near 0.5, near 1")]
    [InlineData("0.4 -1 0 2", "DE", "near 2")]
    [InlineData("0.1", "DE", "")]
    [InlineData("9", "XX", "")]
    [InlineData("9", "", "")]
    public void Each_mark_of_the_player_s_countries_is_told_when_the_sum_reaches_it(string revenues, string country, string told)
    {
        Earn(revenues, country);
        Assert.Equal(told, string.Join(", ", reached));
    }

    [Fact]
    public void The_sum_and_the_first_country_outlast_the_run()
    {
        Earn("0.6", "DE");
        Earn("0.1 0.4", "NZ");
        Assert.Equal(["near 0.5", "near 1"], reached);
    }
}

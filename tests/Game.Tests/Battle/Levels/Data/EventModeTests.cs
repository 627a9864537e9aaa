using Brakkel.Battle.Levels;
using Brakkel.Tests.Composition;

namespace Brakkel.Tests.Battle.Levels;

public class EventModeTests : GameTest
{
    readonly EventModeData events = Written.As<EventModeData>("""
        { "eventsByChapters": { "0": [{ "faction": "Hollow" }, { "faction": "Mossback", "OneTime": true }, { "faction": "Hollow" }] } }
        """);

    [Theory]
    [InlineData(2, false, "", 0)]
    [InlineData(0, false, "", 1)]
    [InlineData(0, true, "", 2)] // what is played once is passed over
    [InlineData(2, true, "Hollow", 3)] // none is left
    public void TheNextEventIsOneThatMayBePlayed(int current, bool allDone, string not, int expected) =>
        Assert.Equal(expected, events.GetNextEventIndexInChapter(0, current, allDone, not));

    [Fact]
    public void AnIndexBeyondTheQueueIsNamed()
    {
        Assert.Null(events.GetEventInfo(0, 4));
        Assert.Null(events.GetEventInfo(1, 0));
        Assert.Equal(["Event index is out of bounds 4 / 3", "No events for chapter 1"], Logged);
    }
}

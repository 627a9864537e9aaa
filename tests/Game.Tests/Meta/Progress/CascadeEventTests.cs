using Brakkel.Engine;
using Brakkel.Meta;
using R3;

namespace Brakkel.Tests.Meta;

public sealed class CascadeEventTests() : StoredGameTest(Noon)
{
    static readonly DateTime Noon = new(2026, 5, 4, 12, 0, 0, DateTimeKind.Local);

    [Fact]
    public void None_ever_runs_though_its_calendar_stands()
    {
        var cascade = Get<CascadeEventDataService>();
        var told = new List<string>();
        cascade.OnEventStarted.Subscribe(_ => told.Add($"start {cascade.DataVo!.CurrentEventIndex}"));
        Assert.Null(cascade.DataVo);
        cascade.CheckOnStartUp();
        cascade.Reset();
        cascade.CheckOnStartUp();
        Win(0, 9);
        Assert.Equal(["start 0"], told);
        Assert.Equal((3, 5), (cascade.GetTimeToEventEnd().Days, cascade.GetTimeToNextEventStart().Days));

        for (int i = 1; i < Get<CascadeEventsData>().Events.Count; i++)
            cascade.StartNextEvent();
        cascade.EventEnd();
        cascade.SetNextEventStartDebugTimer(2);
        GameLoop.Advance(3);
        Assert.Equal(("start 0", true), (told[^1], cascade.DataVo!.Active));
        Assert.Equal((false, null, null), (cascade.HasActiveEvent(), cascade.GetCurrentEventInfo(), cascade.GetCurrentQuestInfo()));
    }
}

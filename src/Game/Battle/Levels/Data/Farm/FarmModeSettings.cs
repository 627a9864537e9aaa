using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// <summary>The settings of the farm, as read from their table.</summary>
public class FarmModeSettings
{
    /// <summary>The price that is used when the table's price can't be read.</summary>
    const int Unaffordable = 999;

    [TableValue("Free tickets count"), AtLeast(0)] public int FreeTicketsCount;
    [TableValue("Max rewarded video"), AtLeast(0)] public int MaxRewardedVideo;
    [TableValue("Tickets pack HC cost"), AtLeast(0)] public int TicketsPackHCCost = Unaffordable;
    [TableValue("Max tickets"), AtLeast(0)] public int MaxTickets;
    [TableValue("Pack tickets count"), AtLeast(0)] public int BuyTicketsCount;
    [TableValue("Easy mode daily limit"), AtLeast(0)] public int EasyModeDailyLimit;
    [TableValue("Easy mode tickets cost"), AtLeast(0)] public int EasyModeTicketsCost = Unaffordable;
    [TableValue("Easy mode auto tickets cost"), AtLeast(0)] public int EasyModeAutoTicketsCost;
    [TableValue("Medium mode daily limit"), AtLeast(0)] public int MediumModeDailyLimit;
    [TableValue("Medium mode tickets cost"), AtLeast(0)] public int MediumModeTicketsCost = Unaffordable;
    [TableValue("Medium mode auto tickets cost"), AtLeast(0)] public int MediumModeAutoTicketsCost;
    [TableValue("Hard mode daily limit"), AtLeast(0)] public int HardModeDailyLimit;
    [TableValue("Hard mode tickets cost"), AtLeast(0)] public int HardModeTicketsCost = Unaffordable;
    [TableValue("Hard mode auto tickets cost"), AtLeast(0)] public int HardModeAutoTicketsCost;
    [TableValue("Epic mode daily limit"), AtLeast(0)] public int EpicModeDailyLimit;
    [TableValue("Epic mode tickets cost"), AtLeast(0)] public int EpicModeTicketsCost = Unaffordable;
    [TableValue("Epic mode auto tickets cost"), AtLeast(0)] public int EpicModeAutoTicketsCost;

    public FarmModeSettings(string text) => new SheetColumn(CommonContentSettings.Parse(text), "Value").Fill(this);
}

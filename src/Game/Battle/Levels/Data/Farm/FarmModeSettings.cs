using Brakkel.Composition;

namespace Brakkel.Battle.Levels;

/// The settings of the farm, as their table has them.
public class FarmModeSettings
{
    public int FreeTicketsCount, MaxRewardedVideo, TicketsPackHCCost, MaxTickets, BuyTicketsCount;
    public int EasyModeDailyLimit, EasyModeTicketsCost, EasyModeAutoTicketsCost;
    public int MediumModeDailyLimit, MediumModeTicketsCost, MediumModeAutoTicketsCost;
    public int HardModeDailyLimit, HardModeTicketsCost, HardModeAutoTicketsCost;
    public int EpicModeDailyLimit, EpicModeTicketsCost, EpicModeAutoTicketsCost;

    public FarmModeSettings(string text)
    {
        var rows = CommonContentSettings.Parse(text);
        FreeTicketsCount = Read("Free tickets count");
        MaxRewardedVideo = Read("Max rewarded video");
        TicketsPackHCCost = Read("Tickets pack HC cost");
        MaxTickets = Read("Max tickets");
        BuyTicketsCount = Read("Pack tickets count");
        (EasyModeDailyLimit, EasyModeTicketsCost, EasyModeAutoTicketsCost) = ReadMode("Easy");
        (MediumModeDailyLimit, MediumModeTicketsCost, MediumModeAutoTicketsCost) = ReadMode("Medium");
        (HardModeDailyLimit, HardModeTicketsCost, HardModeAutoTicketsCost) = ReadMode("Hard");
        (EpicModeDailyLimit, EpicModeTicketsCost, EpicModeAutoTicketsCost) = ReadMode("Epic");

        int Read(string key) => rows[key].GetInt("Value");

        (int, int, int) ReadMode(string name) =>
            (Read(name + " mode daily limit"), Read(name + " mode tickets cost"), Read(name + " mode auto tickets cost"));
    }
}

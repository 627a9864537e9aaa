namespace Brakkel.Meta;

public enum ECurrencyType { Soft = 1, Hard, FarmTickets, EventTickets, EventCups, BattlePassMedals }

namespace Brakkel.Battle.Levels;

/// <summary>The kinds of rooms. Maps store them as numbers, so their order must not change.</summary>
public enum RoomSize
{
    None, S, M, L, Warlock, Troll, Necromancer, Bull, TrollMission, WarlockMission, BullMission, NecroMission,
    BullNecroMission, BullTrollMission, BullWarlockMission, NecroTrollMission, NecroWarlockMission,
    TrollWarlockMission, HugeMob, SmallMob, DogsDPSCheck, ArchersWithWall, StumpsWithArchersDPSCheck,
    StumpsAndArchersMission, DogsMissionOnHugeMap, SmallTrollsAndStumpsMission,
    Location1_Room1, Location1_Room2, Location1_Room3,
    Location2_Room1, Location2_Room2, Location2_Room3,
    Location3_Room1, Location3_Room2, Location3_Room3, Location3_Room4,
    Location4_Room1, Location4_Room2, Location4_Room3, Location4_Room4,
    Location5_Room1, Location5_Room2, Location5_Room3, Location5_Room4, Location5_Room5,
    Location6_Room1, Location6_Room2, Location6_Room3, Location6_Room4, Location6_Room5,
    TestLevel,
    TutorialLocation_Room1, TutorialLocation_Room2, TutorialLocation_Room3, TutorialLocation_Room4,
    Location7_Room1, Location7_Room2, Location7_Room3, Location7_Room4, Location7_Room5,
    Location8_Room1, Location8_Room2, Location8_Room3, Location8_Room4, Location8_Room5,
    Location9_Room1, Location9_Room2, Location9_Room3, Location9_Room4, Location9_Room5,
    Location10_Room1, Location10_Room2, Location10_Room3, Location10_Room4, Location10_Room5,
    Location11_Room1, Location11_Room2, Location11_Room3, Location11_Room4, Location11_Room5,
    Location12_Room1, Location12_Room2, Location12_Room3, Location12_Room4, Location12_Room5,
    Location13_Room1, Location13_Room2, Location13_Room3, Location13_Room4, Location13_Room5,
    Location14_Room1, Location14_Room2, Location14_Room3, Location14_Room4, Location14_Room5,
}

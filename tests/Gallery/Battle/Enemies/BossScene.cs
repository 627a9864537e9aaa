namespace Brakkel.Gallery;

/// <summary>A boss in its own room, and a squad that is strong enough for it.</summary>
abstract class BossScene(string title, string map, int strength) : RoomOfALevel(title, map, strength, "Archer", "Warrior", "Viking")
{
    public override float BestMoment => 8;
}

sealed class OgreScene() : BossScene("Grumbletum", "Heap", 5);
sealed class SnufferScene() : BossScene("Old Snuffer", "SnufferYard", 7);
sealed class GlowhoardScene() : BossScene("King Glowhoard", "CrownHall", 9);
sealed class BoilerScene() : BossScene("Old Boiler", "BumperYard", 10);

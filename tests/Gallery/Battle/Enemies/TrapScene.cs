namespace Brakkel.Gallery;

abstract class TrapScene(string title, string map) : RoomOfALevel(title, map, 1, "Hammer", "Warrior")
{
    public override float BestMoment => 4;
}

sealed class SpikesScene() : TrapScene("spikes", "SpikeWalk");
sealed class VentsScene() : TrapScene("vents", "SteamAlley");
sealed class PressesScene() : TrapScene("presses", "Ratchet");

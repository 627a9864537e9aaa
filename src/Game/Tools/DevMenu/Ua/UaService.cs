namespace Brakkel.Tools.DevMenu;

/// The tools of testers and trailer makers; they live as long as the program.
public class UaService : IUaService
{
    readonly UaCheats cheats = new();
    readonly UaLevelSelection levelSelection = new();
    readonly UaCurrency currency = new();
    readonly UaQuests quests = new();
    readonly UaGameplay gameplay = new();
    readonly UaDebug debug = new();
    readonly UaData data = new();
    readonly UaCamera camera = new();

    public IUaCheats Cheats => cheats;
    public IUaDebug UaDebug => debug;
    public IUaGameplay Gameplay => gameplay;
    public IUaData Data => data;
    public IUaQuests Quests => quests;
    public IUaCurrency Currency => currency;
    public IUaCamera Camera => camera;
    public IUaLevelSelection LevelSelection => levelSelection;
}

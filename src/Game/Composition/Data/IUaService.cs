using Brakkel.Tools.DevMenu;

namespace Brakkel.Composition;

/// What testers and trailer makers may switch and do, as the game sees it: switches to read, streams to follow.
/// Without the developer menu everything keeps its start value and no stream ever speaks.
public interface IUaService
{
    IUaCheats Cheats { get; }
    IUaDebug UaDebug { get; }
    IUaGameplay Gameplay { get; }
    IUaData Data { get; }
    IUaQuests Quests { get; }
    IUaCurrency Currency { get; }
    IUaCamera Camera { get; }
    IUaLevelSelection LevelSelection { get; }
}

using R3;

namespace Brakkel.Tools.DevMenu;

public interface IUaData
{
    Observable<Unit> OnReset { get; }
    Observable<Unit> OnCompleteQuests { get; }
    Observable<Unit> OnCompleteMainQuest { get; }
    void SetDetectedFps(float fps);
}

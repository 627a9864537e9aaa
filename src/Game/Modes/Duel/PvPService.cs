using Brakkel.Engine;
using R3;

namespace Brakkel.Modes;

/// Duels against another player: who beats more enemies. Stands in until there are duels: none ever begins.
public class PvPService
{
    public virtual bool IsDuelActive => false;
    public virtual int playerKillCountInLevel => 0;
    public virtual Observable<int> OnPlayerKillCountInLevelChanged => Observable.Never<int>();
    /// In the whole duel.
    public virtual int PlayerKillCount => 0;
    public virtual int BotKillCount => 0;
    public virtual int PlayerKillCountOnLevelStart => 0;
    public virtual int BotKillCountOnLevelStart => 0;
    public virtual string PlayerNickname => "";
    public virtual string BotNickname => "";
    public virtual Sprite? PlayerAvatar => null;
    public virtual Sprite? BotAvatar => null;
}

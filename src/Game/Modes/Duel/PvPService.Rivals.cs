using Brakkel.Engine;

namespace Brakkel.Modes;

/// Who plays: name and face of both, and which opponent comes next. None comes twice before all others have come.
public sealed partial class PvPService
{
    public string PlayerNickname
    {
        get => PvPVo.PlayerNickname ?? "";
        set
        {
            onPlayerNicknameChanged.OnNext(PvPVo.PlayerNickname = value);
            Save();
        }
    }

    /// The picture for nobody, until the player has chosen one.
    public Sprite? PlayerAvatar
    {
        get => AvatarOf(PvPVo.PlayerAvatarId);
        set
        {
            onPlayerAvatarChanged.OnNext(PvPVo.PlayerAvatarId = PvPData.AvatarSprites.FirstOrDefault(a => a.Value == value).Key);
            Save();
        }
    }

    public bool PlayerNicknameIsSet => !string.IsNullOrEmpty(PvPVo.PlayerNickname);
    public bool PlayerAvatarIsSelected => PlayerAvatar != PvPData.UnknownAvatar;
    public string BotNickname => PvPVo.BotNickname ?? "";
    public Sprite? BotAvatar => AvatarOf(PvPVo.BotAvatarId);
    public bool OpponentFound => PvPVo.BotNickname is not null;

    Sprite? AvatarOf(string? id) => id is not null && PvPData.AvatarSprites.TryGetValue(id, out var sprite) ? sprite : PvPData.UnknownAvatar;

    /// Draws the opponent's face and name.
    public void RandomizeOpponent()
    {
        PvPVo.BotAvatarId = Draw([.. PvPData.AvatarSprites.Keys], PvPVo.UsedBotAvatarIds);
        PvPVo.BotNickname = Draw(PvPData.BotNicknames, PvPVo.UsedBotNicknames);
        onBotAvatarChanged.OnNext(PvPVo.BotAvatarId);
        onBotNicknameChanged.OnNext(PvPVo.BotNickname);
        TellStateChanged();
    }

    static string Draw(string[] all, List<string> used)
    {
        string[] unused = [.. all.Except(used)];
        string drawn = unused.Length > 0 ? unused[Luck.Range(0, unused.Length)] : all[0];
        Use(drawn, used, all.Length);
        return drawn;
    }

    static void Use(string id, List<string> used, int count)
    {
        used.Add(id);
        if (used.Count >= count)
            used.Clear();
    }

    /// First all in their order, the easy ones too; then the others at random.
    PvPBattleModel PopBattleModel()
    {
        var (all, used) = (PvPData.BattleModels, PvPVo.UsedBattleModels);
        bool isFirstRound = PvPVo.DuelsPlayedCount < all.Count;
        var pool = isFirstRound ? all : all.FindAll(static m => !m.IsTutorialBot);
        var unused = pool.FindAll(m => !used.Contains(m.BotId));
        var choice = unused.Count == 0 ? all[Luck.Range(0, all.Count)] : isFirstRound ? unused[0] : unused[Luck.Range(0, unused.Count)];
        Use(choice.BotId, used, pool.Count);
        return choice;
    }
}

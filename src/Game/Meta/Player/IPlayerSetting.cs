namespace Brakkel.Meta;

public interface IPlayerSetting
{
    PlayerVo DefaultData { get; }
    PlayerVo CreateDefaultProfile();
}

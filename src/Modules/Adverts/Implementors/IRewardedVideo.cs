namespace Modules.Adverts;

public interface IRewardedVideo
{
    bool IsVideoAvailable { get; set; }
    void ShowVideo(string placementName);
}

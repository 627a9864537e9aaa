namespace Brakkel.Ads;

public interface IRewardedVideo
{
    bool IsVideoAvailable { get; set; }
    void ShowVideo(string placementName);
}

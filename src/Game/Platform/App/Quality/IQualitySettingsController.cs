namespace Brakkel.Platform;

public interface IQualitySettingsController
{
    /// 0 for low, 1 for high.
    void SetQualityAndSave(int quality);
}

namespace Brakkel.Platform;

public interface IQualitySettingsController
{
    /// <summary>Applies and saves the quality: 0 is low, 1 is high.</summary>
    void SetQualityAndSave(int quality);
}

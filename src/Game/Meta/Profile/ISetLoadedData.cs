namespace Brakkel.Meta;

/// <summary>A service that owns a part of the saved data.</summary>
public interface ISetLoadedData
{
    /// <summary>Takes over the service's part of the data and changes it in place from then on. Creates the part if it is missing.</summary>
    void SetLoadedData(GameDataVo gameData, bool useDefaultData);
    /// <summary>Puts the current state of the service's part into the data that is about to be saved.</summary>
    void Collect(GameDataVo gameData);
}

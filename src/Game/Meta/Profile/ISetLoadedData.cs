namespace Brakkel.Meta;

/// A service that keeps a part of the save record.
public interface ISetLoadedData
{
    /// Takes its part and goes on writing into it; makes one where it is missing.
    void SetLoadedData(GameDataVo gameData, bool useDefaultData);
    /// Puts its part, as it is now, into the record that is about to be stored.
    void Collect(GameDataVo gameData);
}

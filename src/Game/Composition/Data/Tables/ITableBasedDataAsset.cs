namespace Brakkel.Composition;

public interface ITableBasedDataAsset
{
    /// Reads the asset's tables, each known by its sheet's name and number. `timeOffset` is a pause in milliseconds before the first request.
    Task<bool> LoadFromTable(IReadOnlyDictionary<string, int> sheetNameToGid, int timeOffset);
}

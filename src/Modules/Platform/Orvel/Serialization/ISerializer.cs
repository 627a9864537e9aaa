namespace Modules.Orvel.Serialization;

/// Writes values and reads them back: as bytes, as text, or both.
public interface ISerializer;

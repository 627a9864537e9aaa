namespace Modules.Orvel.Serialization;

/// <summary>Serialises and deserialises values. The derived interfaces determine whether it does so as bytes, as text, or both.</summary>
public interface ISerializer;

namespace Modules.Orvel.Io.Base64;

/// The standard letters.
public static class Base64CharSet
{
    public const int MaxSize = 64;
    public const byte PadCharacter = (byte)'=';
    public const string EncodeLookup = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

    /// By letter; MaxSize for all that are none.
    public static readonly byte[] DecodeLookup = [.. Enumerable.Range(0, 256).Select(static c => (byte)(EncodeLookup.IndexOf((char)c) is >= 0 and var place ? place : MaxSize))];
}

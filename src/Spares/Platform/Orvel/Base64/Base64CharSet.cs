namespace Modules.Orvel.Io.Base64;

/// <summary>The characters of standard Base64.</summary>
public static class Base64CharSet
{
    public const int MaxSize = 64;
    public const byte PadCharacter = (byte)'=';
    public const string EncodeLookup = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

    /// <summary>The value of each character, or `MaxSize` for characters that aren't part of Base64.</summary>
    public static readonly byte[] DecodeLookup = [.. Enumerable.Range(0, 256).Select(static c => (byte)(EncodeLookup.IndexOf((char)c) is >= 0 and var place ? place : MaxSize))];
}

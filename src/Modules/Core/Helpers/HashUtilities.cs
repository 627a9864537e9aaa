using System.Security.Cryptography;
using System.Text;

namespace Modules.General.Utilities;

/// <summary>Calculates hashes as lower-case hexadecimal text. A salt is appended to the data.</summary>
public static class HashUtilities
{
    public static string Hash(byte[] byteData, string? salt, HashAlgorithm hashAlgorithm) =>
        Convert.ToHexStringLower(hashAlgorithm.ComputeHash([.. byteData, .. Encoding.UTF8.GetBytes(salt ?? "")]));

    public static string Hash(string textData, string? salt, HashAlgorithm hashAlgorithm) =>
        Hash(Encoding.UTF8.GetBytes(textData), salt, hashAlgorithm);

    public static string Md5Hash(string textData, string? salt = null) => Md5Hash(Encoding.UTF8.GetBytes(textData), salt);

    public static string Md5Hash(byte[] byteData, string? salt = null)
    {
        using var md5 = MD5.Create();
        return Hash(byteData, salt, md5);
    }

    public static string Sha1Hash(string textData, string? salt = null) => Sha1Hash(Encoding.UTF8.GetBytes(textData), salt);

    public static string Sha1Hash(byte[] byteData, string? salt = null)
    {
        using var sha1 = SHA1.Create();
        return Hash(byteData, salt, sha1);
    }

    /// <summary>Returns the hash as standard Base64.</summary>
    public static string SHA256HMAC(string textData, string key) =>
        Convert.ToBase64String(HMACSHA256.HashData(Encoding.UTF8.GetBytes(key), Encoding.UTF8.GetBytes(textData)));
}

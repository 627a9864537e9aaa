namespace Http;

public static class HttpClientExtensions
{
    public static string? GetHeader(this IHttpClient client, string key) => client.Headers.TryGetValue(key, out string? value) ? value : null;

    public static void SetHeader(this IHttpClient client, string key, string value) => client.Headers[key] = value;

    /// The token is the Base64 text of "name:password".
    public static void SetBasicAuthorizationToken(this IHttpClient client, string token) => client.SetHeader("Authorization", "Basic " + token);
}

namespace Http;

public static class HttpClientExtensions
{
    public static string? GetHeader(this IHttpClient client, string key) => client.Headers.TryGetValue(key, out string? value) ? value : null;

    public static void SetHeader(this IHttpClient client, string key, string value) => client.Headers[key] = value;

    /// <summary>Sets the credentials that are sent with every request to the client's own server. The token is "name:password" in Base64.</summary>
    public static void SetBasicAuthorizationToken(this IHttpClient client, string token) => client.SetHeader("Authorization", "Basic " + token);
}

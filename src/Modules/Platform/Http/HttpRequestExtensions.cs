using System.Globalization;

namespace Http;

public static class HttpRequestExtensions
{
    public static string? GetHeader<T>(this IHttpRequest<T> request, string key) => request.Headers.TryGetValue(key, out string? value) ? value : null;

    public static string? GetParameter<T>(this IHttpRequest<T> request, string key) => request.Parameters.TryGetValue(key, out string? value) ? value : null;

    /// <summary>Sets a header. If the value is null, the header stays unchanged.</summary>
    public static IHttpRequest<T> SetHeader<T>(this IHttpRequest<T> request, string key, string? value)
    {
        Set(request.Headers, key, value);
        return request;
    }

    /// <summary>Sets a query parameter. If the value is null, the parameter stays unchanged.</summary>
    public static IHttpRequest<T> SetParameter<T>(this IHttpRequest<T> request, string key, string? value)
    {
        Set(request.Parameters, key, value);
        return request;
    }

    public static IHttpRequest<T> SetParameter<T>(this IHttpRequest<T> request, string key, int value) =>
        request.SetParameter(key, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Sends the client's credentials with the request, if it has any.</summary>
    public static IHttpRequest<T> UseAuthorizationHeader<T>(this IHttpRequest<T> request) =>
        request.HttpClient.GetHeader("Authorization") is { Length: > 0 } credentials ? request.SetHeader("Authorization", credentials) : request;

    static void Set(IDictionary<string, string> map, string key, string? value)
    {
        ArgumentNullException.ThrowIfNull(key);
        if (value is not null)
            map[key] = value;
    }
}

namespace Http;

public static class HttpResponseCode
{
    public const int Ok = 200, NotModified = 304, BadRequest = 400;
}

using Brakkel.Engine;
using Newtonsoft.Json.Linq;

namespace Google.ApiPlugin.Sheets;

/// <summary>Downloads tables from an online document. Only designers use this: the game reads its own files.</summary>
public static class GoogleApiSheetAccess
{
    const int MostTries = 20;

    public static bool IsLogsEnabled = true;

    /// <summary>The secrets are sent in the request's body, never in its address.</summary>
    public const string RefreshTokenFormFormat = "grant_type=refresh_token&refresh_token={0}&client_id={1}&client_secret={2}";
    public const string AccessTokenUrl = "https://accounts.google.com/o/oauth2/token";
    public const string UrlGoogleCsvExportFormat = "https://docs.google.com/spreadsheets/d/{0}/export?format=csv&gid={1}";
    public const string UrlGoogleExportFormat = "https://docs.google.com/spreadsheets/d/{0}/";

    /// <summary>Requests a new access token. Returns an empty text when none was granted.</summary>
    public static async Task<string> RefreshToken(string refreshToken, string clientID, string clientSecret)
    {
        string token = "";
        string form = string.Format(RefreshTokenFormFormat, Uri.EscapeDataString(refreshToken), Uri.EscapeDataString(clientID), Uri.EscapeDataString(clientSecret));
        await new SimpleRequest(AccessTokenUrl, form).SendRequest("POST", request =>
        {
            AttemptLog($"RefreshToken response code: {request.ResponseCode}");
            if (request.ResponseCode != 200)
            {
                Log.Error($"GoogleApiSheetAccess RefreshToken error : {request.Error}; responseCode = {request.ResponseCode}");
                return;
            }
            token = (string?)JObject.Parse(request.Text)["access_token"] ?? throw new InvalidDataException("The answer holds no access token.");
            AttemptLog("<color=green>Access token received successfully:</color>");
        });
        return token;
    }

    /// <summary>Downloads one table as text. Tries again while the service reports too many requests.</summary>
    public static async Task<GoogleApiSheetResponce> AccessGoogleSheet(string accessToken, string googleSheedDocId, int gid, int timeOffset)
    {
        var request = new SimpleRequest(string.Format(UrlGoogleCsvExportFormat, Uri.EscapeDataString(googleSheedDocId), gid));
        if (timeOffset >= 1)
            await Task.Delay(timeOffset);
        for (int tries = 0; ; tries++)
        {
            if (tries > 0)
                await Task.Delay((int)(Luck.Value * 2000 + tries * 2000));
            var response = await PerfomAccessAction(request, accessToken, googleSheedDocId, gid);
            if (response.Error is not { } error || tries == MostTries || !error.Contains("429"))
                return response;
        }
    }

    /// <summary>Downloads the page of the document, which lists its sheets.</summary>
    public static Task<GoogleApiSheetResponce> AccessGoogleSpreadsheet(string accessToken, string googleSheedDocId, int gid) =>
        PerfomAccessAction(new SimpleRequest(string.Format(UrlGoogleExportFormat, Uri.EscapeDataString(googleSheedDocId))), accessToken, googleSheedDocId, gid);

    /// <summary>Downloads one table into a file below the content folder.</summary>
    public static Task<GoogleApiSheetResponce> DownloadGoogleSheet(string accessToken, string googleSheedDocId, int gid, string localSavePath) =>
        PerfomAccessAction(new DownloadRequest(string.Format(UrlGoogleCsvExportFormat, Uri.EscapeDataString(googleSheedDocId), gid), ContentFiles.Root + localSavePath),
            accessToken, googleSheedDocId, gid);

    public static async Task<GoogleApiSheetResponce> PerfomAccessAction(BaseRequest baseRequest, string accessToken, string googleSheedDocId, int gid)
    {
        GoogleApiSheetResponce? response = null;
        baseRequest.SetupHeaders(new() { ["Authorization"] = "Bearer " + accessToken });
        await baseRequest.SendRequest("GET", request =>
        {
            response = new(request);
            if (response.IsSucceed)
                AttemptLog($"<color=green>Accessed spreadsheet received successfully:</color>\ngoogleSheedDocId={googleSheedDocId}\ngid={gid}");
            else
                Log.Warning($"Accessed spreadsheet error occurred: {request.Error};  response code {request.ResponseCode}:\ngoogleSheedDocId={googleSheedDocId}\ngid={gid}");
        });
        return response!;
    }

    public static void AttemptLog(string text)
    {
        if (IsLogsEnabled)
            Log.Info(text);
    }
}

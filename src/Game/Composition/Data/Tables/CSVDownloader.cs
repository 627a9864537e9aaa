using Google.ApiPlugin.Sheets;

namespace Brakkel.Composition;

public static class CSVDownloader
{
    public static Task<GoogleApiSheetResponce> ReadDataAsync(string googleSheedDocId, string accessToken, int gid) =>
        GoogleApiSheetAccess.AccessGoogleSheet(accessToken, googleSheedDocId, gid, 0);
}

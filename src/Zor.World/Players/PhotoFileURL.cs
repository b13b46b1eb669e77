namespace Zor.World;

/// <summary>The address of a picture, kept as a file name and the number of its shared folder address.</summary>
public sealed class PhotoFileURL
{
    private const string AfterScheme = "://";

    public string FileName { get; set; } = "";

    public int UrlId { get; set; } = -1;

    public string PhotoFileName
    {
        get => Game.instance is { } game && UrlId >= 0 ? game.photoFileManager.Url(UrlId) + FileName : "";
        set
        {
            if (Game.instance is not { } game || string.IsNullOrEmpty(value))
            {
                FileName = "";
                UrlId = -1;
                return;
            }
            if (!IsAddress(value))
                throw new UriFormatException($"'{value}' is no address of a picture.");
            int folder = value.LastIndexOf('/') + 1;
            FileName = value[folder..];
            UrlId = game.photoFileManager.Add(value[..folder]);
        }
    }

    /// <summary>
    /// Whether a text is an absolute address, on a server or of a picture in a data pack. ("/x.png" would count as absolute on Linux, so
    /// the scheme is checked.)
    /// </summary>
    public static bool IsAddress(string text) =>
        text.StartsWith(DataPackFolder.Scheme, StringComparison.Ordinal) && text.Contains('/')
        || Uri.TryCreate(text, UriKind.Absolute, out var address)
            && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == Uri.UriSchemeHttp)
            && text.LastIndexOf('/') > text.IndexOf(AfterScheme, StringComparison.Ordinal) + AfterScheme.Length;
}

namespace Zor.World;

/// <summary>The address of a picture, kept as a file name and the number of its shared folder address.</summary>
public sealed class PhotoFileURL
{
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
            // "/x.png" counts as an absolute address on Linux, so the scheme is looked at instead.
            int scheme = value.IndexOf("://", StringComparison.Ordinal);
            int slash = value.LastIndexOf('/');
            if (scheme <= 0 || slash < scheme + 3)
                throw new UriFormatException($"'{value}' is no address of a picture.");
            FileName = value[(slash + 1)..];
            UrlId = game.photoFileManager.Add(value[..(slash + 1)]);
        }
    }
}

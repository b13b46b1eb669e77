namespace Zor.World;

/// <summary>The servers that pictures come from. Where none is set, the game draws its own.</summary>
public static class PictureServers
{
    /// <summary>Setting: pictures of clubs, cups and people.</summary>
    public const string Images = "server-images";

    /// <summary>Setting: badges for clubs and leagues without one.</summary>
    public const string DefaultLogos = "server-default-logos";

    /// <summary>Setting: pictures that the licence for two leagues covers.</summary>
    public const string Licensed = "server-licensed-images";

    /// <summary>The address of a picture, or nothing when the server has not been set.</summary>
    public static string Address(string setting, string path) =>
        Settings.GetString(setting) is { Length: > 0 } server ? server.TrimEnd('/') + path : "";
}

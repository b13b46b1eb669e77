using System.Collections.Concurrent;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using Avalonia.Threading;
using Avalonia.VisualTree;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Knows the pictures that the game has not drawn itself: those of data packs, which lie beside them or on a server, that of the user,
/// and the badge of his own club.
/// </summary>
public sealed partial class ImageController(string dataFolder, RemoteTexture remote)
{
    private static ImageController? instance;

    /// <summary>Servers are not asked again at once for what they could not give.</summary>
    private static readonly TimeSpan rest = TimeSpan.FromMinutes(2);

    /// <summary>Addresses that are being asked, and with their time those that have failed.</summary>
    private readonly ConcurrentDictionary<string, long?> asked = [];

    /// <summary>1 while the window is to be told of pictures that came.</summary>
    private int isTelling;

    /// <summary>The picture that was asked for last, while it is under way.</summary>
    public Task Fetching { get; private set; } = Task.CompletedTask;

    public static ImageController Instance => instance ??= new ImageController(DataFolder.Root, new RemoteTexture());

    /// <summary>The picture that a data pack has for an id, where it is on this computer; one on a server is fetched, and put in its place when it comes.</summary>
    public PhotoRecipe? Photo(ImageType type, int id)
    {
        string address = GetFilenameByType(id, type);
        // An address that ends with its folder names no picture, and no pack knows the club of the user's own.
        if (address == "" || address.EndsWith('/') || type == ImageType.Club && CreateClub.IsClubCreatedClub(id))
            return null;
        return Find(address, () => GetImageFilePath(type, address, id));
    }

    /// <summary>The same for the picture that covers a shirt.</summary>
    public PhotoRecipe? Material(string address) =>
        address == ""
            ? null
            : Find(
                address,
                () => Path.Combine(ImageDirectory, "Kits", Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(address))) + ".png")
            );

    private PhotoRecipe? Find(string address, Func<string> copyPath)
    {
        if (DataPackFolder.PictureOf(address) is { } own)
            return PhotoRecipe.Of(own);
        if (SavesData)
            return null;
        SetupImageCacheDirectories(CustomLogoHelper.GetDataPackID());
        string copy = copyPath();
        var photo = PhotoRecipe.Of(copy, isCopy: true);
        if (photo != null || copy == "")
            return photo;
        if (asked.TryGetValue(address, out long? failed) && failed is { } since)
        {
            if (Stopwatch.GetElapsedTime(since) < rest)
                return null;
            asked.TryRemove(address, out _);
        }
        if (asked.TryAdd(address, null))
            _ = Core.Background.Watch(Fetching = Fetch(address, copy));
        return PhotoRecipe.Awaited(copy);
    }

    /// <summary>The picture that was taken of the user of a career, if there is one.</summary>
    public PhotoRecipe? LoadManagerCreationImage(string saveUID) => PhotoRecipe.Of(ManagerCreationPath(saveUID));

    /// <summary>Keeps the picture of the user of a career; without one the drawing is shown again.</summary>
    public void StoreManagerCreationImage(string saveUID, SKBitmap? picture)
    {
        string path = ManagerCreationPath(saveUID);
        if (path == "")
            return;
        if (picture != null)
            Store(picture.Encode(SKEncodedImageFormat.Png, 100).ToArray(), path);
        else if (File.Exists(path))
            GameFiles.Delete(path);
    }

    /// <summary>The picture of a badge that the user has designed, for where its career is not open.</summary>
    public PhotoRecipe? LoadCreateClubBadge(string imageName) => PhotoRecipe.Of(CreatedBadgePath(imageName));

    /// <summary>Keeps a badge that the user has designed as a picture.</summary>
    /// <param name="imageName">Under which it was kept before; empty for a new badge.</param>
    /// <returns>The name of the picture.</returns>
    public string StoreCreateClubBadge(ClubLook club, string imageName)
    {
        const int Size = 500;
        for (int number = 0; imageName == "" || !DataFolder.IsPlainName(imageName); number++)
            if (!File.Exists(CreatedBadgePath($"Zor23CaCBadge{number}")))
                imageName = $"Zor23CaCBadge{number}";
        using var badge = Pictures.Draw(new BadgeRecipe(club), Size, Size);
        Store(badge.Encode(SKEncodedImageFormat.Png, 100).ToArray(), CreatedBadgePath(imageName));
        return imageName;
    }

    /// <summary>What shows while pictures are switched off.</summary>
    public static PictureRecipe LoadDefaultImage(ImageType type) =>
        type switch
        {
            ImageType.Player => new PlaceholderRecipe(PlaceholderKind.Person),
            ImageType.Cup or ImageType.League or ImageType.ContiComp => new IconRecipe("IconImages/icon_league"),
            _ => new PlaceholderRecipe(PlaceholderKind.Club),
        };

    private static bool SavesData => Settings.GetInt("IMAGES") != 0;

    /// <summary>Keeps a copy of a picture from a server.</summary>
    private async Task Fetch(string address, string copy)
    {
        var file = await remote.GetRemoteTexture(address);
        using var pixels = file == null ? null : PictureFile.Decode(file, address);
        if (pixels == null)
        {
            asked[address] = Stopwatch.GetTimestamp();
            return;
        }
        Store(file!, copy);
        asked.TryRemove(address, out _);
        // Many come at once.
        if (Interlocked.Exchange(ref isTelling, 1) == 0)
            Dispatcher.UIThread.Post(ShowWhatCame, DispatcherPriority.Background);
    }

    private void ShowWhatCame()
    {
        isTelling = 0;
        Looks.Forget();
        Pictures.ForgetWaiting();
        foreach (var picture in Stage.Current?.GetVisualDescendants().OfType<Picture>() ?? [])
            picture.DrawAgain();
    }

    private string ManagerCreationPath(string saveUID) =>
        DataFolder.IsPlainName(saveUID) ? Path.Combine(dataFolder, "ManagerCreation", saveUID + ".png") : "";

    // The name comes from a save, which anybody can write. An empty path is no file.
    private string CreatedBadgePath(string name)
    {
        if (DataFolder.IsPlainName(name))
            return Path.Combine(CreatedClubImageDirectory, name + ".png");
        Debug.LogWarning($"The badge {name} is not used: that is no plain file name.");
        return "";
    }

    private static void Store(byte[] file, string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            WholeFile.Write(path, stream => stream.Write(file));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The picture could not be kept as {path}: {fault.Message}");
        }
    }
}

using System.Collections.Concurrent;
using System.Diagnostics;
using System.Security.Cryptography;
using System.Text;
using Avalonia.Threading;
using Avalonia.VisualTree;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Finds the pictures that the game does not draw itself: those of data packs, which lie in their folder or on a server, the picture of the
/// user, and the badge of the club that he has created.
/// </summary>
public sealed partial class ImageController(string dataFolder, RemoteTexture remote)
{
    private static ImageController? instance;

    /// <summary>How long the game waits before it asks again for a picture that a server could not give.</summary>
    private static readonly TimeSpan rest = TimeSpan.FromMinutes(2);

    /// <summary>The addresses that are being asked for, and those that have failed, with the time of the failure.</summary>
    private readonly ConcurrentDictionary<string, long?> asked = [];

    /// <summary>1 while the window is about to show pictures that have come.</summary>
    private int isTelling;

    /// <summary>The fetching of the picture that was asked for last.</summary>
    public Task Fetching { get; private set; } = Task.CompletedTask;

    public static ImageController Instance => instance ??= new ImageController(DataFolder.Root, new RemoteTexture());

    /// <summary>
    /// A data pack's picture for an id, if it is on this computer. A picture on a server is fetched, and shown when it comes.
    /// </summary>
    public PhotoRecipe? Photo(ImageType type, int id)
    {
        string address = GetFilenameByType(id, type);
        // An address that ends with a folder names no picture, and data packs have no pictures for the club that the user has created.
        if (address == "" || address.EndsWith('/') || type == ImageType.Club && CreateClub.IsClubCreatedClub(id))
            return null;
        return Find(address, () => GetImageFilePath(type, address, id));
    }

    /// <summary>Finds the picture that covers a shirt in the same way.</summary>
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

    /// <summary>The picture of the user in a career, if one was taken.</summary>
    public PhotoRecipe? LoadManagerCreationImage(string saveUID) => PhotoRecipe.Of(ManagerCreationPath(saveUID));

    /// <summary>Stores the picture of the user in a career. Null deletes it, so that the drawing is shown again.</summary>
    public void StoreManagerCreationImage(string saveUID, SKBitmap? picture)
    {
        string path = ManagerCreationPath(saveUID);
        if (path == "")
            return;
        // First, so that it neither stays with his former look nor takes up room if the disk is full.
        if (File.Exists(path))
            GameFiles.Drop(path);
        if (picture != null)
            Store(picture.Encode(SKEncodedImageFormat.Png, 100).ToArray(), path);
    }

    /// <summary>The stored picture of a badge that the user has designed, for pages that show it while its career is not open.</summary>
    public PhotoRecipe? LoadCreateClubBadge(string imageName) => PhotoRecipe.Of(CreatedBadgePath(imageName));

    /// <summary>Stores a badge that the user has designed as a picture.</summary>
    /// <param name="imageName">The name of the badge's last picture; empty for a new badge.</param>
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

    /// <summary>The picture that is shown while pictures are switched off.</summary>
    public static PictureRecipe LoadDefaultImage(ImageType type) =>
        type switch
        {
            ImageType.Player => new PlaceholderRecipe(PlaceholderKind.Person),
            ImageType.Cup or ImageType.League or ImageType.ContiComp => new IconRecipe("IconImages/icon_league"),
            _ => new PlaceholderRecipe(PlaceholderKind.Club),
        };

    private static bool SavesData => Settings.GetInt("IMAGES") != 0;

    /// <summary>Fetches a picture from a server and stores a copy.</summary>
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
        // Many pictures come at once, so the window is only brought up to date once for all of them.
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

    // The path of a badge's picture. Its name comes from a save, which anybody can write, so a suspicious one gives an empty path.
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

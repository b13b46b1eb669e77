using Avalonia.Media;
using Avalonia.Media.Imaging;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// Puts the picture of a club, player or competition into a control. The game draws one for everything; where a data pack names an
/// address, the picture from there replaces the drawing as soon as it is at hand: from memory, from this computer, or from the server.
/// </summary>
public sealed partial class ImageController(string dataFolder, RemoteTexture remote)
{
    private static ImageController? instance;

    public static ImageController Instance => instance ??= new ImageController(DataFolder.Root, new RemoteTexture());

    /// <summary>Shows the drawing at once; the task ends when it has been settled whether another picture replaces it.</summary>
    public Task LoadImage(int id, Picture imageToChange, ImageType type)
    {
        if (id >= 1)
            return LoadImageRoutine(GetFilenameByType(id, type), imageToChange, type, id);
        imageToChange.Tint = null;
        imageToChange.Recipe = LoadDefaultImage(type);
        return Task.CompletedTask;
    }

    /// <summary>A club's badge, or the badge of a national team in that mode of the game.</summary>
    public Task LoadTeamLogo(int teamId, GameMode mode, Picture image) =>
        mode == GameMode.International && Game.GetInternationalTeam(teamId) is { } team
            ? LoadInternationalTeamImage(team, image)
            : LoadImage(teamId, image, ImageType.Club);

    public Task LoadInternationalTeamImage(InternationalTeam internationalTeam, Picture imageToChange) =>
        LoadImageRoutine(internationalTeam.LogoFilename, imageToChange, ImageType.International, internationalTeam.AssociationID);

    /// <summary>A picture by its address alone, without a copy in memory or on this computer.</summary>
    public async Task LoadGenericImage(string imageName, Picture imageToChange, ImageType type)
    {
        var placeholder = LoadDefaultImage(type);
        imageToChange.Recipe = placeholder;
        if (imageName != "" && !SavesData && await Download(imageName) is { } picture && imageToChange.Recipe == placeholder)
            imageToChange.Show(picture);
    }

    /// <summary>The badge as pixels for the 3D scene, which disposes of them.</summary>
    public async Task<SKBitmap> LoadBadgeTexture(int id, ImageType type, int size)
    {
        SKBitmap? pixels = null;
        if (
            !IsDrawnByUser(type, id)
            && GetFilenameByType(id, type) is { Length: > 0 } address
            && !address.EndsWith('/')
            && await remote.GetRemoteTexture(address) is { } file
        )
            pixels = PictureFile.Decode(file, address);
        return pixels ?? Pictures.Draw(Looks.Of(type, id), size, size);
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
            File.Delete(path);
    }

    /// <summary>The picture of a badge that the user has designed, for where its career is not open.</summary>
    public PhotoRecipe? LoadCreateClubBadge(string imageName) => PhotoRecipe.Of(CreatedBadgePath(imageName));

    /// <summary>Keeps a badge that the user has designed as a picture.</summary>
    /// <param name="imageName">Under which it was kept before; empty for a new badge.</param>
    /// <returns>The name of the picture.</returns>
    public string StoreCreateClubBadge(ClubLook club, string imageName)
    {
        const int Size = 500;
        for (int number = 0; imageName == "" || !PictureFile.IsPlainName(imageName); number++)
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

    private async Task LoadImageRoutine(string imageName, Picture imageToChange, ImageType type, int id)
    {
        imageToChange.Tint = null;
        if (SavesData)
        {
            imageToChange.Recipe = LoadDefaultImage(type);
            if (type == ImageType.Club)
                imageToChange.Tint = new SolidColorBrush((uint)Shade.Of(Looks.Club(id).Colour1));
            return;
        }
        var drawing = Looks.Of(type, id);
        imageToChange.Recipe = drawing;
        // An address that ends with its folder names no picture.
        if (imageName == "" || imageName.EndsWith('/') || IsDrawnByUser(type, id))
            return;
        var picture = FromMemory(type, imageName) ?? await Fetch(type, imageName, GetImageFilePath(type, imageName, id));
        // By now the control may show somebody else.
        if (picture != null && imageToChange.Recipe == drawing)
            imageToChange.Show(Keep(type, imageName, picture));
    }

    // Only PNG files are kept on this computer; others are fetched anew in each run.
    private async Task<Bitmap?> Fetch(ImageType type, string address, string path)
    {
        bool isKept = path != "" && address.EndsWith(".png", StringComparison.OrdinalIgnoreCase);
        if (isKept && await Task.Run(() => ReadBitmap(path)) is { } stored)
            return stored;
        return await Download(address, isKept ? path : null);
    }

    private async Task<Bitmap?> Download(string address, string? copyTo = null)
    {
        if (await remote.GetRemoteTexture(address) is not { } file)
            return null;
        return await Task.Run(() =>
        {
            using var pixels = PictureFile.Decode(file, address);
            if (pixels == null)
                return null;
            if (copyTo != null)
                Store(file, copyTo);
            return Pictures.ToBitmap(pixels);
        });
    }

    private string ManagerCreationPath(string saveUID) =>
        PictureFile.IsPlainName(saveUID) ? Path.Combine(dataFolder, "ManagerCreation", saveUID + ".png") : "";

    // No server and no pack knows his club.
    private static bool IsDrawnByUser(ImageType type, int id) => type == ImageType.Club && CreateClub.IsClubCreatedClub(id);

    // The name comes from a save, which anybody can write. An empty path is no file.
    private string CreatedBadgePath(string name)
    {
        if (PictureFile.IsPlainName(name))
            return Path.Combine(CreatedClubImageDirectory, name + ".png");
        Debug.LogWarning($"The badge {name} is not used: that is no plain file name.");
        return "";
    }

    private static void Store(byte[] file, string path)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, file);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"The picture could not be kept as {path}: {fault.Message}");
        }
    }

    private static Bitmap? ReadBitmap(string path)
    {
        using var pixels = PictureFile.Read(path);
        return pixels == null ? null : Pictures.ToBitmap(pixels);
    }
}

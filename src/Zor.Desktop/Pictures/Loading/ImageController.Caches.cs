using System.Globalization;

namespace Zor.Desktop;

public sealed partial class ImageController
{
    /// <summary>The folder with the copies of the present data pack's pictures.</summary>
    public string ImageDirectory { get; private set; } = Path.Combine(dataFolder, "Images", "11");

    /// <summary>The folder with the badges that the user has designed. It is the same for every data pack.</summary>
    public string CreatedClubImageDirectory => Path.Combine(dataFolder, "CaCBadges");

    public void SetupImageCacheDirectories(int dataPackId) =>
        ImageDirectory = Path.Combine(dataFolder, "Images", dataPackId.ToString(CultureInfo.InvariantCulture));

    /// <summary>Deletes the copies of all data packs, but not the badges that the user has designed.</summary>
    public void DeleteImageCacheDirectories() => UserData.DeleteFetchedPictures(dataFolder);

    public string? GetImageDirectory(ImageType type) =>
        type switch
        {
            ImageType.Player => Path.Combine(ImageDirectory, "Players"),
            ImageType.Club => Path.Combine(ImageDirectory, "Clubs"),
            ImageType.Cup => Path.Combine(ImageDirectory, "Cups"),
            ImageType.League => Path.Combine(ImageDirectory, "Leagues"),
            ImageType.ContiComp => Path.Combine(ImageDirectory, "ContiComp"),
            ImageType.International => Path.Combine(ImageDirectory, "Nations"),
            ImageType.Manager => Path.Combine(ImageDirectory, "Managers"),
            ImageType.CreatedClub => CreatedClubImageDirectory,
            _ => null,
        };

    /// <summary>
    /// Where the copy of a picture is stored; empty if none is kept. The name is made of numbers only, never of parts of the address.
    /// </summary>
    public string GetImageFilePath(ImageType type, string imageURL, int id)
    {
        int? number = type switch
        {
            ImageType.Player => Game.instance?.g_PlayerData.GetValueOrDefault(id)?.PlayerDataID,
            ImageType.Club => Game.clubData((short)id)?.ClubDataID,
            ImageType.Manager => Game.instance?.g_ManagerController.g_ManagerData.GetValueOrDefault(id)?.ManagerDataID,
            ImageType.Cup or ImageType.League or ImageType.ContiComp or ImageType.International => id,
            _ => null,
        };
        if (number == null || GetImageDirectory(type) is not { } folder)
            return "";
        string ending = imageURL.Contains("/dfl/", StringComparison.Ordinal) ? "-dfl.png" : ".png";
        return Path.Combine(folder, number.Value.ToString(CultureInfo.InvariantCulture) + ending);
    }

    /// <summary>The address of the picture for an id. It is empty if there is none, and the game's own drawing is shown.</summary>
    public static string GetFilenameByType(int id, ImageType type) =>
        type switch
        {
            ImageType.Player => Game.instance?.g_PlayerData.GetValueOrDefault(id)?.PhotoFileName ?? "",
            ImageType.Club when Game.clubData((short)id) is { } club => CustomLogoHelper.IsCustomLogoClub(club.ClubDataID)
                ? CustomLogoHelper.GetClubCustomLogo(club.ClubDataID)
                : club.LogoFilename,
            ImageType.Cup => Game.instance?.g_CupData.GetValueOrDefault(id)?.LogoFilename ?? "",
            // For one league, a logo on a data pack's server is never shown. A logo in the user's own folder is.
            ImageType.League when Game.instance?.g_LeagueData.GetValueOrDefault(id) is { PhotoFilename: var logo } =>
                CustomLogoHelper.IsCustomLogoLeague(id) && DataPackFolder.PictureOf(logo) == null
                    ? CustomLogoHelper.GetLeagueCustomLogo(id)
                    : logo,
            ImageType.ContiComp => Game.instance?.g_competitions.GetValueOrDefault(id)?.LogoFilename ?? "",
            ImageType.International => Game.instance?.g_InternationalTeam.GetValueOrDefault(id)?.LogoFilename ?? "",
            ImageType.Manager => Game.instance?.g_ManagerController.g_ManagerData.GetValueOrDefault(id)?.PhotoFileName ?? "",
            _ => "",
        };
}

namespace Zor.World;

/// <remarks>A season's id is its year, or both its years joined by a slash.</remarks>
public partial class Season
{
    private const char Joint = '/';

    public static int GetStartYear(string seasonid) => int.Parse(seasonid.Split(Joint)[0], CultureInfo.InvariantCulture);

    public static int GetEndYear(string seasonid) => int.Parse(seasonid.Split(Joint)[^1], CultureInfo.InvariantCulture);

    public static string GetNextSeasonID(string seasonid) => Moved(seasonid, 1);

    public static string GetPreviousSeasonID(string seasonid) => Moved(seasonid, -1);

    /// <summary>The id of the season a number of years later.</summary>
    internal static string Moved(string seasonid, int years) =>
        string.Join(Joint, seasonid.Split(Joint).Select(year => int.Parse(year, CultureInfo.InvariantCulture) + years));

    /// <summary>The running season of the user's country.</summary>
    public static string GetCurrentSeasonID() => Association.GetCurrentSeasonID(Game.CurrentUserClubAssociationID);

    /// <summary>
    /// Whether a season is the first one of a country. A null id stands for the season that was started last, and -1 for the user's
    /// country.
    /// </summary>
    public static bool IsFirstSeason(string? currentSeasonId, int assocId) =>
        (currentSeasonId ?? Game.GetInstance().g_season.SeasonID)
        == Association.GetFirstSeasonDetails(assocId == -1 ? Game.CurrentUserClubAssociationID : assocId).SeasonID;

    public void CreateSeasonID(string seasonId)
    {
        SeasonID = seasonId;
        seasonIdStringManager.AddEntry(seasonId);
    }

    public int FindCurrentSeasonID() => seasonIdStringManager.FindID(SeasonID);
}

namespace Zor.Desktop;

/// <summary>Tells pictures how the clubs of the open world look.</summary>
public static class ClubLooks
{
    // As many clubs as the largest league: nobody in it should meet his own figure on another badge.
    private const int Neighbours = 24;

    private static readonly Dictionary<short, ClubLook> looks = [];
    private static Game? world;

    static ClubLooks() => DataPackController.GetInstance().OnNamesChanged += looks.Clear;

    public static ClubLook Of(short clubId) => Game.clubData(clubId) is { } club ? Of(club) : ClubLook.None;

    public static ClubLook Of(Club club)
    {
        if (world != Game.instance)
        {
            looks.Clear();
            world = Game.instance;
        }
        if (!looks.ContainsKey(club.ID))
            Settle(club.CountryDataID);
        return looks.GetValueOrDefault(club.ID, ClubLook.None);
    }

    /// <summary>
    /// The clubs of a country are told apart in one go. They stand in the order of their first ratings, which never changes, and
    /// not in that of their leagues: a club keeps its badge when it goes up.
    /// </summary>
    private static void Settle(short country)
    {
        var divisions = Game.GetInstance().g_ClubData.Values
            .Where(club => club.CountryDataID == country)
            .OrderByDescending(club => club.OrigAverageRating).ThenBy(club => club.ID)
            .Select(club => new ClubLook(
                club.ID, club.Name, club.HomeColour1, club.HomeColour2, Club.GetKitStyle(club.KitID),
                club.AwayColour1, club.AwayColour2, Club.GetKitStyle(club.AwayKitID), club.YearFounded))
            .Chunk(Neighbours)
            .ToArray();
        foreach (var look in BadgeDesigner.WithoutTwins(divisions))
            looks[(short)look.Id] = look;
    }
}

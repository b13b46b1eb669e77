namespace Zor.World;

/// <summary>
/// Decides whether a club and a player would consider each other. His data is looked up once, since dozens of clubs consider each star
/// every day.
/// </summary>
internal readonly struct SoughtPlayer(PlayerData player)
{
    /// <summary>In leagues below this rating most players have another job.</summary>
    private const int FullTimeLeague = 72;

    private const int AgeOfLastContracts = 30;

    /// <summary>By how many points of rating a league may be lower and still count as equal. The next value is in points too.</summary>
    private const int LeagueAsGood = 3;
    private const int PullOfEurope = 5;

    private readonly int age = player.Age;
    private readonly int home = player.CountryDataID;

    /// <summary>Null for a man without a club.</summary>
    private readonly Club? owner = Game.clubData(player.ParentClubId);

    /// <summary>Whether a club that the user does not manage would consider him, and he the club.</summary>
    public bool IsThinkableFor(Club club) => club.HasRoomFor(player) && IsWorthTheWay(club) && IsWorthBringingOver(club);

    /// <summary>
    /// Whether he would move that far: not for a wage that he cannot live on, nor to a league that counts less than his own.
    /// </summary>
    public bool IsWorthTheWay(Club club)
    {
        if (owner != null && IsNear(owner.AssociationID, club.AssociationID))
            return true;
        int league = LeagueData.GetRatingQuick(club.LeagueID);
        return IsWorthTheWay(home, club.AssociationID, league) && !LeavesGreaterLeague(club, league);
    }

    public static bool IsWorthTheWay(int country, int association, double leagueRating) =>
        leagueRating >= FullTimeLeague || IsNear(country, association);

    /// <summary>
    /// Whether the move would take him to a lesser league in his best years. He accepts that only to go home, or if he does not play at his
    /// club.
    /// </summary>
    private bool LeavesGreaterLeague(Club club, int league) =>
        age < AgeOfLastContracts
        && owner != null
        && !IsNear(home, club.AssociationID)
        && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Backup) > 0
        && StandingOf(owner, LeagueData.GetRatingQuick(owner.LeagueID)) > StandingOf(club, league) + LeagueAsGood;

    /// <summary>
    /// Whether a European club would bring him over from another continent: young players, those who come home, and those who are better
    /// than its team.
    /// </summary>
    private bool IsWorthBringingOver(Club club) =>
        age <= TopYoungster.Oldest
        || player.RatingQuick > club.AverageRating
        || !IsInEurope(club)
        || owner == null
        || IsInEurope(owner)
        || IsNear(home, club.AssociationID);

    /// <summary>How much a league counts for players. European ones count more, since players everywhere dream of them.</summary>
    private static int StandingOf(Club club, int league) => league + (IsInEurope(club) ? PullOfEurope : 0);

    private static bool IsInEurope(Club club) => CountryData.GetContinent(club.AssociationID) == (int)Continent.Europe;

    private static bool IsNear(int country, int other) =>
        country == other || CountryData.UkAndIreland.Contains(country) && CountryData.UkAndIreland.Contains(other);
}

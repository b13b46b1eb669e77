namespace Zor.World;

/// <summary>A player of whom clubs think, and whether he thinks of them. What they ask about him is looked up once: dozens think of each star, day after day.</summary>
internal readonly struct SoughtPlayer(PlayerData player)
{
    /// <summary>In leagues below this rating most players have another job.</summary>
    private const int FullTimeLeague = 72;

    private const int AgeOfLastContracts = 30;

    /// <summary>In points of rating, as is the next.</summary>
    private const int LeagueAsGood = 3;
    private const int PullOfEurope = 5;

    private readonly int age = player.Age;
    private readonly int home = player.CountryDataID;

    /// <summary>Null for a man without a club.</summary>
    private readonly Club? owner = Game.clubData(player.ParentClubId);

    /// <summary>Whether a club that the user does not manage thinks of him at all, and he of it.</summary>
    public bool IsThinkableFor(Club club) => club.HasRoomFor(player) && IsWorthTheWay(club) && IsWorthBringingOver(club);

    /// <summary>Nobody crosses half the world for a wage on which he can't live, nor for a league that counts less than his own.</summary>
    public bool IsWorthTheWay(Club club)
    {
        if (owner != null && IsNear(owner.AssociationID, club.AssociationID))
            return true;
        int league = LeagueData.GetRatingQuick(club.LeagueID);
        return IsWorthTheWay(home, club.AssociationID, league) && !LeavesGreaterLeague(club, league);
    }

    public static bool IsWorthTheWay(int country, int association, double leagueRating) =>
        leagueRating >= FullTimeLeague || IsNear(country, association);

    /// <summary>While his best years last, a man does so only to go home, or to play at last.</summary>
    private bool LeavesGreaterLeague(Club club, int league) =>
        age < AgeOfLastContracts
        && owner != null
        && !IsNear(home, club.AssociationID)
        && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Backup) > 0
        && StandingOf(owner, LeagueData.GetRatingQuick(owner.LeagueID)) > StandingOf(club, league) + LeagueAsGood;

    /// <summary>From overseas Europe takes the boys, its own sons, and of all others those who are better than what it has.</summary>
    private bool IsWorthBringingOver(Club club) =>
        age <= TopYoungster.Oldest
        || player.RatingQuick > club.AverageRating
        || !IsInEurope(club)
        || owner == null
        || IsInEurope(owner)
        || IsNear(home, club.AssociationID);

    /// <summary>The whole world watches Europe, and every boy dreams of playing there.</summary>
    private static int StandingOf(Club club, int league) => league + (IsInEurope(club) ? PullOfEurope : 0);

    private static bool IsInEurope(Club club) => CountryData.GetContinent(club.AssociationID) == (int)Continent.Europe;

    private static bool IsNear(int country, int other) =>
        country == other || CountryData.UkAndIreland.Contains(country) && CountryData.UkAndIreland.Contains(other);
}

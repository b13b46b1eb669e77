namespace Zor.World;

/// <remarks>The clubs of each edition outside Europe: a number of clubs from each country, from the top of its league.</remarks>
public partial class Competition
{
    private const int ThirdPlace = 2;

    /// <summary>
    /// Enters the clubs of the group stage and the holders of both titles. When one club holds both, the champion of another country takes
    /// the free place.
    /// </summary>
    public void PopulateCopaLibGroupClubs(string seasonid)
    {
        if (Season.IsFirstSeason(seasonid, -1))
            return;
        short holder = HolderOf(CompetitionID.CopaLibertadores);
        ClubIDs = [holder];
        short second = HolderOf(CompetitionID.CopaSudamerica);
        if (second != holder)
            ClubIDs.Add(second);
        bool isPlaceLeft = second == holder;
        foreach (var (code, count) in Constants.CONST_COPA_LIB_GROUPS)
        {
            int country = CountryData.GetCountryIDFromCode(code);
            if (isPlaceLeft && country != Club.GetAssociationID(holder))
            {
                ClubIDs.Add(GetClubFromLeaguePosition(country, 1));
                isPlaceLeft = false;
            }
            AddBestClubs(country, 1, count, []);
        }
    }

    /// <summary>Enters the best clubs that do not play in the first competition, and those in third place of its groups.</summary>
    public void PopulateCopaSudamericanaClubs(string seasonid)
    {
        var first = Game.GetInstance().g_competitions[(int)CompetitionID.CopaLibertadores];
        if (!Season.IsFirstSeason(seasonid, -1))
        {
            ClubIDs = [];
            foreach (var (code, count) in Constants.CONST_COPA_SUB_GROUPS)
                AddBestClubs(CountryData.GetCountryIDFromCode(code), Constants.CONST_COPA_LIB_GROUPS[code], count, first.ClubIDs);
        }
        ClubIDs.AddRange(first.Groups.Select(group => group.ClubAt(ThirdPlace)));
    }

    /// <summary>Enters the clubs of the group stage. The title holder takes the place of the last club.</summary>
    public void PopulateGroupStageTeams(string seasonid)
    {
        if (Season.IsFirstSeason(seasonid, -1))
            return;
        ClubIDs = [];
        foreach (var (code, count) in Rules.Places)
            AddBestClubs(CountryData.GetCountryIDFromCode(code), 1, count, []);
        if (
            Rules.GivesLastPlaceToHolder
            && Honours.Count > 0
            && Honours.MaxBy(title => title.Key).Value is var holder
            && !ClubIDs.Contains(holder)
        )
            ClubIDs[^1] = holder;
    }

    private void AddBestClubs(int country, int firstPosition, int count, List<short> others)
    {
        int clubs = LeagueData.GetLeague(1, country, inclUnplayable: false)?.NumTeams ?? 0;
        for (int position = firstPosition; position < clubs && count > 0; position++)
        {
            short club = GetClubFromLeaguePosition(country, position);
            if (club <= 0 || ClubIDs.Contains(club) || others.Contains(club))
                continue;
            ClubIDs.Add(club);
            count--;
        }
    }
}

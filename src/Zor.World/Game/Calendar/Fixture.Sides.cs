namespace Zor.World;

public partial class Fixture
{
    public short HomeTeamID => TeamIDs[0];

    public short AwayTeamID => TeamIDs[1];

    public bool HomeTeamInitialised => HomeTeamID != 0;

    public bool AwayTeamInitialised => AwayTeamID != 0;

    public bool TeamsInitialised => HomeTeamInitialised && AwayTeamInitialised;

    public bool IsClubMode => MatchType == (int)GameMode.Club;

    public bool IsInternationalMode => MatchType == (int)GameMode.International;

    /// <summary>The two clubs of a match that is being prepared.</summary>
    public Club? homeClubData { get; private set; }

    public Club? awayClubData { get; private set; }

    public InternationalTeam? HomeInternationalTeam => NationalTeam(HomeTeamID);

    public InternationalTeam? AwayInternationalTeam => NationalTeam(AwayTeamID);

    public string HomeClubName => GetTeamName(HomeTeamID);

    public string AwayClubName => GetTeamName(AwayTeamID);

    public string CompetitionName => Helpers.GetCompetitionName(competitiontype, CompetitionID);

    /// <summary>The club or country that the user leads in this match; 0 when neither side is his.</summary>
    public short UserTeamID =>
        Game.GetInstance().GetUserTeamId(IsInternationalMode) is var own && IsForSpecificTeam(own) ? (short)own : (short)0;

    public bool IsUserTeamInvolved => UserTeamID != 0;

    public short TeamID(int index) => TeamIDs[index];

    public string GetTeamName(short id) => IsInternationalMode ? InternationalTeam.GetName(id) : Club.GetName(id, false, false);

    public string GetHomeTeamName() => HomeClubName;

    public string GetAwayTeamName() => AwayClubName;

    /// <summary>Whether a team plays in this match. Sides that are not known yet have the id 0 and match no team.</summary>
    public bool IsForSpecificTeam(int id) => id != 0 && (HomeTeamID == id || AwayTeamID == id);

    public bool IsForClub(int id) => IsForSpecificTeam(id);

    /// <summary>The other side's id; 0 for a club that does not play in this match.</summary>
    public short OpponentId(short clubId) =>
        clubId == HomeTeamID ? AwayTeamID
        : clubId == AwayTeamID ? HomeTeamID
        : (short)0;

    public void SetHomeTeamID(short id) => SetTeams(id, AwayTeamID);

    public void SetAwayTeamID(short id) => SetTeams(HomeTeamID, id);

    /// <summary>Puts a team into the first side that is still unknown.</summary>
    public void SetHomeOrAwayTeamID(short id)
    {
        if (!HomeTeamInitialised)
            SetHomeTeamID(id);
        else if (!AwayTeamInitialised)
            SetAwayTeamID(id);
    }

    public void SetTeams(short home, short away)
    {
        Index?.Leave(this);
        TeamIDs = [home, away];
        Index?.Join(this);
    }

    /// <summary>Finds the records of both clubs.</summary>
    public void CacheClubs() => (homeClubData, awayClubData) = (Game.clubData(HomeTeamID), Game.clubData(AwayTeamID));

    /// <summary>
    /// Sets the sides and, for clubs, the home ground. If the match is already in the calendar, it may become the user's next match.
    /// </summary>
    public void SetTeamsAndStadium(short home, short away)
    {
        SetTeams(home, away);
        if (Index != null)
            Game.GetInstance().g_season.Schedule.UpdateUnplayedFixtureDateForManagedClub(this);
        if (IsClubMode)
            SetStadiumToHomeTeamGround();
    }

    /// <summary>
    /// Whether nobody is at home. Most finals are played on the largest ground of a country, which may be that of the side named second.
    /// </summary>
    public bool IsOnNeutralGround =>
        HasGroundOfCompetition
        || stadiumid != 0
            && (IsClubMode ? Club.GetStadiumDataID(HomeTeamID) != stadiumid : StadiumData.GetCountryDataID(stadiumid) != HomeTeamID);

    /// <summary>
    /// Whether the ground belongs to the competition: in tournaments before the season, and in the final between two conferences.
    /// </summary>
    public bool HasGroundOfCompetition =>
        competitiontype == (int)CompetitionType.PreSeasonComp
        || finalCompetitionFixture
            && competitiontype == (int)CompetitionType.PromotionPlayoff
            && CompetitionID == ChosenLeague.ConferenceLeague;

    public void SetStadiumToHomeTeamGround()
    {
        if (!HasGroundOfCompetition)
            stadiumid = Club.GetStadiumDataID(HomeTeamID);
    }

    private InternationalTeam? NationalTeam(short id)
    {
        Debug.Assert(IsInternationalMode, "Clubs have no national team");
        return Game.GetInternationalTeam(id);
    }

    /// <summary>How long a player was on the pitch in this match.</summary>
    public int MinutesOf(int playerId)
    {
        foreach (var side in fixtureClubs ?? [])
        foreach (var player in side.playerFixtureData)
            if (player.Id == playerId)
                return player.TimePlayed;
        return 0;
    }
}

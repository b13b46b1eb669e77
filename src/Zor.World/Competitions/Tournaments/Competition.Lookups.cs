namespace Zor.World;

public partial class Competition
{
    public static string GetName(int compid) =>
        Game.GetInstance().g_competitions.TryGetValue(compid, out var competition) ? competition.Name : Translation.GetText("unknown");

    /// <summary>The first competition in which the club stands, -1 when there is none.</summary>
    public static int GetCompetitionForClub(short clubid)
    {
        foreach (var (id, competition) in Game.GetInstance().g_competitions)
            if (
                competition.IsClubMode
                && (
                    competition.ClubIDs.Contains(clubid)
                    || competition.Qualifiers.InCup.Contains(clubid)
                    || competition.Cup.InCup.Contains(clubid)
                )
            )
                return id;
        return -1;
    }

    public static List<int> GetCompetitionsListForGivenContinent(int continentId) =>
        Game.GetInstance().g_competitions.Where(entry => entry.Value.Continents.Contains(continentId)).Select(entry => entry.Key).ToList();

    /// <summary>
    /// The most important competition of its continent in which a country has places. North and South America have competitions of their
    /// own.
    /// </summary>
    public static int GetMainCompetitionForAssociation(int association)
    {
        var all = GetCompetitionsListForGivenContinent(CountryData.GetContinent(association));
        return all.Where(id => Game.GetInstance().g_competitions[id].PlacesFor(association) > 0).Concat(all).FirstOrDefault();
    }

    /// <summary>How many places of a country's league lead to the competition. Some countries belong to one without a place in it.</summary>
    public int PlacesFor(int association) =>
        Associations.Find(entry => entry.associd == association) is { } entry ? Math.Max(entry.minteams - Rules.PlacesTooMany, 0) : 0;

    /// <summary>The same without the place that a title holder takes, or may still take.</summary>
    public int SurePlacesFor(int association)
    {
        int places = PlacesFor(association);
        bool isLastCountry = Rules.GivesLastPlaceToHolder && Rules.Places.Last().Key == CountryData.GetCode(association);
        return places > 0 && isLastCountry && !IsHolderInByTable ? places - 1 : places;
    }

    /// <summary>The tournament in which the national teams of a continent meet; -1 for no continent.</summary>
    public static CompetitionID GetCompetitionForInternationalTeam(int continentID) =>
        TournamentRules.All.FirstOrDefault(rules => rules.Homes.Contains((Continent)continentID))?.ID ?? CompetitionID.None;

    /// <summary>The club or country that has won the running edition; 0 before its final.</summary>
    public short Winner =>
        IsClubMode
            ? Cup.InCup is [var last]
                ? last
                : (short)0
            : Status == ContinentalCompStatus.InternationalFinal && Cup.Turn[^1].Fixture[0].IsPlayed
                ? Honours.GetValueOrDefault((short)EndDate.Year)
                : (short)0;

    /// <summary>Whether this edition and the league of its winner are over, and his place there leads into the next edition.</summary>
    private bool IsHolderInByTable
    {
        get
        {
            var season = Game.GetInstance().g_season;
            return Winner is not 0 and var holder
                && season.Leagues.Find(league => league.ClubID.Contains(holder)) is { Division: 1 } league
                && !season.Schedule.Index.HasOpenLeagueMatches(league.AssocID)
                && league.GetLeaguePositionOfClub(holder) <= PlacesFor(league.AssocID);
        }
    }

    /// <summary>Whether a club that has entered can still win.</summary>
    public bool IsStillIn(short club) =>
        Status is ContinentalCompStatus.CupStage or ContinentalCompStatus.AwaitingCupDraw or ContinentalCompStatus.WorldSemiStage
            ? Cup.InCup.Contains(club) || Cup.GroupWinners.Contains(club)
            : ClubIDs.Contains(club) || Qualifiers.InCup.Contains(club);

    /// <summary>Whether clubs still play for places in the groups.</summary>
    public bool IsBeforeGroups =>
        Status is ContinentalCompStatus.Qualifiers or ContinentalCompStatus.AwaitingPlayoffDraw or ContinentalCompStatus.PlayOffs;

    /// <summary>Whether a club is in the groups without playing the qualifiers.</summary>
    public bool SkipsQualifiers(short club) => ClubIDs.Contains(club) && !Qualifiers.InCup.Contains(club);

    /// <summary>
    /// The chance that two clubs of the groups are no better than this one, as it needs to go on from its own; 0 for a club that is not in the
    /// groups, and once they are over.
    /// </summary>
    public double GetChanceInGroups(Club club)
    {
        if (!ClubIDs.Contains(club.ID) || !IsBeforeGroups && Status != ContinentalCompStatus.GroupStage)
            return 0;
        double share = ClubIDs.Count(id => Game.clubData(id)!.AverageRatingPrecise <= club.AverageRatingPrecise) / (double)ClubIDs.Count;
        return share * share;
    }

    /// <summary>The stage that the competition has reached; a knockout is named after the clubs that are left.</summary>
    /// <param name="club">The club that asks: it may already wait for the groups while others still play the qualifiers.</param>
    public string GetRoundName(short club = 0)
    {
        TextKey key = Status switch
        {
            _ when IsBeforeGroups => SkipsQualifiers(club) ? "group-stage" : "qualifiers",
            ContinentalCompStatus.GroupStage or ContinentalCompStatus.GroupStageComplete => "group-stage",
            ContinentalCompStatus.InternationalSemiFinal => "semi-final",
            ContinentalCompStatus.InternationalFinal => "final",
            _ => Cup.InCup.Count switch
            {
                > 16 => "round-of-32",
                > 8 => "round-of-16",
                > 4 => "quarter-final",
                > 2 => "semi-final",
                > 0 => "final",
                _ => "",
            },
        };
        return key == "" ? "" : Translation.GetText(key);
    }

    public static void RefreshScheduleAfterGameLoad() =>
        Game.GetInstance()
            .g_season.Schedule.JoinWithCalendar(
                Game.GetInstance()
                    .g_competitions.Values.SelectMany(competition =>
                        (IEnumerable<Turn>)
                            [
                                .. competition.Groups.SelectMany(group => group.Turns),
                                .. competition.Cup.Turn,
                                .. competition.Qualifiers.Turn,
                            ]
                    )
            );
}

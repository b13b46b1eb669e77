namespace Zor.World;

/// <summary>The play-offs in which the two conferences of a league find its champion, once the season is over.</summary>
public partial class MLSPlayoffs
{
    public const int MLSTotalDaysDuration = 44;

    private const int Seeds = 7;
    private const int DaysBetweenLegs = 7;

    /// <summary>
    /// The text key of each round's name, and its number of legs. The best club of each conference skips the first round.
    /// </summary>
    private static readonly (TextKey Name, byte Legs)[] Rounds =
    [
        ("conference-quarter-final", 1),
        ("conference-semi-final", 2),
        ("conference-final", 2),
        ("final", 1),
    ];

    public static MLSPlayoffs Instance => Game.GetInstance().ConferencePlayoffs;

    public static ChosenLeague? MLSChosenLeague => Helpers.GetLeagueFromSeason(ChosenLeague.ConferenceLeague);

    public static LeagueData? MLSLeagueData => Game.GetInstance().g_LeagueData.GetValueOrDefault(ChosenLeague.ConferenceLeague);

    /// <summary>
    /// The clubs that are still in, western ones first, each conference by its seeds. After the first round, neighbours of the list meet.
    /// </summary>
    public List<short> clubsInPlayoffsList { get; } = [];

    /// <summary>The legs of each round whose matches are already in the calendar.</summary>
    public OrderedDictionary<byte, TurnListWrapper> RoundTurnsDictionary { get; } = [];

    /// <summary>The honours of the league itself.</summary>
    public OrderedDictionary<short, short> Honours => MLSLeagueData?.Honours ?? [];

    public byte CurrentRound { get; set; }

    public byte CurrentTurnIx { get; set; }

    public bool isMLSPlayoffsActive { get; set; }

    public bool isMLSPlayoffsFinished { get; set; }

    public DateTime MLSPlayoffsStartDate { get; set; }

    /// <summary>The day of the final.</summary>
    public DateTime MLSPlayoffsEndDate { get; set; }

    public int LegsOfCurrentRound => Rounds[CurrentRound].Legs;

    /// <summary>Sets the days of the play-offs before the season ends, so that the calendar can show them.</summary>
    public void SetMLSPlayoffDatesForStartOfSeason() => SetDates(Game.clubData(MLSChosenLeague!.ClubID[0])!.GetLastLeagueFixtureDate());

    public void ResetPlayoffsInstance()
    {
        (CurrentRound, CurrentTurnIx, isMLSPlayoffsActive, isMLSPlayoffsFinished) = (0, 0, false, false);
        RoundTurnsDictionary.Clear();
        clubsInPlayoffsList.Clear();
    }

    /// <summary>The best clubs of a conference in the table that both share.</summary>
    public static List<short> GetListOfTeamsFromConferenceRanking(LeagueConference conference, int numberOfTeamsNeeded) =>
        Enumerable
            .Range(0, MLSChosenLeague!.NumClubs)
            .Select(MLSChosenLeague.GetClubAtPos)
            .Where(club => Game.clubData(club)!.Conference == conference)
            .Take(numberOfTeamsNeeded)
            .ToList();

    /// <returns>1 for the best of a conference, 0 for a club that has missed the play-offs.</returns>
    public static int SeedOf(short club) =>
        Game.clubData(club) is { } data && MLSChosenLeague?.ClubID.Contains(club) == true
            ? GetListOfTeamsFromConferenceRanking(data.Conference, Seeds).IndexOf(club) + 1
            : 0;

    public static bool DidTakePartInPlayoffs(short teamID) => SeedOf(teamID) > 0;

    /// <summary>The legs between two clubs in the current round, played or not.</summary>
    public List<Fixture> GetLegsPlayedFixture(short homeID, short awayID) =>
        LegsOf(CurrentRound)
            .SelectMany(turn => turn.Fixture)
            .Where(match => match.IsForSpecificTeam(homeID) && match.IsForSpecificTeam(awayID))
            .ToList();

    public static int GetNumberOfRounds() => Rounds.Length;

    public static string GetRoundName(int round) =>
        Translation.GetText(round >= 0 && round < Rounds.Length ? Rounds[round].Name : "unknown");

    public string GetRoundNameOfFixture(Fixture fixture) =>
        RoundTurnsDictionary.FirstOrDefault(round => round.Value.turnList.Exists(turn => turn.Fixture.Contains(fixture)))
            is { Value: not null } found
            ? GetRoundName(found.Key)
            : Translation.GetText("unknown");

    /// <summary>The days of the rounds whose matches are not in the calendar yet.</summary>
    public IEnumerable<RoundData> GetPlaceholders()
    {
        // The days that are set before the season go by one club. Others may play their last match after it.
        var last = Game.GetInstance().g_season.Schedule.FixturesOfLeague(ChosenLeague.ConferenceLeague).LastOrDefault()?.Time;
        var start = last > MLSPlayoffsStartDate ? last.Value : MLSPlayoffsStartDate;
        var date = start;
        for (byte round = 0; round < Rounds.Length; round++)
        {
            var days = Enumerable.Range(1, Rounds[round].Legs).Select(leg => date.AddDays(leg * DaysBetweenLegs)).ToList();
            date = days[^1];
            if (!RoundTurnsDictionary.ContainsKey(round))
                yield return new RoundData
                {
                    CompetitionType = (byte)CompetitionType.PromotionPlayoff,
                    CompetitionID = ChosenLeague.ConferenceLeague,
                    RoundName = Rounds[round].Name.Name,
                    Dates = round == Rounds.Length - 1 ? [start.AddDays(MLSTotalDaysDuration)] : days,
                };
        }
    }

    /// <summary>The next round whose matches are not made yet, for a club that is still in; null for all others.</summary>
    public RoundData? GetNextRoundOf(short club) =>
        isMLSPlayoffsActive && clubsInPlayoffsList.Contains(club) ? GetPlaceholders().FirstOrDefault() : null;

    /// <summary>After a load, the calendar and the rounds hold two copies of the same matches. This joins them again.</summary>
    public void LoadMLSFixtureReferences() =>
        Game.GetInstance().g_season.Schedule.JoinWithCalendar(RoundTurnsDictionary.Values.SelectMany(round => round.turnList));

    private List<Turn> LegsOf(byte round) => RoundTurnsDictionary.TryGetValue(round, out var turns) ? turns.turnList : [];

    private void SetDates(DateTime start) => (MLSPlayoffsStartDate, MLSPlayoffsEndDate) = (start, start.AddDays(MLSTotalDaysDuration));
}

namespace Zor.World;

/// <remarks>The planned rounds, and how they become matches in the calendar.</remarks>
public partial class Competition
{
    private const int WeekendKickOff = 15;
    private const int MidweekKickOff = 20;
    private const int TournamentKickOff = 12;
    private const int SecondLegOffset = 2;
    private const int FirstStadium = 1;

    public void ReadContinentalStructure()
    {
        (QualifiersConfig, GroupStageConfig, KnockoutConfig) = ([], [], []);
        foreach (var row in Game.GetInstance().StaticTables.continentalCompScheduleTbl.GetCompetitionScheduleData(ID))
        {
            var rounds = row.compStage switch
            {
                "qualifiers" => QualifiersConfig,
                "groupstage" => GroupStageConfig,
                _ => KnockoutConfig,
            };
            rounds.Add(new ContinentalRound(row));
        }
    }

    public static DateTime GetContinentalCompetitionKickOffTime(DateTime date, int competitionID)
    {
        bool isWeekend = date.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
        return date.Date.AddHours(
            IsCompetitionInternational(competitionID) ? TournamentKickOff
            : isWeekend ? WeekendKickOff
            : MidweekKickOff
        );
    }

    /// <summary>The kick-offs of all rounds in the year that begins now.</summary>
    public IEnumerable<DateTime> KickOffsAhead => QualifiersConfig.Concat(GroupStageConfig).Concat(KnockoutConfig).SelectMany(KickOffsOf);

    /// <summary>The kick-off of each leg of a round in the season that runs now.</summary>
    private List<DateTime> KickOffsOf(ContinentalRound round) =>
        round.FixtureWeekNums.ConvertAll(day =>
            GetContinentalCompetitionKickOffTime(Schedule.GetFutureYearDateForContinental(day, Game.GetInstance().CurrentDate), ID)
        );

    /// <summary>Adds a turn for each leg; in the second one the clubs change grounds.</summary>
    private void AddRound(Cup cup, IReadOnlyList<(short Home, short Away)> ties, List<DateTime> kickOffs, string stage)
    {
        foreach (var (leg, time) in kickOffs.Index())
        {
            var turn = new Turn { Date = time };
            cup.Turn.Add(turn);
            foreach (var (home, away) in ties)
                AddMatch(turn, leg == 0 ? home : away, leg == 0 ? away : home, stage).dateoffset = leg * SecondLegOffset;
        }
    }

    /// <summary>
    /// Adds a round in which neighbours of the list meet. With an odd number, the last club goes through without a match.
    /// </summary>
    private void AddRoundOfNeighbours(Cup cup, List<DateTime> kickOffs, string stage) =>
        AddRound(cup, cup.InCup.Chunk(2).Where(pair => pair.Length == 2).Select(pair => (pair[0], pair[1])).ToList(), kickOffs, stage);

    /// <summary>Adds a match to the calendar. League matches near it are moved.</summary>
    /// <param name="stadium">0 for the ground of the home club.</param>
    private Fixture AddMatch(Turn turn, short home, short away, string stage, int stadium = 0)
    {
        var match = new Fixture
        {
            competitiontype = (int)CompetitionType.Continental,
            CompetitionID = ID,
            Time = turn.Date,
            StageName = stage,
        };
        match.SetTeamsAndStadium(home, away);
        if (stadium != 0)
            match.stadiumid = stadium;
        turn.Fixture.Add(match);
        Game.GetInstance().g_season.Schedule.AddFixtureWithReschedule(match, turn.Date);
        return match;
    }

    private static int DrawGround(List<int> grounds) =>
        grounds.Count == 0 ? FirstStadium : grounds[Game.GetInstance().Random.GetRand(0, grounds.Count - 1)];
}

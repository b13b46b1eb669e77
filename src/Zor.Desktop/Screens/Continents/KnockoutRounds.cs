namespace Zor.Desktop;

/// <summary>
/// Orders the ties of a competition's rounds as a bracket. Each round is drawn by itself, so only the later rounds show which ties belong
/// together.
/// </summary>
public static class KnockoutRounds
{
    /// <summary>A round with more ties does not fit below each other.</summary>
    public const int MostTies = 8;

    /// <summary>The rounds from the first one with at most eight ties on, including those that are still to be drawn.</summary>
    public static List<KnockoutRound> Of(Competition competition)
    {
        if (competition.IsInternationalMode)
            return OfNations(competition);
        var plan = Schedule
            .GetContinentalCompetitionRoundsDataForManagedClub(competition.ID)
            .TakeLast(competition.KnockoutConfig.Count)
            .ToList();
        var rounds = InOrder(Legs(competition));
        List<KnockoutRound> shown = [];
        for (int number = 0; number < Math.Max(rounds.Count, plan.Count); number++)
        {
            var ties =
                number < rounds.Count
                    ? rounds[number].ConvertAll(tie => ViewOf(tie, competition.Mode, competition.Cup.InCup))
                    : [.. Enumerable.Repeat(new TieView(), competition.KnockoutConfig[number].NumTeams / 2)];
            if (ties.Count > MostTies)
                continue;
            string stage = number < rounds.Count ? rounds[number][0][0].StageName : plan[number].RoundName ?? "";
            shown.Add(
                new KnockoutRound(
                    stage == "" ? "" : Translation.GetText(TextKey.Unchecked(stage)),
                    number < rounds.Count ? DaysOf(rounds[number]) : DaysOf(plan[number].Dates),
                    ties
                )
            );
        }
        return shown;
    }

    /// <summary>
    /// National tournaments have all their rounds from the beginning, each over several days. The match for third place is left out.
    /// </summary>
    private static List<KnockoutRound> OfNations(Competition competition) =>
        competition
            .Cup.Turn.GroupBy(turn => turn.RoundName)
            .Where(round => round.Key != InternationalConfig.ThirdPlace)
            .Select(round => round.SelectMany(turn => turn.Fixture).Select(match => new List<Fixture> { match }).ToList())
            .ToList()
            .ConvertAll(round => new KnockoutRound(
                Translation.GetText(TextKey.Unchecked(round[0][0].StageName)),
                DaysOf(round),
                round.ConvertAll(tie => ViewOf(tie, competition.Mode, competition.Cup.InCup))
            ));

    /// <summary>The day of each leg where all ties are played at once, else the first and the last day of the round.</summary>
    public static string DaysOf(List<List<Fixture>> ties)
    {
        var legs = ties[0].ConvertAll(match => match.Time.Date);
        if (ties.TrueForAll(tie => tie.Select(match => match.Time.Date).SequenceEqual(legs)))
            return DaysOf(legs);
        var days = ties.SelectMany(tie => tie).Select(match => match.Time).ToList();
        return TimeDateHelpers.FormatDays(days.Min(), days.Max());
    }

    /// <summary>The days of a round that is still to be drawn.</summary>
    public static string DaysOf(IEnumerable<DateTime> legs) => Written.List(legs.Select(TimeDateHelpers.FormatDayAndMonth));

    /// <summary>Orders each round so that its ties stand beside the tie of the next round to which they lead.</summary>
    /// <param name="rounds">Each round is a list of ties, and each tie a list of its legs.</param>
    public static List<List<List<Fixture>>> InOrder(List<List<List<Fixture>>> rounds)
    {
        var ordered = rounds.ToList();
        for (int number = rounds.Count - 2; number >= 0; number--)
        {
            var next = ordered[number + 1].SelectMany(tie => tie[0].TeamIDs).ToList();
            ordered[number] =
            [
                .. rounds[number]
                    .OrderBy(tie => next.FindIndex(club => tie[0].IsForSpecificTeam(club)) is >= 0 and var place ? place : int.MaxValue),
            ];
        }
        return ordered;
    }

    /// <summary>The ties of a round, each with its legs. The match at one place of every leg belongs to the same tie.</summary>
    public static List<List<Fixture>> TiesOf(List<Turn> legs) =>
        legs[0].Fixture.Select((_, tie) => legs.ConvertAll(leg => leg.Fixture[tie])).ToList();

    /// <summary>The legs of each tie of each round that is drawn.</summary>
    private static List<List<List<Fixture>>> Legs(Competition competition)
    {
        List<List<List<Fixture>>> rounds = [];
        foreach (var turn in competition.Cup.Turn)
        {
            var first = turn.Fixture[0];
            if (
                rounds.Count > 0
                && rounds[^1].Find(tie => tie.Count == 1 && tie[0].HomeTeamID == first.AwayTeamID && tie[0].AwayTeamID == first.HomeTeamID)
                    != null
            )
                foreach (var match in turn.Fixture)
                    rounds[^1].Find(tie => tie[0].HomeTeamID == match.AwayTeamID)!.Add(match);
            else
                rounds.Add(turn.Fixture.ConvertAll(match => new List<Fixture> { match }));
        }
        return rounds;
    }

    /// <param name="stillIn">The teams that are still in the competition.</param>
    public static TieView ViewOf(List<Fixture> legs, GameMode mode, List<short> stillIn)
    {
        var (first, last) = (legs[0], legs[^1]);
        short upper = first.HomeTeamID,
            lower = first.AwayTeamID;
        bool isOver = last.IsPlayed;
        var played = legs.FindAll(match => match.IsPlayed);
        return new TieView
        {
            Upper = Looks.Team(upper, mode),
            Lower = Looks.Team(lower, mode),
            Score =
                played.Count == 0
                    ? null
                    : new MatchScore(played.Sum(match => match.GetGoalsForClub(upper)), played.Sum(match => match.GetGoalsForClub(lower))),
            ShootOut =
                last.homePenalty <= 0 && last.awayPenalty <= 0 ? null
                : last.HomeTeamID == upper ? new MatchScore(last.homePenalty, last.awayPenalty)
                : new MatchScore(last.awayPenalty, last.homePenalty),
            // Before the draw the matches have no date.
            Legs =
                legs.Count < 2 || first.Time == default
                    ? ""
                    : Written.List(
                        legs.Select(match =>
                            match.IsPlayed
                                ? new MatchScore(match.GetGoalsForClub(upper), match.GetGoalsForClub(lower)).ToString()
                                : TimeDateHelpers.FormatDayAndMonth(match.Time)
                        )
                    ),
            Winner = !isOver ? null : Looks.Team(WinnerOf(legs, stillIn), mode),
            IsOwn = first.IsUserTeamInvolved,
        };
    }

    private static short WinnerOf(List<Fixture> legs, List<short> stillIn)
    {
        var last = legs[^1];
        if (stillIn.Contains(last.HomeTeamID) != stillIn.Contains(last.AwayTeamID))
            return stillIn.Contains(last.HomeTeamID) ? last.HomeTeamID : last.AwayTeamID;
        bool isHome = legs.Count > 1 ? last.IsHomeAggregateScoreSecondLegWinner() : last.homeActualScore > last.awayActualScore;
        return isHome ? last.HomeTeamID : last.AwayTeamID;
    }
}

namespace Zor.Desktop;

/// <summary>
/// The title play-offs of a league with conferences as a bracket. The first round is left out, because the best clubs skip it.
/// </summary>
public static class PlayoffRounds
{
    private const int Ties = 4;

    /// <summary>Whether the league has title play-offs that have begun.</summary>
    public static bool AreUnderWay(ChosenLeague league) =>
        league.LeagueDataID == ChosenLeague.ConferenceLeague
        && MLSPlayoffs.Instance is { CurrentRound: > 0 } playoffs
        && (playoffs.isMLSPlayoffsActive || playoffs.isMLSPlayoffsFinished);

    public static List<KnockoutRound> Of(MLSPlayoffs playoffs)
    {
        var drawn = KnockoutRounds.InOrder([
            .. playoffs.RoundTurnsDictionary.Where(round => round.Key > 0).Select(round => KnockoutRounds.TiesOf(round.Value.turnList)),
        ]);
        var shown = drawn.Select(
            (round, place) =>
                new KnockoutRound(
                    MLSPlayoffs.GetRoundName(place + 1),
                    KnockoutRounds.DaysOf(round),
                    round.ConvertAll(tie => KnockoutRounds.ViewOf(tie, GameMode.Club, playoffs.clubsInPlayoffsList))
                )
        );
        var ahead = playoffs
            .GetPlaceholders()
            .Select(
                (round, place) =>
                    new KnockoutRound(
                        round.Title,
                        KnockoutRounds.DaysOf(round.Dates),
                        [.. Enumerable.Repeat(new TieView(), Ties >> (drawn.Count + place))]
                    )
            );
        return [.. shown, .. ahead];
    }
}

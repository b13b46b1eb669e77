namespace Zor.Desktop;

/// <summary>Finds the rounds of a cup for its page.</summary>
public static class CupRounds
{
    /// <summary>The round that is played or drawn next; the final when all is over.</summary>
    public static int Reached(Cup cup) =>
        Cup.GetNextTurnIx(cup) is >= 0 and var next ? Cup.GetRoundNumFromTurnIx(cup, next) : cup.NumRounds - 1;

    /// <summary>The legs of a round.</summary>
    public static List<Turn> TurnsOf(Cup cup, int round) =>
        cup.Turn.Where((_, turn) => Cup.GetRoundNumFromTurnIx(cup, turn) == round).ToList();

    /// <summary>The first round of the bracket. From there on no more clubs enter, and all ties fit the page.</summary>
    public static int StartOfRoad(Cup cup)
    {
        int start = cup.NumRounds;
        for (int ties = 1; start > 0 && ties <= KnockoutRounds.MostTies; ties *= 2)
        {
            if (TurnsOf(cup, start - 1) is not [{ Fixture: var matches }, ..] || matches.Count != ties)
                break;
            start--;
        }
        return start;
    }

    /// <summary>The rounds of the bracket, including those that are still to be drawn.</summary>
    public static List<KnockoutRound> Road(Cup cup)
    {
        int start = StartOfRoad(cup);
        var legs = Enumerable.Range(start, cup.NumRounds - start).Select(round => TurnsOf(cup, round)).ToList();
        return
        [
            .. KnockoutRounds
                .InOrder(legs.ConvertAll(KnockoutRounds.TiesOf))
                .Select(
                    (ties, place) =>
                        new KnockoutRound(
                            cup.GetRoundName(start + place),
                            // Before the draw the matches have no date, so the date of the round is shown.
                            ties.Count > 0
                            && ties[0][0].Time != default
                                ? KnockoutRounds.DaysOf(ties)
                                : KnockoutRounds.DaysOf(legs[place].Select(turn => turn.Date)),
                            ties.ConvertAll(tie => KnockoutRounds.ViewOf(tie, GameMode.Club, cup.InCup))
                        )
                ),
        ];
    }

    /// <summary>0 while more than one club is left.</summary>
    public static short WinnerOf(Cup cup) => cup.InCup is [var winner] ? winner : (short)0;
}

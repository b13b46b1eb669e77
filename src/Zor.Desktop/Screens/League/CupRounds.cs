namespace Zor.Desktop;

/// <summary>What the cup page shows of a cup's rounds.</summary>
public static class CupRounds
{
    /// <summary>The round that is played or drawn next; the final when all is over.</summary>
    public static int Reached(Cup cup) =>
        Cup.GetNextTurnIx(cup) is >= 0 and var next ? Cup.GetRoundNumFromTurnIx(cup, next) : cup.NumRounds - 1;

    /// <summary>The legs of a round.</summary>
    public static List<Turn> TurnsOf(Cup cup, int round) =>
        cup.Turn.Where((_, turn) => Cup.GetRoundNumFromTurnIx(cup, turn) == round).ToList();

    /// <summary>Whoever has won the cup belongs to its last round; 0 for all other rounds.</summary>
    public static short WinnerOf(Cup cup, int round) => round == cup.NumRounds - 1 && cup.InCup is [var winner] ? winner : (short)0;
}

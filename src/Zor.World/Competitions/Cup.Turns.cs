namespace Zor.World;

/// <remarks>Rounds and their legs.</remarks>
public partial class Cup
{
    /// <summary>Null for a cup that is not being played.</summary>
    public static Cup? GetCupFromCompID(int compID) => Game.GetInstance().g_season.GetCupFromID(compID);

    /// <summary>The leg of a match, counted over all rounds; one past the last when the match is not in the cup.</summary>
    public static byte GetTurnIxFromCupFixture(Cup cup, Fixture fix) =>
        (byte)(cup.Turn.FindIndex(turn => turn.Fixture.Contains(fix)) is >= 0 and var place ? place : cup.Turn.Count);

    /// <summary>0 beyond the last round.</summary>
    public static byte GetRoundNumFromTurnIx(Cup cup, int index)
    {
        int turns = 0;
        for (byte round = 0; round < cup.NumRounds; round++)
        {
            turns += cup.LegsForRound.GetValueOrDefault(round, (byte)1);
            if (index < turns)
                return round;
        }
        return 0;
    }

    public static bool IsRoundMultiLegged(Cup cup, byte roundNum) => cup.LegsForRound.GetValueOrDefault(roundNum) > 1;

    public static bool DoesRoundHaveExtraTime(Cup cup, byte roundNum) => cup.ExtraTimeForRound.GetValueOrDefault(roundNum, true);
}

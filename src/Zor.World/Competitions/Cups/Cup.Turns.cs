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
            turns += LegsOf(cup, round);
            if (index < turns)
                return round;
        }
        return 0;
    }

    /// <summary>Whether a leg is the last of its round, as the only one is.</summary>
    public static bool IsRoundSecondLeg(Cup cup, byte turnIx)
    {
        int turns = 0;
        for (byte round = 0; turns <= turnIx && round <= cup.NumRounds; round++)
            turns += LegsOf(cup, round);
        return turnIx >= turns - 1;
    }

    public static bool IsCurrentRoundSecondLeg(Cup cup) => IsRoundSecondLeg(cup, cup.CurrentTurnIx);

    public static bool AreAllMatchesInCurrentTurnPlayed(Cup cup) => cup.Turn[cup.CurrentTurnIx].Fixture.TrueForAll(match => match.IsPlayed);

    /// <summary>The first leg that is still to be played; -1 after the last.</summary>
    public static int GetNextTurnIx(Cup cup) => cup.Turn.FindIndex(turn => turn.Fixture is [{ IsPlayed: false }, ..]);

    public static bool IsRoundMultiLegged(Cup cup, byte roundNum) => cup.LegsForRound.GetValueOrDefault(roundNum) > 1;

    public static bool DoesRoundHaveExtraTime(Cup cup, byte roundNum) => cup.ExtraTimeForRound.GetValueOrDefault(roundNum, true);

    public static bool IsClubInCup(int cupId, short clubId) => GetCupFromCompID(cupId) is { } cup && IsClubInCup(cup, clubId);

    public static void RefreshScheduleAfterGameLoad() =>
        Game.GetInstance().g_season.Schedule.JoinWithCalendar(Game.GetInstance().g_season.Cups.SelectMany(cup => cup.Turn));

    public static bool IsClubInCup(Cup cup, short clubId) =>
        cup.InCup.Contains(clubId) || cup.TeamsLeftToJoin.Exists(entrant => entrant.ClubId == clubId);

    private static byte LegsOf(Cup cup, byte round) => cup.LegsForRound.GetValueOrDefault(round, (byte)1);
}

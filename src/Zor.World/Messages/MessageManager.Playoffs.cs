namespace Zor.World;

/// <remarks>The play-offs between conferences.</remarks>
public static partial class MessageManager
{
    private const int WordingOfFirstSeed = 1;

    public static void PlayoffsFailedToQualify() => Send(MessageID.Playoffs_Failed_To_Qualify, new ClubMessage());

    public static void QualifiedForPlayoff(int seedNumber) =>
        Send(MessageID.Qualified_For_Playoffs, new ClubMessage { SeedNumber = seedNumber });

    public static void QualifiedForPlayoffAsFirstSeed(int seedNumber) =>
        Send(MessageID.Qualified_For_Playoffs, new ClubMessage { SeedNumber = seedNumber }, WordingOfFirstSeed);

    public static void PlayoffsRoundCompleteBye() => Send(MessageID.Playoffs_Round_Complete_Bye, new ClubMessage());

    public static void PlayoffsRoundCompleteWin(Fixture fixture) =>
        Send(MessageID.Playoffs_Round_Complete_Win, new MatchMessage { MessageFixture = new(fixture) });

    public static void PlayoffsRoundCompleteLost(short opponentClubID, Fixture fixture) =>
        Send(
            MessageID.Playoffs_Round_Complete_Lost,
            new ClubMessage { ClubId2 = opponentClubID },
            new MatchMessage { MessageFixture = new(fixture) }
        );

    public static void PlayoffsRound3Won(Fixture fixture, DateTime finalDate, int prizeMoney) =>
        Send(
            MessageID.Playoffs_Round_3_Won,
            new ClubMessage { ExtraMessageDate = finalDate },
            new MatchMessage { MessageFixture = new(fixture), PrizeMoney = prizeMoney }
        );

    public static void PlayoffsFinalWon(Fixture fixture, int prizeMoney) =>
        Send(MessageID.Playoff_Final_Won, new MatchMessage { MessageFixture = new(fixture), PrizeMoney = prizeMoney });

    public static void PlayoffsFinalNotInvolved(Fixture fixture) =>
        Send(MessageID.Playoff_Final_Results_Non_User, new MatchMessage { MessageFixture = new(fixture) });
}

namespace Zor.World;

/// <remarks>The press, and the club's accountants.</remarks>
public static partial class MessageManager
{
    public static void RandevLowBalance() => Send(MessageID.Randev_Low_Balance, new ClubMessage());

    public static Message RandevBigGameRivalsA(Fixture fixture) => BigGame(MessageID.Randev_BigGame_1_RivalsA, fixture);

    public static Message RandevBigGameRivalsB(Fixture fixture) => BigGame(MessageID.Randev_BigGame_2_RivalsB, fixture);

    /// <summary>Asks whether a player in poor form should play against rivals.</summary>
    public static Message RandevBigGameRivalsD(Fixture fixture, int playerID) =>
        MessageFactory.Create(
            Template(MessageID.Randev_BigGame_4_RivalsD),
            new MatchMessage { MessageFixture = new(fixture) },
            new PlayerMessage { PlayerId = playerID }
        );

    public static Message RandevBigGameSimilarA(Fixture fixture) => BigGame(MessageID.Randev_BigGame_5_SimilarA, fixture);

    public static Message RandevBigGameSimilarB(Fixture fixture) => BigGame(MessageID.Randev_BigGame_6_SimilarB, fixture);

    public static Message RandevBigGameGenericA(Fixture fixture) => BigGame(MessageID.Randev_BigGame_7_GenericA, fixture);

    public static Message RandevBigGameGenericB(Fixture fixture) => BigGame(MessageID.Randev_BigGame_8_GenericB, fixture);

    private static Message BigGame(MessageID id, Fixture fixture) =>
        MessageFactory.Create(Template(id), new MatchMessage { MessageFixture = new(fixture) });
}

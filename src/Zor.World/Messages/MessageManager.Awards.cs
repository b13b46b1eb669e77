namespace Zor.World;

/// <remarks>Messages about awards. Where players are listed, the winner comes first.</remarks>
public static partial class MessageManager
{
    public static void ClubPlayerMonth(IEnumerable<int> playerIds) =>
        Send(MessageID.Club_Player_Month, AwardType.ClubPlayerMonth, playerIds);

    public static void ClubPlayerYear(IEnumerable<int> playerIds) => Send(MessageID.Club_Player_Year, AwardType.ClubPlayerYear, playerIds);

    public static void LeaguePlayerMonth(short LeagueDataID, IEnumerable<int> top3, AwardType type) =>
        Send(MessageID.League_Player_Month, type, top3, LeagueDataID);

    public static void LeagueTeamMonth(short LeagueDataID, int ownPlayerCount) =>
        SendBestEleven(
            MessageID.League_Team_Month,
            new ClubMessage
            {
                LeagueID = LeagueDataID,
                OwnPlayerCount = ownPlayerCount,
                SeasonID = Game.GetInstance().g_season.SeasonID,
            }
        );

    public static void LeaguePlayerYear(short LeagueDataID, IEnumerable<int> top3) =>
        Send(MessageID.League_Player_Year, AwardType.LeaguePlayerYear, top3, LeagueDataID);

    public static void LeagueYoungPlayerYear(short LeagueDataID, IEnumerable<int> top3) =>
        Send(MessageID.League_Young_Player_Year, AwardType.LeagueYoungPlayerYear, top3, LeagueDataID);

    public static void LeagueTeamYear(short LeagueDataID, int ownPlayerCount) =>
        SendBestEleven(MessageID.League_Team_Year, new ClubMessage { LeagueID = LeagueDataID, OwnPlayerCount = ownPlayerCount });

    public static void LeagueGoldenGlove(short LeagueDataID, int winnerID) => Send(MessageID.League_Golden_Glove, LeagueDataID, winnerID);

    public static void LeagueGoldenBoot(short LeagueDataID, int winnerID) => Send(MessageID.League_Golden_Boot, LeagueDataID, winnerID);

    public static void LeaguePlaymaker(short LeagueDataID, int winnerID) => Send(MessageID.League_Playmaker, LeagueDataID, winnerID);

    /// <summary>
    /// Sends the team of the year of a continental competition. It only mentions the number of the user's players if his club has taken
    /// part.
    /// </summary>
    public static void ContiTeamYear(int ownPlayerCount, int competitionid)
    {
        if (!IsForUser(competitionid))
            return;
        SendBestEleven(
            MessageID.Conti_Team_Year,
            new ClubMessage
            {
                OwnPlayerCount = ownPlayerCount,
                CompetitionID = competitionid,
                CompetitionType = (int)CompetitionType.Continental,
            },
            Game.GetInstance().g_competitions[competitionid].ClubIDs.Contains(Game.GetCurrentUserClubID())
        );
    }

    public static void WorldPlayerYear(IEnumerable<int> players) => Send(MessageID.World_Player_Year, AwardType.WorldPlayerYear, players);

    public static void WorldGoalkeeperYear(IEnumerable<int> players) =>
        Send(MessageID.World_Goalkeeper_Year, AwardType.WorldGKYear, players);

    public static void Goal50() => Send(MessageID.Goal50, new ClubMessage());

    public static void ZoZeBestU19() => Send(MessageID.ZoZe_Best_U19, new ClubMessage());

    private static void SendBestEleven(MessageID id, ClubMessage about, bool hasTakenPart = true)
    {
        var template = Template(id);
        TextKey own = about.OwnPlayerCount > 0 ? "msg-best-eleven-own" : "msg-best-eleven-without-us";
        if (hasTakenPart)
            template.Lines.Add(own.Name);
        MessageFactory.Create(template, about);
    }

    private static void Send(MessageID id, AwardType award, IEnumerable<int> players, short league = 0) =>
        MessageFactory.Create(Template(id), new ClubMessage { AwardType = award, LeagueID = league }, Messages.CreatePlayerList(players));

    private static void Send(MessageID id, short league, int winner) =>
        MessageFactory.Create(Template(id), new ClubMessage { LeagueID = league }, new PlayerMessage { PlayerId = winner });
}

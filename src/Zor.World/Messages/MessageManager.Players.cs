namespace Zor.World;

/// <remarks>The players of the user's club.</remarks>
public static partial class MessageManager
{
    public static void ContractExpiry(List<int> playerIds) => Send(MessageID.Contract_Expiry, playerIds);

    public static void PlayerRetiringSoon(List<int> playerIds) =>
        Send(MessageID.Player_Retiring_Soon, playerIds, playerIds.Count > 1 ? 1 : 0);

    public static void PlayerRetired(int playerId, short clubId) =>
        Send(MessageID.Player_Retired, new PlayerMessage { PlayerId = playerId, ClubID = clubId });

    /// <summary>Tells the user that a player from his line-up has left.</summary>
    public static void TransferCausedLineupChange(int playerId) =>
        Send(MessageID.Transfer_Caused_Lineup_Change, new PlayerMessage { PlayerId = playerId });

    public static void PlayerReleased(int playerId)
    {
        var game = Game.GetInstance();
        if (!game.IsCreateClubSave || game.CurrentDate != game.StartDate)
            MessageFactory.Create(
                // A player who ends his career but is still in his national squad gets the usual text, because the user may still see him
                // play.
                Template(
                    MessageID.Player_Released,
                    Game.playerData(playerId) is { IsRetiring: true, IsInInternationalSquad: false } ? 1 : 0
                ),
                new PlayerMessage { PlayerId = playerId }
            );
    }

    public static void PlayerLeavesFreeAgent(int playerId) =>
        Send(MessageID.Player_Leaves_Free_Agent, new PlayerMessage { PlayerId = playerId, MessageDate = Game.GetInstance().CurrentDate });

    /// <param name="playerIds">The players who have just left for their national teams.</param>
    /// <param name="back">The day on which the last of them is available again.</param>
    public static void PlayersWithCountries(List<int> playerIds, DateTime back)
    {
        var players = Messages.CreatePlayerList(playerIds);
        var countries = players
            .GroupBy(player => Game.playerData(player.PlayerId).CountryDataID)
            .Select(men => $"{Messages.NamesOf(men)} ({InternationalTeam.GetName(men.Key)})");
        MessageFactory.Create(
            Template(MessageID.Players_With_Countries),
            players,
            known: new Replacements().Offer(Written.List(countries), "Call Ups").Offer(TimeDateHelpers.Write(back, "d MMMM"), "Date")
        );
    }

    public static void PlayersLowFitness(List<int> playerIds) =>
        Send(MessageID.Players_Low_Fitness, playerIds, playerIds.Count < 2 ? 1 : 0);

    /// <summary>Reports a player who was sent off. A match before the season bans nobody, and the letter says so.</summary>
    public static void PlayerBannedFromLastMatch(int playerId, int banLength, int competitionId, int competitionType, short opponentClubId)
    {
        bool isBanned = competitionType != (int)CompetitionType.PreSeasonComp;
        MessageFactory.Create(
            Template(
                isBanned && banLength < 2 ? MessageID.Player_Banned_From_Last_Match_Single : MessageID.Player_Banned_From_Last_Match,
                    // Each continental competition keeps its own bans, all others share theirs.
                    !isBanned ? 2
                    : competitionType == (int)CompetitionType.Continental ? 1
                    : 0
            ),
            new PlayerMessage
            {
                PlayerId = playerId,
                ClubID = opponentClubId,
                ClubID2 = opponentClubId,
                MessageBan = isBanned
                    ? new()
                    {
                        BanLength = banLength,
                        CompetitionID = competitionId,
                        CompetitionType = competitionType,
                    }
                    : null,
            }
        );
    }

    /// <summary>Reports a ban in a tournament of national teams. Each tournament has its own bans, like continental competitions.</summary>
    public static void PlayerBannedWithCountry(int playerId, int banLength, int competitionId, short opponent, bool hasCollectedYellows) =>
        MessageFactory.Create(
            Template(
                banLength < 2 ? MessageID.Player_Banned_From_Last_Match_Single : MessageID.Player_Banned_From_Last_Match,
                hasCollectedYellows ? 2 : 1
            ),
            new PlayerMessage
            {
                PlayerId = playerId,
                MessageBan = new()
                {
                    BanLength = banLength,
                    CompetitionID = competitionId,
                    CompetitionType = (int)CompetitionType.International,
                },
            },
            new Replacements()
                .Offer(InternationalTeam.GetName(opponent), "Opponent Club Name")
                .Offer(Helpers.GetTitleName((int)CompetitionType.International, competitionId), "Competition Name")
        );

    public static void PlayerInjuredFromLastMatch(int playerId, Injury injury, short opponentClubId) =>
        SendInjury(MessageID.Player_Injured_From_Last_Match, playerId, injury, opponentClubId);

    public static void PlayerInjuredWithCountry(int playerId, Injury injury, short opponent) =>
        SendInjury(MessageID.Player_Injured_From_Last_Match, playerId, injury, opponent: InternationalTeam.GetName(opponent));

    public static void PlayerInjuredFromTraining(int playerId, int days, int injuryId) =>
        SendInjury(MessageID.Player_Injured_From_Training, playerId, new() { length = days, type = injuryId });

    public static void PlayerLongTermInjured(int playerId, int days, int injuryId) =>
        SendInjury(MessageID.Player_Long_Term_Injured, playerId, new() { length = days, type = injuryId });

    /// <summary>The monthly letter about the players on loan. It names those who do not get a game.</summary>
    public static void LoanReport()
    {
        var idle = Game.GetInstance().g_trainingManager.IdleOnLoan;
        if (idle.Count == 0)
        {
            Send(MessageID.Loan_Report, new ClubMessage());
            return;
        }
        var template = Template(MessageID.Loan_Report);
        TextKey idleMonth = "msg-loan-report-idle";
        template.Lines.Add(idleMonth.Name);
        MessageFactory.Create(template, Messages.CreatePlayerList(idle));
    }

    /// <param name="id">The kind of message.</param>
    /// <param name="playerId">The injured player.</param>
    /// <param name="injury">The injury.</param>
    /// <param name="opponentClubId">The club against which it happened, if any.</param>
    /// <param name="opponent">The name of the opponent when it was no club.</param>
    private static void SendInjury(MessageID id, int playerId, Injury injury, short opponentClubId = -1, string? opponent = null)
    {
        var template = Template(id);
        var player = Game.playerData(playerId);
        template.Lines.InsertRange(1, Wordings.Fresh(Messages.RemarksOfPhysio(player, injury), new Moment { Player = player }));
        MessageFactory.Create(
            template,
            new PlayerMessage
            {
                PlayerId = playerId,
                PlayerInjury = injury,
                ClubID2 = opponentClubId,
            },
            Messages.CreateMatchList(Messages.GetInjuryFixtures(playerId)),
            opponent == null ? null : new Replacements().Offer(opponent, "Opponent Club Name")
        );
    }
}

namespace Zor.World;

/// <remarks>Carries a result into the world. Tables are not touched: they are counted anew from the played matches.</remarks>
public partial class Fixture
{
    public const byte SuspensionMatchesTwoYellows = 1;
    public const byte SuspensionMatchesRedCard = 3;
    public const byte SuspensionMatchesCollectedYellows = 1;

    /// <summary>Every so many yellow cards of a league's season cost a match.</summary>
    public const byte CollectedYellowsForSuspension = 5;

    private const byte WalkOverGoals = 5;
    private const int SeasonStartReminder = 202;
    private const int HoursToReminder = 12;
    private const int MatchesToLastReminder = 4;
    private const int LongInjury = 60;

    /// <summary>Later a match is old news: it brings neither messages nor money.</summary>
    private const int MinutesOfNews = 179;

    /// <summary>Whether the result has reached the world; a match whose result is taken back must lose this too.</summary>
    public bool isProcessed { get; set; }

    /// <summary>Who missed this match because of a ban. Players ask about a match in the hour after it, so this is not kept.</summary>
    public IReadOnlyList<int> Banned { get; private set; } = [];

    /// <summary>0 and 1 for the home and the away side when the user's club plays, else -1.</summary>
    private int UserSide =>
        UserTeamID is not (not 0 and var own) ? -1
        : HomeTeamID == own ? 0
        : 1;

    /// <summary>Each match counts once, however often it comes here.</summary>
    public void PostMatch(DateTime fixtureTime)
    {
        if (isProcessed)
            return;
        isProcessed = true;
        RestoreFromSQL();
        if (IsClubMode)
            PostMatchClub(fixtureTime);
        else
            PostMatchInternational();
    }

    public void PostMatchClub(DateTime fixtureTime)
    {
        var game = Game.GetInstance();
        int side = UserSide;
        var user = side < 0 ? null : game.CurrentManagedClub;
        if (!isPlayed && side >= 0)
            WalkOver(side);

        var type = (CompetitionType)competitiontype;
        if (type == CompetitionType.League)
            AfterLeagueMatch(user);
        else if (type == CompetitionType.Friendly && user != null)
            AfterFriendly(user);

        if (user != null)
        {
            if (user.LatestFixturePlayedDate < fixtureTime)
                user.LatestFixturePlayedDate = fixtureTime;
            ReportLowFitness(side);
        }
        ProcessInjuries(fixtureTime, user);
        ReduceMatchBans();
        if (type != CompetitionType.Friendly)
            ProcessSuspensions(fixtureTime, side, user?.ClubID ?? 0, user == null ? null : Club.GetPlayers(user.ClubID).players);
        if (user != null && IsRecent(fixtureTime))
            Economy.ApplyPostMatchFinanaces(side == 0, attendance, type);
        PlayerClubCareerStatsManager.GetInstance().RecordAllPlayerStats(this);
        if (!isPlayed)
            isPlayed = true;
        if (user != null)
        {
            user.PostMatch(this);
            game.NumGamesPlayedThisSave++;
        }
        TellCompetition(type, fixtureTime);
    }

    /// <summary>One match served by everybody of both clubs who is banned.</summary>
    public void ReduceMatchBans()
    {
        if (
            (CompetitionType)competitiontype is CompetitionType.Friendly or CompetitionType.PreSeasonComp
            || FindBans() is not { Count: > 0 } bans
        )
            return;
        if (UserSide >= 0)
            Banned = [.. bans.Keys];
        ReduceMatchBan(bans, Club.GetPlayers(HomeTeamID).players);
        ReduceMatchBan(bans, Club.GetPlayers(AwayTeamID).players);
    }

    public static void ReduceMatchBan(OrderedDictionary<int, int> bans, List<int> players)
    {
        foreach (int id in players)
            if (bans.TryGetValue(id, out int matches))
            {
                if (matches > 1)
                    bans[id] = matches - 1;
                else
                    bans.Remove(id);
            }
    }

    /// <param name="managedClubIndex">The side of the user's club, -1 when it does not play; his players are then unknown.</param>
    public void ProcessSuspensions(DateTime fixtureTime, int managedClubIndex, short managedClubId, List<int>? managedClubPlayerList)
    {
        foreach (var card in red)
            Ban(card.playerid, countYellowForPlayer(card.playerid) >= 2 ? SuspensionMatchesTwoYellows : SuspensionMatchesRedCard, false);
        foreach (var card in yellow.FindAll(HasCollectedTooMany))
            Ban(card.playerid, SuspensionMatchesCollectedYellows, true);

        void Ban(int player, int matches, bool hasCollectedYellows)
        {
            if (competitiontype != (int)CompetitionType.PreSeasonComp && FindBans() is { } bans)
                bans[player] = matches;
            if (managedClubIndex >= 0 && managedClubPlayerList!.Contains(player) && IsRecent(fixtureTime))
                MessageManager.PlayerBannedFromLastMatch(
                    player,
                    matches,
                    CompetitionID,
                    competitiontype,
                    OpponentId(managedClubId),
                    hasCollectedYellows
                );
        }
    }

    /// <summary>This match is not counted yet. Who was sent off in it has his ban already.</summary>
    private bool HasCollectedTooMany(GameEvent card)
    {
        if (competitiontype != (int)CompetitionType.League || red.Exists(sentOff => sentOff.playerid == card.playerid))
            return false;
        var player = Game.playerData(card.playerid);
        int before = player.HasCareerStats ? player.CareerStats.CurrentLeagueStats(CompetitionID)?.GetStat(StatType.Yellows) ?? 0 : 0;
        return (before + 1) % CollectedYellowsForSuspension == 0;
    }

    private static bool IsRecent(DateTime fixtureTime) => (Game.GetInstance().CurrentDate - fixtureTime).TotalMinutes <= MinutesOfNews;

    /// <summary>The bans that hold for this match: those of its country, or of its continental competition.</summary>
    private OrderedDictionary<int, int>? FindBans() =>
        competitiontype == (int)CompetitionType.Continental
            ? Game.GetInstance().g_competitions.GetValueOrDefault(CompetitionID)?.MatchBan
            : Game.GetInstance().g_association.GetValueOrDefault(countryid)?.MatchBan;

    /// <summary>A match of the user's that nobody has played counts as won by him.</summary>
    private void WalkOver(int side)
    {
        if (fixtureClubs == null)
            InitPreMatch();
        SetPosession(50, 50);
        Score(side, WalkOverGoals);
        Score(1 - side, 0);
    }

    private void AfterLeagueMatch(ManagedClub? user)
    {
        if (countryid == Association.UnitedStatesID && MLSPlayoffs.Instance.isMLSPlayoffsActive)
            return;
        if (user != null && Game.CurrentUserClubData!.NumberOfGamesPlayedThisSeason == MatchesToLastReminder)
            NotificationController.CancelNotificationByType(SeasonStartReminder);
        Game.clubData(HomeTeamID)!.PostFixtureManagerCheck(homeScore, awayScore, AwayTeamID);
        Game.clubData(AwayTeamID)!.PostFixtureManagerCheck(awayScore, homeScore, HomeTeamID);
    }

    private void AfterFriendly(ManagedClub user)
    {
        user.FirstGameNotifications();
        if (FixtureListHelpers.GetNextFixtureForTeam(user.ClubID, GameMode.Club)?.fixture.competitiontype != (int)CompetitionType.League)
            return;
        string text = Translation.TemplateReplace(
            Translation.GetText("push-notification-season-start"),
            new Dictionary<string, string> { ["Club Name"] = Club.GetName(OpponentId(user.ClubID), false, false) }
        );
        NotificationController.ScheduleNotification(TimeSpan.FromHours(HoursToReminder), Constants.GameNameLong, text, SeasonStartReminder);
    }

    private void ReportLowFitness(int side)
    {
        if (fixtureClubs is not { } sides)
            return;
        var tired = sides[side]
            .playerFixtureData.Where(line => line.Id != 0 && Game.playerData(line.Id).Fitness < PlayerData.FitnessLowWarningMessageAmount)
            .Select(line => line.Id)
            .ToList();
        if (tired.Count > 0)
            MessageManager.PlayersLowFitness(tired);
    }

    /// <summary>Only those of the user's country are remembered.</summary>
    private void ProcessInjuries(DateTime fixtureTime, ManagedClub? user)
    {
        int country = Game.CurrentUserClubData?.AssociationID ?? 0;
        foreach (var entry in injury)
        {
            var player = Game.playerData(entry.playerid);
            if (player.AssociationID != country)
                continue;
            Game.GetInstance().g_injuredPlayers.AddPlayerInjury(entry.playerid, fixtureTime, fixtureTime.AddDays(entry.length), entry.type);
            if (user == null || player.ClubId != user.ClubID || !IsRecent(fixtureTime))
                continue;
            MessageManager.PlayerInjuredFromLastMatch(entry.playerid, entry, OpponentId(user.ClubID));
            if (entry.length > LongInjury)
                MessageManager.PlayerLongTermInjured(entry.playerid, entry.length, entry.type);
            player.ReduceFitnessForInjury(entry.length);
        }
    }

    private void TellCompetition(CompetitionType type, DateTime fixtureTime)
    {
        switch (type)
        {
            case CompetitionType.Cup:
                Cup.PostFixture(this, fixtureTime);
                break;
            case CompetitionType.Continental:
                Competition.PostFixture(this, fixtureTime);
                break;
            case CompetitionType.PromotionPlayoff:
                PromotionPlayOffPostFixture();
                break;
            case CompetitionType.RelegationPlayoff:
                RelegationPlayOffPostFixture();
                break;
            case CompetitionType.PreSeasonComp:
                PreSeason.preSeasonSelectedEvent?.UpdateTableWithMatchResult(this);
                break;
        }
    }
}

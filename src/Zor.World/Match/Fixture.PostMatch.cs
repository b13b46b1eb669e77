namespace Zor.World;

/// <remarks>Applies the result of a match to clubs and players. Tables are left out: they are counted from the played matches.</remarks>
public partial class Fixture
{
    private const byte WalkOverGoals = 5;
    private const int SeasonStartReminder = 202;
    private const int HoursToReminder = 12;
    private const int MatchesToLastReminder = 4;
    private const int LongInjury = 60;

    /// <summary>After this many minutes a result is old: it brings neither messages nor money.</summary>
    private const int MinutesOfNews = 179;

    /// <summary>Whether the result was applied. Code that takes a result back must reset this too.</summary>
    public bool isProcessed { get; set; }

    /// <summary>The side of the user's team: 0 at home, 1 away, -1 when it does not play.</summary>
    private int UserSide =>
        UserTeamID is not (not 0 and var own) ? -1
        : HomeTeamID == own ? 0
        : 1;

    /// <summary>Applies the result, but only once, however often it is called.</summary>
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
            Economy.ApplyPostMatchFinanaces(side == 0, attendance, Occasion);
        PlayerClubCareerStatsManager.GetInstance().RecordAllPlayerStats(this);
        CountAbsent();
        if (!isPlayed)
            isPlayed = true;
        if (user != null)
        {
            user.PostMatch(this);
            game.NumGamesPlayedThisSave++;
        }
        TellCompetition(type, fixtureTime);
    }

    private static bool IsRecent(DateTime fixtureTime) => (Game.GetInstance().CurrentDate - fixtureTime).TotalMinutes <= MinutesOfNews;

    /// <summary>Gives the user the win in a match of his that was never played.</summary>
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
            .playerFixtureData.Where(line =>
                line.Id != 0
                && Game.playerData(line.Id).Fitness < PlayerData.FitnessLowWarningMessageAmount
                // Injured players are left out, because another message tells the user about them.
                && !injury.Exists(hurt => hurt.playerid == line.Id)
            )
            .Select(line => line.Id)
            .ToList();
        if (tired.Count > 0)
            MessageManager.PlayersLowFitness(tired);
    }

    /// <summary>Stores the injuries of players of the user's country only.</summary>
    private void ProcessInjuries(DateTime fixtureTime, ManagedClub? user)
    {
        int country = Game.CurrentUserClubAssociationID;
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

    private void CountAbsent()
    {
        int association = Club.GetAssociationID(HomeTeamID);
        absent.ForEach(player => player.NotAvailableForMatch(association, competitiontype, CompetitionID));
        absent = [];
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

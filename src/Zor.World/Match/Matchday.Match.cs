namespace Zor.World;

/// <remarks>The user's match, and the world's matches around it.</remarks>
public partial class Matchday
{
    private static readonly TimeSpan Afternoon = TimeSpan.FromHours(2);

    private void FlowMatchDay()
    {
        if (!RegrabFixture() && !RecoverFixture())
        {
            FlowPosition = FlowPosition.BringUptodate;
            return;
        }
        var fixture = Game.g_matchday_nextfix!;
        SaveSeed = Game.Random.GetSeed();
        Game.g_fixtureTime = Game.CurrentDate;
        SetLiveScoreDataForMatchDay(fixture);
        fixture.PreFixture(Game.CurrentDate);
        if (World.Game.LastUserClub!.MatchdayType == MatchdayType.Full3D)
        {
            PlayFullMatchEngine();
            return;
        }
        EngineQuick.PlayFixture(fixture, Game.CurrentDate);
        ProcessAfterMatchDay();
    }

    /// <summary>The match of this hour may already have a result that the user has not played for.</summary>
    private bool RecoverFixture()
    {
        if (Game.CustomerHasUnplayedMatchToday() != null)
            return Game.g_matchday_nextfix is { IsPlayed: false };
        Debug.LogError(
            "Matchday.Process(). Detected that the current game time is equal to or earlier than a fixtureset that has already been played out"
        );
        Game.SetTodayFixtureSetToUnplayed(Game.CurrentManagedClubId);
        return RegrabFixture();
    }

    /// <summary>The result goes out into the world, and the user sees the report.</summary>
    public void ProcessAfterMatchDay()
    {
        var fixture = Game.g_matchday_nextfix!;
        // The match itself may cost him his post.
        short own = fixture.UserTeamID;
        fixture.PostMatch(Game.CurrentDate);
        Helpers.calculateTableEntries();
        Game.Random.SetSeed(SaveSeed);
        FlowPosition = FlowPosition.BringUptodate;
        Game.App.ForgetMatchPages();
        Shell.Current.ChangeScreen(Constants.MATCH_REPORT_SCREEN, fixture);
        if (!IsAutomatic)
            (LevelUpScreen.PlayedFix, LevelUpScreen.AwardedXP) = (fixture, false);
        Game.App.matchdayBoost = null;
        Game.App.NumGamesPlayedThisSession++;
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, Settings.GetInt(Constants.PREFS_GAMES_PLAYED) + 1);

        AnalyticsController.TrackMatchCompleteEvent(fixture, own);

        short opponent = fixture.OpponentId(own);
        if (
            (CompetitionType)fixture.competitiontype
            is not (CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp)
        )
        {
            var (result, entry) = fixture.GetFixtureResultForTeam(own) switch
            {
                Fixture.FixtureResult.Win => (MatchResult.Win, "matchResultWin"),
                Fixture.FixtureResult.Lose => (MatchResult.Lose, "matchResultLose"),
                _ => (MatchResult.Draw, "matchResultDraw"),
            };
            UpdateManagerProfile(own, opponent, result, fixture);
            AnalyticsController.LogEvent(entry);
        }
        if (fixture.IsClubMode && own == fixture.HomeTeamID && fixture.stadiumid == Club.GetStadiumDataID(own))
            Game.ManagedClubProfile.PlayedHomeMatch(fixture);
        else if (fixture.IsInternationalMode && own == fixture.HomeTeamID)
            Game.ManagedInternationalTeamProfile.PlayedHomeMatch(fixture);
    }

    public static void UpdateManagerProfile(short usersClubID, short oppClubID, MatchResult result, Fixture fixture)
    {
        if (!fixture.IsClubMode)
        {
            Game.ManagedInternationalTeamProfile.PostMatch(result, usersClubID, oppClubID);
            return;
        }
        Game.CurrentUserClubData!.PostMatch(result);
        Game.ManagedClubProfile.PostMatch(result, usersClubID, oppClubID);
    }

    /// <summary>Plays everybody else's matches of these hours and lets the afternoon pass.</summary>
    private void FlowBringUptodate()
    {
        Calendar.BringUpToDate();
        RunMissedFixtures();
        // The user's own match is not among those that move these dates on.
        Calendar.UpdateUnplayedFixtureDateForDisplayAndCustomer(Game.CurrentDate);
        PassTime(Afternoon);
        TurnToOwnMatch();
        Loop.TryPauseGameLoopForMatchdayResultsScreen();
        FlowPosition = FlowPosition.Finish;
        ScheduleNextMatchReminders();
        if (Game.g_matchday_nextfix is not { } played)
            return;
        Game.g_matchday_nextfix = null;
        if (!IsAutomatic)
            Save.SaveData();
        // After a match of his country the men of his club are still on their way home.
        if (played.IsClubMode)
            CheckManagedPlayerAvailability(FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club));
    }

    /// <summary>Matches that begin while the last ones are still on belong to the same results.</summary>
    private static void RunMissedFixtures()
    {
        while (true)
        {
            var now = Game.CurrentDate;
            if (Game.CustomerHasUnplayedMatchToday() is { } own && own.Time <= now + Afternoon)
            {
                if (own.Time > now.AddHours(1))
                    Game.CurrentDate = now.AddHours(1);
                return;
            }
            if (Calendar.UnplayedScheduleDateForDisplay is var next && (next == DateTime.MinValue || next > now + Afternoon))
                return;
            Game.CurrentDate = now.AddHours(1);
            Calendar.BringUpToDate();
        }
    }

    /// <summary>Never past the kick-off of the user's own next match, which he would miss. His country may play at the very hour of his club.</summary>
    private static void PassTime(TimeSpan time)
    {
        var now = Game.CurrentDate;
        var own = Calendar.UnplayedScheduleDateForCustomer;
        Game.CurrentDate = own >= now && own < now + time ? own : now + time;
    }

    private void FlowFinish()
    {
        Game.g_bringUpToDate = false;
        FlowPosition = FlowPosition.Breakout;
    }

    private static void ScheduleNextMatchReminders()
    {
        short own = Game.GetCurrentUserClubID();
        if (FixtureListHelpers.GetNextFixtureForTeam(own, GameMode.Club) is { } next)
            NotificationController.ScheduleNextMatchReminders(
                Club.GetName(own, false, false),
                Club.GetName(next.fixture.OpponentId(own), false, false)
            );
    }
}

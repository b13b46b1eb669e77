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

    /// <summary>Makes the user's match playable again if it has a result although he has not played it.</summary>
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

    /// <summary>Applies the result and shows the user the report.</summary>
    public void ProcessAfterMatchDay()
    {
        var fixture = Game.g_matchday_nextfix!;
        // The user may lose his job through the result, so his team is read before it is applied.
        short own = fixture.UserTeamID;
        fixture.PostMatch(Game.CurrentDate);
        Helpers.calculateTableEntries();
        Game.Random.SetSeed(SaveSeed);
        Season.TellOfChampions();
        FlowPosition = FlowPosition.BringUptodate;
        Game.App.ForgetMatchPages();
        Shell.Current.ChangeScreen(Constants.MATCH_REPORT_SCREEN, fixture);
        if (!IsAutomatic)
            (LevelUpScreen.PlayedFix, LevelUpScreen.AwardedXP) = (fixture, false);
        Game.App.matchdayBoost = null;
        Game.App.NumGamesPlayedThisSession++;
        foreach (string count in (string[])[Constants.PREFS_GAMES_PLAYED, Constants.PREFS_MATCHES_SINCE_REVIEW])
            Settings.SetInt(count, Settings.GetInt(count) + 1);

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

    /// <summary>Plays all other matches of these hours and moves the clock to the evening.</summary>
    private void FlowBringUptodate()
    {
        Calendar.BringUpToDate();
        RunMissedFixtures();
        // The user's own match was played separately, so the next dates are updated here.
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
        // After a match of the national team, the club's players are still travelling home, so the squad is not checked.
        if (played.IsClubMode)
            CheckManagedPlayerAvailability(FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club));
    }

    /// <summary>Also plays the matches that begin during the others, so that the results page shows them together.</summary>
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

    /// <summary>Moves the clock on, but never past the user's next match. His country may play at the same hour as his club.</summary>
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

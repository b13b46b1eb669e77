using ME;

namespace Zor.World;

/// <remarks>The match that the user watches, which the match engine plays.</remarks>
public partial class Matchday
{
    /// <summary>Applies the result of the user's match, so that the calendar can go on.</summary>
    public void FinishFullMatch()
    {
        ForgetMatch();
        if (Game.g_matchday_nextfix is { IsUserTeamInvolved: true } fixture)
            AddFixtureClubMessages(fixture, Game.CurrentDate);
        ProcessAfterMatchDay();
        GlobalStats.Instance.hasFromCurrentMatch = false;
    }

    /// <summary>Plays the user's match as a quick match, because the match engine has failed.</summary>
    public void DecideQuickly()
    {
        ForgetMatch();
        var fixture = Game.g_matchday_nextfix!;
        // The engine may have changed the sides, so the match is prepared again.
        Game.Random.SetSeed(SaveSeed);
        fixture.PreFixture(Game.CurrentDate);
        EngineQuick.PlayFixture(fixture, Game.CurrentDate);
        ProcessAfterMatchDay();
    }

    /// <summary>Forgets the injuries and red cards of the match, so that they don't affect the next match that is prepared.</summary>
    private static void ForgetMatch()
    {
        Game.App.ReturningFromMatchday = false;
        (Game.g_tacticinfo, Game.g_tacticaction) = (new(), new());
    }

    private void PlayFullMatchEngine()
    {
        SeController match;
        try
        {
            match = new SeController(
                new MatchDayLoaderZorSP().LoadMatchdayData(
                    Game.g_matchday_nextfix!,
                    Game.g_fixtureTime,
                    SaveSeed,
                    Game.g_tm[0],
                    Game.g_tm[1]
                )
            );
        }
        catch (MatchInputException fault)
        {
            Debug.LogException(fault);
            Shell.Current.ShowToast(Translation.GetText("match-without-pictures"), ToastKind.Bad);
            DecideQuickly();
            return;
        }
        Game.App.ReturningFromMatchday = true;
        if (App.SkipMatch)
            AnalyticsController.LogEvent("matchQuickPlay");
        if (Game.g_matchday_nextfix is { IsClubMode: true } fixture && Game.CurrentUserClub is { } own)
            AnalyticsController.LogEvent(
                "matchStart",
                EventParam.ClubName,
                EventParam.GameMode,
                EventParam.RatingDifference(fixture, own.ClubID)
            );
        Shell.Current.ShowMatch(match);
    }
}

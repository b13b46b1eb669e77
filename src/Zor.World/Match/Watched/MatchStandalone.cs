using ME;

namespace Zor.World;

/// <summary>A match outside the calendar: any two clubs in a final, played by the whole engine. The career goes on as if it had never been.</summary>
public static class MatchStandalone
{
    /// <summary>A cup that has no other match.</summary>
    public const int CupID = -2;

    private static Game Game => World.Game.GetInstance();

    /// <summary>Opens it in the window; its report follows at the end.</summary>
    /// <param name="homeWay">Which of the ready-made ways to play the hosts begin with; nothing for their own.</param>
    /// <param name="awayWay">The same for the visitors.</param>
    /// <exception cref="MatchInputException">One of the clubs cannot field a side.</exception>
    public static Fixture Play(short homeTeam, short awayTeam, int? homeWay = null, int? awayWay = null)
    {
        var now = Game.CurrentDate;
        int seed = Game.Random.GetSeed();
        // Of all finals, those before a season need no competition behind them.
        var fixture = new Fixture
        {
            competitiontype = (int)CompetitionType.PreSeasonComp,
            CompetitionID = CupID,
            finalCompetitionFixture = true,
            Time = now,
        };
        fixture.SetTeams(homeTeam, awayTeam);
        fixture.stadiumid = Game.clubData(homeTeam)!.StadiumDataID;
        bool picksItself = App.debugAutoPickTeam;
        // Nobody is asked to replace a man who cannot play.
        App.debugAutoPickTeam |= (Game.CurrentUserClub?.currentTactics.lineUp ?? []).Any(id =>
            id > 0 && World.Game.playerData(id).AbsenceFrom(fixture) != null
        );
        fixture.PreFixture(now);
        App.debugAutoPickTeam = picksItself;
        var fitness = Game.CurrentUserClubData?.squad.playerData.ConvertAll(player => (player, player.Fitness)) ?? [];
        var match = new MatchDayLoaderZorSP(Finish).LoadMatchdayData(fixture, now, seed, Game.g_tm[0], Game.g_tm[1]);
        Lead(match.matchFixture.SeFixture.home.inst, homeWay);
        Lead(match.matchFixture.SeFixture.away.inst, awayWay);
        (match.g_LiveScores, match.g_LiveTable, match.g_allGames) = ([], [], []);
        var controller = new SeController(match);
        Game.App.ReturningFromMatchday = true;
        Shell.Current.ShowMatch(controller);
        return fixture;

        static void Lead(cInstructions inst, int? way)
        {
            if (way is { } chosen)
                TacticsPresetController.InitPresetInstructions(inst)[chosen].Give(inst);
        }

        void Finish()
        {
            Game.App.ReturningFromMatchday = false;
            GlobalStats.Instance.hasFromCurrentMatch = false;
            (Game.g_tacticinfo, Game.g_tacticaction) = (new(), new());
            foreach (var (player, before) in fitness)
                player.SetFitness(before);
            Game.Random.SetSeed(seed);
            Shell.Current.ChangeScreen(Constants.MATCH_REPORT_SCREEN, fixture);
        }
    }
}

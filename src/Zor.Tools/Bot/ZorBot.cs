using Avalonia.Input;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a career through the real window, day after day, and reports its findings.</summary>
public sealed partial class ZorBot
{
    /// <summary>If so many presses of Continue lead to no other day or page, the game is stuck.</summary>
    private const int MostIdlePresses = 12;

    private const int Noon = 12;

    private readonly Driver driver;
    private readonly BotReport report;
    private readonly BotPlan plan;
    private readonly BotDialogs dialogs;
    private readonly BotMatch matches;
    private readonly BotOffice office;
    private readonly BotCountry country;
    private readonly BotAlbum album;
    private readonly BotTour? tour;
    private readonly BotTrial? trial;
    private readonly ZorProfiler profiler;
    private int reloadAt;
    private UserFootball? compared;
    private bool isCheckDue = true;

    public ZorBot(Driver driver, BotReport report, BotPlan plan, ZorProfiler profiler)
    {
        (this.driver, this.report, this.plan, this.profiler) = (driver, report, plan, profiler);
        reloadAt = plan.ReloadEvery;
        album = new BotAlbum(driver, report, plan.Folder);
        dialogs = new BotDialogs(driver, report, album);
        matches = new BotMatch(driver, report, dialogs, plan);
        country = new BotCountry(driver, report, dialogs, album, plan);
        office = new BotOffice(driver, report, dialogs, album, country, plan.Hurries);
        trial = plan.Twice ? new BotTrial(driver, album, dialogs) : null;
        tour = plan.Looks ? new BotTour(driver, album, dialogs) : null;
    }

    public int MatchesPlayed => matches.Count;

    /// <summary>Plays the whole run.</summary>
    public void Play()
    {
        driver.Settle();
        album.Visit();
        if (plan.Turns > TimeSpan.Zero)
        {
            TakeTurns();
            return;
        }
        if (plan.Continues)
            LoadGame();
        else
            StartNewGame();
        if (plan.Wild > TimeSpan.Zero)
        {
            GoWild();
            return;
        }
        // On a slow machine two presses would sometimes count as one double click, and every run has to be the same.
        if (trial == null)
            driver.Look(() => Stage.Current!.SecondPress.LongestDoubleClick = TimeSpan.Zero);
        var ledger = driver.Look(() => BotLedger.Open(report));
        var truth = driver.Look(() =>
            new TruthWatch(finding => report.Find(FormattableString.Invariant(finding))) { Contradiction = KeyPoints.FindContradiction }
        );
        int idle = 0;
        var (day, page) = Now();
        while (day < plan.Career.End)
        {
            WaitForWorld();
            album.Visit();
            HoldIfAsked();
            Step();
            driver.Do(truth.Check);
            var now = Now();
            if (now.Day.Month != day.Month)
            {
                profiler.EndMonth(day);
                isCheckDue = true;
                if (driver.Look(() => UserFootball.IsSeasonOver(Game.GetInstance())))
                    CompareFootball();
            }
            // Later on a match day some results are still missing, so the check waits until the next morning.
            if (isCheckDue && now.Day.Hour < Noon)
                Validate();
            idle = now == (day, page) ? idle + 1 : 0;
            (day, page) = now;
            if (idle < MostIdlePresses)
                continue;
            if (driver.IsActiveInHierarchy("GameOverText"))
                report.Tell("the club is bankrupt, and the user has nothing left to rescue it");
            else
                report.Find($"the game does not go on at {Where()}");
            return;
        }
        WaitForWorld();
        if (plan.MostMemory is { } most)
        {
            driver.TryClick("ClubButton");
            profiler.Rest(most);
        }
        if (plan.Continues)
            SaveGame();
        CompareFootball();
        country.TellTitles();
        report.Tell(driver.Look(ledger.Close));
        report.Step(driver.Look(() => $"end with the people {PeopleFingerprint.Of(Game.GetInstance())}"));
        report.Tell(
            driver.Look(() => $"{Game.GetInstance().CurrentDate:yyyy-MM-dd HH:mm}, fingerprint {CareerFingerprint.Of(Game.GetInstance())}")
        );
        if (trial != null)
        {
            GoToTitle();
            trial.WorkAtTitle();
        }
    }

    /// <summary>A key in the console holds the bot before its next step, and another one lets it go on.</summary>
    private static void HoldIfAsked()
    {
        if (Console.IsInputRedirected || !Console.KeyAvailable)
            return;
        Console.ReadKey(intercept: true);
        Console.WriteLine("The bot waits. Any key lets it go on.");
        Console.ReadKey(intercept: true);
    }

    /// <summary>Does what the game asks for. If it asks for nothing, the bot presses Continue.</summary>
    private void Step()
    {
        if (dialogs.AnswerTop())
            return;
        // In a career that was created by a tool, the game asks for the manager's type later.
        if (driver.IsActiveInHierarchy("ManagerSelect"))
        {
            AnswerFirstQuestions();
            return;
        }
        switch (driver.Look(() => UI.Current?.g_currentscreen ?? -1))
        {
            case -1:
                report.Find("the career has ended");
                LoadGame();
                return;
            case Constants.MATCH_SCREEN:
                matches.Play();
                return;
            case Constants.MATCH_PREVIEW_SCREEEN:
                matches.Begin();
                return;
            case Constants.TACTICS_SCREEN when driver.Look(() => Game.GetInstance().Matchday.FlowPosition == FlowPosition.Tactics):
                driver.TryClick("AutoPickButton");
                break;
            case Constants.CUP_DRAW_SCREEN when driver.TryClick("cup-draw-complete") || driver.TryClick("cup-draw-finish"):
                return;
            case not Constants.END_OF_SEASON_SCREEN when driver.Look(() => Game.GetInstance().Matchday.FlowPosition == FlowPosition.Off):
                office.AnswerLetters();
                office.Work();
                tour?.Walk();
                trial?.Work();
                if (plan.ReloadEvery > 0 && matches.Count >= reloadAt)
                {
                    reloadAt = matches.Count + plan.ReloadEvery;
                    LoadGame();
                }
                // The bot always continues from the club's page, so that every run is the same whichever pages it has looked at.
                if (driver.Look(() => UI.Current!.g_currentscreen != Constants.CLUB_OVERVIEW_SCREEN))
                    driver.TryClick("ClubButton");
                break;
        }
        if (!dialogs.AnswerTop())
            driver.Click("ContinueBtn");
    }

    /// <summary>Holds the user's league matches, which the engine has played, against those of the other clubs.</summary>
    private void CompareFootball()
    {
        var now = driver.Look(() => UserFootball.Of(Game.GetInstance()));
        if (now == null || now == compared)
            return;
        compared = now;
        report.Tell($"{now}");
        if (now.FindFault() is { } fault)
            report.Find(fault);
    }

    /// <summary>Checks the links between players, clubs and matches.</summary>
    private void Validate()
    {
        isCheckDue = false;
        var check = new ValidateGameState();
        driver.Do(() =>
        {
            check.ValidatePlayersAndClubs();
            check.ValidateFixtures();
            check.ValidateNations();
        });
        foreach (string finding in check.Findings)
            report.Find(finding);
    }

    private void WaitForWorld()
    {
        if (!driver.WaitFor(() => !StallWatch.IsSignShown))
            report.Find("the calendar runs for more than a minute");
        driver.Settle();
    }

    private (DateTime Day, int Page) Now()
    {
        var now = driver.Look(() => (Game.instance?.CurrentDate ?? default, UI.Current?.g_currentscreen ?? -1));
        profiler.Enter(now.Item2 == Constants.MATCH_SCREEN ? "Match" : "SP_Generated_Scene");
        report.Place = $"{now.Item1:yyyy-MM-dd HH:mm}, page {now.Item2}";
        return now;
    }

    private string Where() =>
        driver.Look(() =>
            $"page {UI.Current?.g_currentscreen}, {Game.instance?.Matchday.FlowPosition}, dialog {(ModalController.Instance.Top is { } top ? Zor.Desktop.Node.GetId(top) : "none")}"
        );
}

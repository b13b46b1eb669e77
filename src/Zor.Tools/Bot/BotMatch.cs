using Avalonia.Input;
using Avalonia.VisualTree;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays the user's matches from the preview to the report. Some are watched in full, of the others only the goals.</summary>
public sealed class BotMatch(Driver driver, BotReport report, BotDialogs dialogs, BotPlan plan)
{
    /// <summary>How many seconds pass on the window's clock in one step. Longer steps would not make the match faster.</summary>
    private const double Frame = .25;

    private const int MostFrames = 60_000;

    /// <summary>The second of the match at which the bot makes a substitution.</summary>
    private const float ChangeAt = 60 * 60;

    private static readonly string[] Buttons = ["ToReport", "PlayOn", "Skip", "ConfirmTactics"];

    private bool hasChanged;

    /// <summary>How many matches have begun.</summary>
    public int Count { get; private set; }

    private bool IsWatched => plan.WatchEvery > 0 && (Count - 1) % plan.WatchEvery == 0;

    public void Begin()
    {
        Count++;
        if (plan.WinsWithCountry)
            Game.debugForceResults = driver.Look(() => Game.GetInstance().g_matchday_nextfix is { IsInternationalMode: true })
                ? Game.DebugForceResults.WIN
                : Game.DebugForceResults.OFF;
        if (driver.TryClick("ButtonBoost0"))
            dialogs.AnswerAll();
        Driver.Read();
        driver.Click(IsWatched ? "ContinueBtn" : "QuickPlay");
        driver.WaitFor(() => UI.Current is { IsBusy: false });
        driver.Settle();
    }

    /// <summary>Lets a running match go on by one step.</summary>
    public void Pass() => driver.Pass(Frame, Frame);

    /// <summary>Leaves the match by any button that does so. One that was paused before the kick-off has to go on first.</summary>
    public void Leave()
    {
        if (!Buttons.Concat(["SkipToEnd", "Resume"]).Any(driver.TryClick))
            driver.Strike(Key.Escape);
        Pass();
    }

    public void Play()
    {
        if (!IsWatched)
        {
            // Before the kick-off and over the tactics of a break there is no end to skip to.
            for (int frame = 0; frame < MostFrames && !driver.TryClick("SkipToEnd"); frame++)
            {
                driver.TryClick("ConfirmTactics");
                Pass();
            }
        }
        else
        {
            Watch();
        }
        driver.WaitFor(() => UI.Current is { IsBusy: false });
        driver.Settle();
    }

    /// <summary>Presses the buttons that the match waits for, and makes a substitution at a minute that is the same in every run.</summary>
    private void Watch()
    {
        report.Step("watch the match");
        hasChanged = false;
        driver.TryClick("Speed4");
        for (int frame = 0; frame < MostFrames; frame++)
        {
            Pass();
            switch (driver.Look(Wish))
            {
                case "ToReport":
                    driver.Click("ToReport");
                    return;
                case "TacticsBtn":
                    hasChanged = true;
                    Substitute();
                    break;
                case { } button:
                    driver.TryClick(button);
                    break;
            }
        }
        report.Find("a watched match does not end", driver.Look(Situation));
        driver.Click("SkipToEnd");
    }

    /// <summary>The button that the match waits for; null when there is none.</summary>
    private string? Wish()
    {
        if (Buttons.FirstOrDefault(id => Driver.Scope.FindShown(id) is { IsEffectivelyEnabled: true }) is { } button)
            return button;
        return
            !hasChanged
            && Driver.Scope.FindDescendantOfType<MatchPage>()?.Controller is { AreTacticsOpen: true } match
            && match.Clock >= ChangeAt
            ? "TacticsBtn"
            : null;
    }

    private static string Situation() =>
        Driver.Scope.FindDescendantOfType<MatchPage>()?.Controller is { } match
            ? $"at {match.ClockText}, {(match.IsMatchPaused ? "paused" : "running")}, {match.Break}, {match.CutScene}"
            : "no match is open";

    /// <summary>Brings on the first player of the bench for the last one of the eleven.</summary>
    private void Substitute()
    {
        if (!driver.Click("TacticsBtn") || !driver.IsActiveInHierarchy("ConfirmTactics"))
            return;
        var (on, off) = driver.Look(() =>
            (
                Driver.Scope.GetVisualDescendants().OfType<PlayerTile>().FirstOrDefault(tile => tile.IsEffectivelyVisible),
                Driver.Scope.GetVisualDescendants().OfType<PlayerToken>().LastOrDefault(token => token.IsEffectivelyVisible)
            )
        );
        if (on != null && off != null)
            driver.Drag(on, off);
        driver.Click("ConfirmTactics");
    }
}

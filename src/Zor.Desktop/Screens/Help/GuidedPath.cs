using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Leads a newcomer from his first day to the report of his first match: one line at the foot of the page says what comes next.
/// </summary>
public sealed class GuidedPath : Border
{
    private const string StepKey = "GuidedPath";

    private readonly RichText words = new() { FontSize = 15, VerticalAlignment = VerticalAlignment.Center };
    private readonly Action changed;
    private bool leads;

    /// <param name="changed">Called when the guide is switched on or off.</param>
    public GuidedPath(Action changed)
    {
        this.changed = changed;
        Node.SetId(this, "GuidedPath");
        (Background, BorderBrush, BorderThickness) = (Paint.Raise, Paint.Bib, new Thickness(0, 2, 0, 0));
        VerticalAlignment = VerticalAlignment.Bottom;
        IsVisible = false;
        var stop = new Button
        {
            Classes = { "icon", "small", "quiet" },
            Content = new GameIcon { Icon = "Close", Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("StopGuide");
        AutomationProperties.SetName(stop, Translation.GetText("guide-stop"));
        stop.OnPress(Stop);
        var sign = new GameIcon
        {
            Icon = "Whistle",
            Size = 20,
            Foreground = Paint.Bib,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Left,
        };
        Child = new DockPanel
        {
            Margin = new Thickness(20, 0, 8, 0),
            HorizontalSpacing = 14,
            Children = { stop, sign, words },
        };
    }

    private enum Step
    {
        Unknown,
        Squad,
        Tactics,
        Match,
        Report,
        Done,
    }

    /// <summary>The ids of the controls that the user should press now; empty when he needs no guide.</summary>
    public IReadOnlyList<string> Targets { get; private set; } = [];

    private static Step Current
    {
        get => (Step)Settings.GetInt(StepKey);
        set => Settings.SetInt(StepKey, (int)value);
    }

    /// <summary>Switches the guide on. It appears to users who still need it.</summary>
    public void Begin()
    {
        leads = true;
        changed();
    }

    /// <summary>Leads the user to his next match as if it were his first.</summary>
    public static void Restart() => Current = Step.Squad;

    /// <summary>Moves the guide on, now that the user has opened this page.</summary>
    public void Reach(int screen)
    {
        if (!leads)
            return;
        // It speaks of the club, whose pages lie behind the same buttons as those of a national team.
        if (!UI.IsClubMode)
        {
            (Targets, IsVisible) = ([], false);
            return;
        }
        if (Current == Step.Unknown)
            Current = Settings.GetInt(Constants.PREFS_GAMES_PLAYED) == 0 ? Step.Squad : Step.Done;
        Current = (Current, screen) switch
        {
            (Step.Squad, Constants.SQUAD_LIST_SCREEN) => Step.Tactics,
            (Step.Squad or Step.Tactics, Constants.TACTICS_SCREEN) => Step.Match,
            // On any other day the user has looked up an old report himself.
            (< Step.Report, Constants.MATCH_REPORT_SCREEN) when IsMatchDay => Step.Report,
            // After the report the match day continues with new levels, other results and messages. Any other page ends the guide.
            (
                Step.Report,
                not (
                    Constants.MATCH_REPORT_SCREEN
                    or Constants.MANAGER_SCREEN
                    or Constants.MATCHDAY_RESULTS_SCREEN
                    or Constants.INBOX_SCREEN
                )
            ) => Step.Done,
            var (step, _) => step,
        };
        var (text, targets) = Say(screen);
        Targets = text != "" && TutorialController.AreOn && Game.CurrentUserClub != null ? targets : [];
        IsVisible = Targets.Count > 0;
        if (IsVisible)
            words.Text = Translation.GetText(text);
    }

    private static bool IsMatchDay => Game.GetInstance().Matchday.FlowPosition != FlowPosition.Off;

    private static (TextKey Text, string[] Targets) Say(int screen) =>
        (Current, screen) switch
        {
            (Step.Done, _) or (_, Constants.MATCH_SCREEN) => ("", []),
            (Step.Match or Step.Report, Constants.INBOX_SCREEN) when !IsMatchDay => ("guide-answer", ["ContinueBtn"]),
            (Step.Report, Constants.MATCH_REPORT_SCREEN) => ("guide-report", ["ContinueBtn"]),
            (Step.Report, Constants.MANAGER_SCREEN) => ("guide-level", ["ContinueBtn"]),
            (Step.Report, _) => ("guide-on", ["ContinueBtn"]),
            (_, Constants.MATCH_PREVIEW_SCREEEN) => ("guide-kick-off", ["ContinueBtn"]),
            (_, Constants.TACTICS_SCREEN) when IsMatchDay && TacticsController.Absent.Any() => ("guide-replace", ["ReplaceAbsent"]),
            _ when IsMatchDay => ("guide-match-day", ["ContinueBtn"]),
            (Step.Squad, _) => ("guide-squad", ["SideBar/squad"]),
            (Step.Tactics, _) => ("guide-tactics", ["SideBar/tactics"]),
            _ => ("guide-match", ["ContinueBtn"]),
        };

    private void Stop()
    {
        Current = Step.Done;
        changed();
    }
}

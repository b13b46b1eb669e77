using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using ME;

namespace Zor.Desktop;

/// <summary>
/// A whole match from above, with everything that the engine considers. The user can go to any moment and order the next kick.
/// </summary>
public sealed class EngineMatchTab : DockPanel
{
    private static readonly (string Name, float Speed)[] Paces = [("Pause", 0), ("1×", 1), ("4×", 4), ("30×", 30)];

    private static readonly (string Name, Func<MatchInput> Create)[] Inputs =
    [
        ("Excellent against excellent", () => TestMatch.Create(7, ClipTable.BuiltIn)),
        ("Excellent against terrible", () => TestMatch.Create(7, ClipTable.BuiltIn, away: mmTeamSkill.Terrible)),
        ("Short halves of 2 minutes", ShortMatch),
        ("Damaged: no goalkeeper, a giant", DamagedMatch),
    ];

    private readonly PitchView pitch = new() { Ground = new Rect(-56.5, -41.5, 113, 83) };
    private readonly Border refusal = new() { Classes = { "panel", "padded" }, IsVisible = false };
    private readonly TextBlock clock = Pose.Text("", "xl"),
        state = Pose.Text("", "t2"),
        about = Pose.Text("", "small", "t2", "wrap");
    private readonly TextBlock[] names = [Pose.Text("", "sub"), Pose.Text("", "sub")],
        goals = [Pose.Text("", "heading"), Pose.Text("", "heading")];
    private readonly StackPanel facts = new() { Spacing = 12 };
    private readonly Tabs paces = new() { Classes = { "segments" } };
    private readonly Slider moment = new() { Minimum = -MatchPlayback.MostBack, Maximum = MatchPlayback.MostAhead };
    private readonly MatchLayers layers = new(SampleClubs.League[0], SampleClubs.League[1]);
    private MatchPlayback? play;

    public EngineMatchTab()
    {
        pitch.Picture = canvas =>
        {
            if (play != null)
                layers.Draw(canvas, play);
        };
        pitch.PointerPressed += OnPressed;
        foreach (var (name, _) in Paces)
            paces.Items.Add(new Tab { Content = name });
        paces.SelectionChanged += (_, _) => SetPace();
        moment.ValueChanged += (_, e) => Look((float)e.NewValue);

        var input = new ComboBox
        {
            ItemsSource = Inputs.Select(entry => entry.Name).ToArray(),
            HorizontalAlignment = HorizontalAlignment.Stretch,
        };
        input.SelectionChanged += (_, _) => Start(Inputs[input.SelectedIndex].Create());
        facts.Children.AddRange([Pose.Column(4, Side(0), Side(1)), Pose.Column(0, clock, state)]);
        var side = new Border
        {
            Classes = { "panel", "padded" },
            Margin = new Thickness(16, 0, 0, 0),
            Child = new ScrollViewer
            {
                Content = Pose.Column(12, facts, paces, Pose.Column(6, [.. layers.Switches(Redraw)]), input, about),
            },
            [DockProperty] = Dock.Right,
        };
        side.Bind(WidthProperty, this.GetObservable(Stage.CompactProperty, compact => compact ? 300.0 : 400.0));
        Children.Add(side);
        Children.Add(TimeLine());
        Children.Add(new Panel { Children = { pitch, refusal } });
        paces.SelectedIndex = 1;
        input.SelectedIndex = 0;
    }

    /// <summary>Holds the match at its first kick.</summary>
    public void ShowKickOff() => paces.SelectedIndex = 0;

    /// <summary>Plays on until a team has the ball before the other's goal, and shows what everyone is about to do.</summary>
    public void ShowAttack()
    {
        layers.ShowAll();
        paces.SelectedIndex = 0;
        play!.RunTo(sample =>
            sample.State.engineState == engineStates.PLAYER_IN_CONTROL
            && sample.Ball.vx * sample.State.teams[(int)sample.State.teamInPlay].goalDirection > 33f
        );
        Redraw();
    }

    /// <summary>Starts a match with faulty data, to show how it is refused.</summary>
    public void ShowRefusal() => Start(DamagedMatch());

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Run(), this);
    }

    private IEnumerable<Wait> Run()
    {
        while (true)
        {
            yield return Wait.NextFrame;
            if (play is not { Speed: > 0 })
                continue;
            play.Advance(Routines.Current.FrameTime);
            Redraw();
        }
    }

    private void Start(MatchInput input)
    {
        play = null;
        layers.Tagged = null;
        moment.Value = 0;
        try
        {
            play = new MatchPlayback(input);
            SetPace();
            // The teams' entrance is played at once, so that the user can go back to it.
            play.RunTo(IsKickOff);
            Redraw();
        }
        catch (MatchInputException fault)
        {
            refusal.Child = Pose.Column(
                12,
                [Pose.Text("This match cannot start", "title"), .. fault.Faults.Select(line => Pose.Text(line, "wrap"))]
            );
        }
        (pitch.IsVisible, facts.IsVisible, refusal.IsVisible) = (play != null, play != null, play == null);
    }

    private void SetPace()
    {
        if (play != null)
            play.Speed = Paces[Math.Max(0, paces.SelectedIndex)].Speed;
    }

    private void Look(float offset)
    {
        if (play == null || play.Offset == offset)
            return;
        // A moment that the user has chosen stands still.
        paces.SelectedIndex = 0;
        play.Offset = offset;
        Redraw();
    }

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        v3d place = pitch.PlaceAt(e.GetPosition(pitch));
        var debug = play!.debug;
        if (e.KeyModifiers.HasFlag(KeyModifiers.Shift))
            layers.Tag(play, place);
        else if (e.KeyModifiers.HasFlag(KeyModifiers.Control) && layers.Tagged != null)
            (debug.debugStandstill, debug.taggedPlayer, debug.refTarget) = (true, layers.Tagged, place);
        else
            (debug.debugStandstill, debug.orderedKick) = (false, place);
        Redraw();
    }

    private void Redraw()
    {
        if (play == null)
            return;
        var shown = play.Shown;
        var match = play.Match;
        for (int i = 0; i < match.teams.Length; i++)
            (names[i].Text, goals[i].Text) = (match.teams[i].teamInfo.name, shown.State.score[i].ToString(CultureInfo.InvariantCulture));
        int seconds = (int)match.simTimeToMatchTime(shown.Time);
        clock.Text = string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60:00}");
        state.Text = InWords(engineStates.GetConstantName(shown.State.engineState));
        about.Text =
            layers.Describe(shown)
            ?? "Click on the pitch to order the next kick: over a line, into a goal. Shift and a click tag a man; Control and a click then stop everyone else and send him there.";
        pitch.InvalidateVisual();
    }

    // A club's name and its goals, beside a strip in the colour that its players wear.
    private DockPanel Side(int team)
    {
        var colour = new Border
        {
            Width = 8,
            CornerRadius = new CornerRadius(2),
            Margin = new Thickness(0, 3, 10, 3),
            Background = layers.ColourOf(team),
        };
        DockPanel.SetDock(goals[team], Dock.Right);
        return new DockPanel { Children = { colour, goals[team], names[team] } };
    }

    private DockPanel TimeLine()
    {
        var now = Pose.Button("Now", () => moment.Value = 0, "small");
        DockPanel.SetDock(now, Dock.Right);
        var marks = new Grid { ColumnDefinitions = new ColumnDefinitions($"{MatchPlayback.MostBack}*,{MatchPlayback.MostAhead}*") };
        marks.Children.Add(Pose.Text($"{MatchPlayback.MostBack:0} s ago", "caption"));
        var ahead = Pose.Text($"in {MatchPlayback.MostAhead:0} s", "caption");
        ahead.HorizontalAlignment = HorizontalAlignment.Right;
        Grid.SetColumn(ahead, 1);
        marks.Children.Add(ahead);
        var middle = Pose.Text("now", "caption");
        Grid.SetColumn(middle, 1);
        marks.Children.Add(middle);
        var line = new DockPanel
        {
            Margin = new Thickness(0, 12, 0, 0),
            Children =
            {
                now,
                new Border { Margin = new Thickness(0, 0, 16, 0), Child = Pose.Column(2, moment, marks) },
            },
        };
        SetDock(line, Dock.Bottom);
        return line;
    }

    private static bool IsKickOff(MatchSample sample) => sample.State.engineState == engineStates.KICK_OFF;

    private static string InWords(string constant) =>
        constant.Length == 0 ? "" : constant[0] + constant[1..].Replace('_', ' ').ToLowerInvariant();

    private static MatchInput ShortMatch()
    {
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        (input.setup.periods.halfTime, input.setup.periods.fullTime) = (120f, 240f);
        (input.setup.periods.etHalfTime, input.setup.periods.etFullTime) = (300f, 360f);
        return input;
    }

    private static MatchInput DamagedMatch()
    {
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        input.fixture.home.players[1] = null;
        input.fixture.away.players[9]!.height = 3.1f;
        return input;
    }
}

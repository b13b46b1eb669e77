using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using ME;

namespace Zor.Desktop;

/// <summary>
/// For developers: the options of the player on the ball, which are also drawn on the pitch, and the weights behind his decision. The
/// weights can be changed while the match runs, and keep their values until the game ends.
/// </summary>
public sealed class DecisionPanel : MatchPanel
{
    private const int Rows = 6;

    private readonly DecisionLog log;
    private readonly DecisionSketch sketch;
    private readonly StackPanel options = new() { Spacing = 4 };
    private readonly StackPanel weights = new() { Spacing = 4 };
    private DecisionLog.Decision? shown;
    private eOnBallDecisions? studied;

    public DecisionPanel(WatchedMatch match, bool compact)
        : base(match, "match-decisions", compact)
    {
        (log, sketch) = (new(match.Controller.match), new(match.Controller.match));
        var filter = new TextBox { PlaceholderText = "Weights with" };
        filter.TextChanged += (_, _) => ShowWeights(filter.Text ?? "");
        Add(
            new ScrollViewer
            {
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = new StackPanel
                {
                    Spacing = 8,
                    Margin = new Thickness(16, 0, 16, 8),
                    Children = { options, filter, weights },
                },
            },
            fills: true
        );
        ShowWeights("");
        // While the match is paused, no decisions follow, so the latest ones must be noted now.
        log.Listen();
        Refresh();
    }

    public override void Refresh()
    {
        var decision = log.At(Controller.time);
        if (decision == shown)
            return;
        shown = decision;
        ShowOptions();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Match.Sketching += Sketch;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        Match.Sketching -= Sketch;
        Match.Notes = [];
        base.OnDetachedFromVisualTree(e);
    }

    private void Sketch()
    {
        log.Listen();
        if (shown is { } decision && PlaceOf(decision.Man) is { } place)
            sketch.Draw(decision, place, studied, Controller.time);
    }

    private v3d? PlaceOf(cPlayer player)
    {
        foreach (var man in Match.Shown.Men)
            if (man.Player == player)
                return man.Place;
        return null;
    }

    /// <summary>
    /// Lists the options. A press on one leaves only that one on the pitch, with the measures that it is judged by. Another press brings
    /// the others back.
    /// </summary>
    private void ShowOptions()
    {
        options.Children.Clear();
        Match.Notes = [];
        if (shown is not { } decision)
            return;
        if (!decision.Options.Any(option => option.Kind == studied))
            studied = null;
        options.Children.Add(Pose.Text(decision.Man.playerSetup.surName, "small", "bold"));
        float most = Math.Max(1, decision.Options[0].Score);
        foreach (var option in decision.Options.Take(Rows))
        {
            var score = Pose.Text(Text(option), "small");
            DockPanel.SetDock(score, Dock.Right);
            var row = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                Content = new DockPanel
                {
                    Children = { score, Pose.Text(option.Name, "small", option.IsChosen || option.Kind == studied ? "bold" : "t2") },
                },
            };
            row.OnPress(() =>
            {
                studied = studied == option.Kind ? null : option.Kind;
                ShowOptions();
            });
            options.Children.AddRange([
                row,
                new FillBar
                {
                    Height = 3,
                    FillAmount = option.Score / most,
                    Fill = option.IsChosen ? Paint.Bib : Paint.T3,
                },
            ]);
        }
        Match.Notes =
        [
            .. decision
                .Options.Where(option => option.Way != null && (studied == null || studied == option.Kind))
                .Select(option => new PitchNote(
                    option.Way!.Target,
                    $"{option.Name} {Text(option)}",
                    option.IsChosen ? Paint.Bib : Paint.T3
                )),
            .. studied is { } one && PlaceOf(decision.Man) is { } place ? sketch.NotesOn(decision.Man, place, one) : [],
        ];

        static string Text(DecisionLog.Option option) => option.Score.ToString("0", CultureInfo.InvariantCulture);
    }

    private void ShowWeights(string words)
    {
        weights.Children.Clear();
        foreach (var (name, weight) in TuningValues.Of(Controller.match.seSetup))
            if (name.Contains(words, StringComparison.OrdinalIgnoreCase))
                weights.Children.Add(Row(name, weight));
    }

    /// <summary>A weight that was changed is coloured, and a press on its name resets it.</summary>
    private static StackPanel Row(string name, EditableFloat weight)
    {
        var value = new TextBox { Text = Text(weight), Foreground = ColourOf(weight) };
        var back = Pose.Button(
            name,
            () =>
            {
                weight.RevertValue();
                (value.Text, value.Foreground) = (Text(weight), ColourOf(weight));
            },
            "bare"
        );
        value.TextChanged += (_, _) =>
        {
            if (float.TryParse(value.Text, CultureInfo.InvariantCulture, out float typed) && typed != weight.Value)
                weight.ModifyValue(typed);
            value.Foreground = ColourOf(weight);
        };
        return new StackPanel { Children = { back, value } };
    }

    private static Avalonia.Media.IBrush ColourOf(EditableFloat weight) => weight.IsModifiedByMatchEditor ? Paint.Warn : Paint.Chalk;

    private static string Text(EditableFloat weight) => weight.Value.ToString("0.####", CultureInfo.InvariantCulture);
}

using System.Globalization;
using System.Reflection;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using ME;

namespace Zor.Desktop;

/// <summary>For developers: what the man on the ball weighs, shown beside him on the pitch too, and the weights behind it, which can be changed while he plays.</summary>
public sealed class DecisionPanel : MatchPanel
{
    private const int Rows = 6;

    private readonly DecisionLog log;
    private readonly StackPanel options = new() { Spacing = 4 };
    private readonly StackPanel weights = new() { Spacing = 4 };

    public DecisionPanel(WatchedMatch match, bool compact)
        : base(match, "match-decisions", compact)
    {
        log = new DecisionLog(match.Controller.match);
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
        Refresh();
    }

    public override void Refresh()
    {
        var decision = log.At(Controller.time);
        Match.Note = decision == null ? null : (decision.Man, decision.Words);
        options.Children.Clear();
        if (decision == null)
            return;
        options.Children.Add(Pose.Text(decision.Man.playerSetup.surName, "small", "bold"));
        float most = Math.Max(1, decision.Options[0].Score);
        foreach (var option in decision.Options.Take(Rows))
        {
            var score = Pose.Text(option.Score.ToString("0", CultureInfo.InvariantCulture), "small");
            DockPanel.SetDock(score, Dock.Right);
            options.Children.Add(new DockPanel { Children = { score, Pose.Text(option.Name, "small", option.IsChosen ? "bold" : "t2") } });
            options.Children.Add(
                new FillBar
                {
                    Height = 3,
                    FillAmount = option.Score / most,
                    Fill = option.IsChosen ? Paint.Bib : Paint.T3,
                }
            );
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        Routines.Current.Start(Listen(), this);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        Match.Note = null;
        base.OnDetachedFromVisualTree(e);
    }

    private IEnumerable<Wait> Listen()
    {
        while (true)
        {
            log.Listen();
            yield return Wait.NextFrame;
        }
    }

    private void ShowWeights(string words)
    {
        weights.Children.Clear();
        var setup = Controller.match.seSetup;
        foreach (var field in typeof(cMatchSetup).GetFields(BindingFlags.Public | BindingFlags.Instance))
            if (field.GetValue(setup) is EditableFloat weight && field.Name.Contains(words, StringComparison.OrdinalIgnoreCase))
                weights.Children.Add(Row(field.Name, weight));
    }

    /// <summary>A changed weight shows in colour; a press on its name puts it back.</summary>
    private static StackPanel Row(string name, EditableFloat weight)
    {
        var value = new TextBox { Text = Text(weight) };
        var back = Pose.Button(
            name,
            () =>
            {
                weight.RevertValue();
                value.Text = Text(weight);
            },
            "bare"
        );
        value.TextChanged += (_, _) =>
        {
            if (float.TryParse(value.Text, CultureInfo.InvariantCulture, out float typed) && typed != weight.Value)
                weight.ModifyValue(typed);
            value.Foreground = weight.IsModifiedByMatchEditor ? Paint.Warn : Paint.Chalk;
        };
        return new StackPanel { Children = { back, value } };
    }

    private static string Text(EditableFloat weight) => weight.Value.ToString("0.####", CultureInfo.InvariantCulture);
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The answers that the user can give: one press, or its number on the keyboard, chooses, the button below confirms.</summary>
public sealed class AnswerPanel : StackPanel
{
    private readonly List<Button> rows = [];
    private readonly Button confirm = new Button
    {
        Classes = { "primary" },
        Content = Translation.GetText("inbox-answer-now"),
        IsEnabled = false,
        HorizontalAlignment = HorizontalAlignment.Right,
    }.Id("Confirm");
    private readonly IReadOnlyList<int> options;
    private readonly Action<int> answer;
    private TopLevel? window;

    public AnswerPanel(RandomGameEvent running, bool compact, Action<int> answer)
    {
        (options, this.answer) = (running.StoredOptionIDs, answer);
        Spacing = compact ? 8 : 14;
        Children.Add(new TextBlock { Classes = { "sub" }, Text = Translation.GetText("your-answer") });
        foreach (var (place, text) in running.StoredOptionTexts.Index())
        {
            var number = new Border
            {
                Width = 28,
                Height = 28,
                CornerRadius = new CornerRadius(4),
                Background = Paint.Panel,
                VerticalAlignment = VerticalAlignment.Center,
                Child = new TextBlock
                {
                    Classes = { "small", "bold", "t2" },
                    Text = (place + 1).ToString(AppState.Culture),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            };
            var words = new StackPanel
            {
                Margin = new Thickness(0, 6),
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock { Classes = { compact ? "bold" : "sub", "wrap" }, Text = text },
                },
            };
            if (running.FindObstacle(options[place]) is { } obstacle)
                words.Children.Add(Pose.Text(Translation.GetText(obstacle), "small", "neg", "wrap").Id("Obstacle"));
            var row = new Button
            {
                Classes = { "bare", "pick" },
                Background = Paint.Field,
                CornerRadius = new CornerRadius(6),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = new DockPanel
                {
                    MinHeight = compact ? 40 : 54,
                    Margin = new Thickness(16, 0),
                    HorizontalSpacing = 16,
                    Children = { number, words },
                },
            }.Id("Answer" + (place + 1));
            row.OnPress(() => Choose(place));
            rows.Add(row);
            Children.Add(row);
        }
        Children.Add(confirm);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        // Keys are read from the whole window, because the focus is usually in the list or on Continue.
        window = TopLevel.GetTopLevel(this);
        if (window != null)
            window.KeyDown += OnAnyKey;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        if (window != null)
            window.KeyDown -= OnAnyKey;
        base.OnDetachedFromVisualTree(e);
    }

    private void OnAnyKey(object? sender, KeyEventArgs e)
    {
        if (
            e.Handled
            || e.IsTyping()
            || e.Key - Key.D1 is not (>= 0 and var place)
            || place >= rows.Count
            || ModalController.Instance.IsModalDisplayed
        )
            return;
        Choose(place);
        confirm.Focus(NavigationMethod.Tab);
        e.Handled = true;
    }

    private void Choose(int chosen)
    {
        foreach (var (place, row) in rows.Index())
            row.Classes.Set("chosen", place == chosen);
        confirm.IsEnabled = true;
        confirm.OnPress(() => answer(options[chosen]));
    }
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Keeps the player from the page while the days pass, and shows the date once the wait is felt.</summary>
public sealed class CalendarCover : Border
{
    private const double Patience = .2;

    private readonly TextBlock day = new TextBlock { Classes = { "xl" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("Game Date");
    private readonly TextBlock tip = new TextBlock
    {
        Classes = { "t2", "wrap" },
        HorizontalAlignment = HorizontalAlignment.Center,
        TextAlignment = Avalonia.Media.TextAlignment.Center,
    }.Id("DefaultText");
    private readonly Border card;

    public CalendarCover()
    {
        Node.SetId(this, "LoadSpinner");
        Background = Paint.None;
        card = new Border
        {
            Classes = { "menu" },
            Width = 420,
            Padding = new Thickness(32, 28),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Child = new StackPanel { Spacing = 12, Children = { day, tip } },
        };
        Child = card;
    }

    /// <summary>What the player waits for.</summary>
    public string Reason { get; set; } = "";

    public void ShowDate(DateTime date) => day.Text = TimeDateHelpers.FormatDayAndMonth(date);

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != IsVisibleProperty || !IsVisible)
            return;
        tip.Text = Reason + "…";
        card.Opacity = 0;
        Routines.Current.After(Patience, () => card.Opacity = day.Text == null ? 0 : 1, this);
    }
}

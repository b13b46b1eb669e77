using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// A figure of both sides: the two numbers with the figure's name between them, and a bar that they share in their colours.
/// </summary>
public class ComparisonBar : StackPanel
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<ComparisonBar, string?>(nameof(Title));
    public static readonly StyledProperty<double> HomeProperty = AvaloniaProperty.Register<ComparisonBar, double>(nameof(Home));
    public static readonly StyledProperty<double> AwayProperty = AvaloniaProperty.Register<ComparisonBar, double>(nameof(Away));
    public static readonly StyledProperty<IBrush?> HomeFillProperty = AvaloniaProperty.Register<ComparisonBar, IBrush?>(nameof(HomeFill));
    public static readonly StyledProperty<IBrush?> AwayFillProperty = AvaloniaProperty.Register<ComparisonBar, IBrush?>(
        nameof(AwayFill),
        Paint.T3
    );

    /// <summary>The height of the line of text. Taller letters reach out of it.</summary>
    private const double LineHeight = 20;

    private readonly TextBlock home = new TextBlock { Classes = { "sub" }, VerticalAlignment = VerticalAlignment.Center }.Id("Home"),
        away = new TextBlock { Classes = { "sub" }, VerticalAlignment = VerticalAlignment.Center }.Id("Away"),
        title = new TextBlock
        {
            Classes = { "t2", "name" },
            TextAlignment = TextAlignment.Center,
            Margin = new Thickness(8, 0),
        }.Id("Title");
    private readonly DuelBar bar = new();

    public ComparisonBar()
    {
        Spacing = 5;
        var middle = new Snug { Child = title, HorizontalAlignment = HorizontalAlignment.Center };
        Grid.SetColumn(middle, 1);
        Grid.SetColumn(away, 2);
        away.HorizontalAlignment = HorizontalAlignment.Right;
        Children.Add(
            new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
                Height = LineHeight,
                Children = { home, middle, away },
            }
        );
        Children.Add(bar);
        HomeFill = Paint.Club;
    }

    /// <summary>Makes a bar in the colours of both sides.</summary>
    public static ComparisonBar Of(string title, double home, double away, string format, ClubPaint hosts, ClubPaint guests) =>
        new()
        {
            Format = format,
            Title = title,
            Home = home,
            Away = away,
            HomeFill = hosts.Line,
            AwayFill = guests.Line,
        };

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public double Home
    {
        get => GetValue(HomeProperty);
        set => SetValue(HomeProperty, value);
    }

    public double Away
    {
        get => GetValue(AwayProperty);
        set => SetValue(AwayProperty, value);
    }

    public IBrush? HomeFill
    {
        get => GetValue(HomeFillProperty);
        set => SetValue(HomeFillProperty, value);
    }

    public IBrush? AwayFill
    {
        get => GetValue(AwayFillProperty);
        set => SetValue(AwayFillProperty, value);
    }

    /// <summary>The format of the numbers, such as "0.##".</summary>
    public string Format { get; set; } = "0.##";

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property.OwnerType != typeof(ComparisonBar))
            return;
        title.Text = Title;
        home.Text = Home.ToString(Format, AppState.Culture);
        away.Text = Away.ToString(Format, AppState.Culture);
        bar.Show(Home, Away, HomeFill, AwayFill);
    }

    private sealed class DuelBar : Control
    {
        private const double Gap = 4;

        /// <summary>The home side's share; null while both sides have nothing.</summary>
        private double? part;
        private IBrush? left,
            right;

        public DuelBar() => Height = 8;

        public void Show(double home, double away, IBrush? homeFill, IBrush? awayFill)
        {
            part = home + away > 0 ? Math.Clamp(home / (home + away), 0, 1) : null;
            (left, right) = (homeFill, awayFill);
            InvalidateVisual();
        }

        public override void Render(DrawingContext context)
        {
            if (this.part is not { } part)
            {
                context.DrawRectangle(Paint.Raise, null, new Rect(Bounds.Size), 2, 2);
                return;
            }
            double room = Bounds.Width - (part is > 0 and < 1 ? Gap : 0),
                middle = room * part;
            if (part > 0)
                context.DrawRectangle(left, null, new Rect(0, 0, middle, Bounds.Height), 2, 2);
            if (part < 1)
                context.DrawRectangle(right, null, new Rect(Bounds.Width - (room - middle), 0, room - middle, Bounds.Height), 2, 2);
        }
    }
}

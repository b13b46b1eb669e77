using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The frame of all talks about a player: the player on the left, the offer in the middle, the figures on the right.</summary>
public abstract class DealModal : Border
{
    private const double SideWidth = 300,
        FiguresWidth = 308,
        FootHeight = 132,
        FaceSize = 288,
        SmallFaceSize = 232,
        UserSize = 40;

    private readonly Panel side = new();
    private readonly DockPanel middle = new() { Margin = new Thickness(28, 24), [Grid.ColumnProperty] = 1 };
    private readonly DockPanel figures = new();
    private readonly StackPanel head;
    private readonly bool isBrief;
    private SeasonForecast? forecast;

    /// <param name="isBrief">Whether there is little to show, so that the figures stand below the offer.</param>
    protected DealModal(bool isBrief = false)
    {
        this.isBrief = isBrief;
        (Width, Height, ClipToBounds) = (isBrief ? 720 : 1144, isBrief ? 520 : 608, true);
        var close = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = "Close", Size = 18 },
        }.Id("CloseBtn");
        AutomationProperties.SetName(close, Translation.GetText("close"));
        head = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Top,
            Margin = new Thickness(18),
            Children = { close },
            [Grid.ColumnProperty] = isBrief ? 1 : 2,
        }.Id("TopPanel");
        Child = isBrief
            ? new Grid { ColumnDefinitions = new ColumnDefinitions($"{SideWidth},*"), Children = { side, middle, head } }
            : new Grid
            {
                ColumnDefinitions = new ColumnDefinitions($"{SideWidth},*,{FiguresWidth}"),
                Children =
                {
                    side,
                    middle,
                    new Border
                    {
                        Classes = { "chrome" },
                        CornerRadius = new CornerRadius(0, 10, 10, 0),
                        Padding = new Thickness(24),
                        Child = figures,
                        [Grid.ColumnProperty] = 2,
                    },
                    head,
                },
            };
    }

    /// <summary>Shows the tutorial of these talks when they open for the first time, and adds a button that shows it again.</summary>
    protected void Explain(Tutorial tutorial, int number)
    {
        head.Children.Insert(0, new ToolTipButton(() => TutorialController.Show(tutorial)));
        TutorialController.ShowOnce(tutorial, number);
    }

    /// <summary>The button that Enter presses.</summary>
    protected Button? Main { get; set; }

    /// <summary>Puts the player on the left, on the colour of his club.</summary>
    /// <param name="foot">What the user should know of the player in these talks.</param>
    protected void ShowPlayer(PlayerData player, params Control[] foot)
    {
        AutomationProperties.SetName(this, player.FullName);
        var view = PlayerViews.Of(player);
        var paint = ClubPaint.Of(view.Club);
        var name = new FirstThatFits();
        foreach (string called in new[] { player.FullName, player.ShortName })
            name.Children.Add(
                new TextBlock
                {
                    Classes = { "heading", "name" },
                    Text = called,
                    Foreground = paint.On,
                }
            );
        var home = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new Picture(new FlagRecipe(view.Country), 21, 14) { VerticalAlignment = VerticalAlignment.Center },
                new TextBlock
                {
                    Text = Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture))),
                    Foreground = paint.On,
                },
            },
        };
        var club = new TextBlock
        {
            Classes = { "small", "name" },
            Text = view.ClubName,
            Foreground = paint.On,
        };
        var build = new TextBlock
        {
            Classes = { "small", "name" },
            Text = Written.List([Helpers.GetPreferredFootInWords(player.Foot), ProfileHead.Build(player)]),
            Foreground = paint.On,
        };
        // The positions of a versatile player need a second line.
        var place = new WrapPanel
        {
            ItemSpacing = 6,
            LineSpacing = 4,
            Margin = new Thickness(0, 4, 0, 0),
            Children =
            {
                new PositionChip { Position = player.Position, Background = Paint.Ink },
                new Border
                {
                    Classes = { "chip" },
                    Background = Paint.Ink,
                    Child = new TextBlock
                    {
                        Classes = { "small", "bold" },
                        Text = Helpers.GetPlayerDescriptionString(player.GetDescription()),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        };
        var words = new StackPanel { Spacing = 2, Children = { name, home, club, build, place } };
        var plate = new DockPanel
        {
            HorizontalSpacing = 14,
            Margin = new Thickness(20, 20, 16, 0),
            VerticalAlignment = VerticalAlignment.Top,
            Children =
            {
                new RatingHexagon(view.Rating, 52) { VerticalAlignment = VerticalAlignment.Top },
                words,
            },
        };
        var text = new StackPanel { Spacing = 8, VerticalAlignment = VerticalAlignment.Center };
        text.Children.AddRange(foot);
        side.Children.Clear();
        side.Children.AddRange([
            new Border
            {
                CornerRadius = new CornerRadius(10, 0, 0, 10),
                ClipToBounds = true,
                Child = new PitchLines
                {
                    Ground = paint.Fill,
                    Stripes = 10,
                    Circle = 92,
                    Box = 0,
                    Upright = true,
                },
            },
            new DockPanel
            {
                Children =
                {
                    new Border
                    {
                        Background = Paint.Ink,
                        CornerRadius = new CornerRadius(0, 0, 0, 10),
                        MinHeight = FootHeight,
                        Padding = new Thickness(24, 10),
                        Child = text,
                        [DockPanel.DockProperty] = Dock.Bottom,
                    },
                    new Picture(view.Face, isBrief ? SmallFaceSize : FaceSize) { VerticalAlignment = VerticalAlignment.Bottom },
                },
            },
            plate,
        ]);
    }

    /// <param name="buttons">From left to right; the last takes the room that is left.</param>
    protected void ShowOffer(string title, Control content, params Button[] buttons)
    {
        middle.Children.Clear();
        var row = new TightRow
        {
            IsFilled = true,
            Spacing = 12,
            Margin = new Thickness(0, 12, 0, 4),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        foreach (var button in buttons)
        {
            (button.Height, button.HorizontalAlignment) = (52, HorizontalAlignment.Stretch);
            row.Children.Add(button);
        }
        middle.Children.AddRange([
            row,
            // The user's face stands beside the title, for this is his side of the talks.
            new DockPanel
            {
                HorizontalSpacing = 12,
                Margin = new Thickness(0, 0, 0, 10),
                [DockPanel.DockProperty] = Dock.Top,
                Children =
                {
                    RoundFace.OfUser(UserSize),
                    new TextBlock
                    {
                        Classes = { "title", "name" },
                        Text = title,
                        VerticalAlignment = VerticalAlignment.Center,
                    }.Id("Text"),
                },
            },
            isBrief ? Pose.Column(8, content, figures) : content,
        ]);
    }

    /// <param name="foot">Stays at the bottom.</param>
    protected void ShowFigures(Control content, Control? foot = null)
    {
        figures.Children.Clear();
        if (foot != null)
        {
            DockPanel.SetDock(foot, Dock.Bottom);
            figures.Children.Add(foot);
        }
        figures.Children.Add(content);
    }

    /// <summary>How low the club's balance should fall before the season ends, once the player has signed.</summary>
    /// <param name="sum">What is paid at once.</param>
    /// <param name="wage">What he will earn a week.</param>
    protected Fact LowestBalance(PlayerData player, double sum, double wage)
    {
        if (forecast == null)
            UI.Undisturbed(() => forecast = new FinanceReport(null).Forecast);
        bool isOwn = player.IsOwnedByManagedClub;
        var from = isOwn || player.IsFreeAgent ? Game.GetInstance().CurrentDate : Game.CurrentUserClubData!.Association.NextArrival;
        double lowest = Game.CurrentUserClub!.Balance - sum + forecast!.GetDeepestFall(isOwn ? wage - player.Contract.Wage : wage, from);
        return new(Translation.GetText("lowest-balance"), MonetaryHelpers.GetValueTextPrecise(lowest, true), lowest < 0 ? Paint.Neg : null);
    }

    /// <summary>A speech bubble with somebody's own words.</summary>
    protected static Border Saying(string words) =>
        new()
        {
            Background = Paint.Raise,
            CornerRadius = new CornerRadius(4, 14, 14, 14),
            Padding = new Thickness(16, 12),
            Margin = new Thickness(0, 0, 0, 12),
            Child = new RichText { Text = words, FontSize = 15 }.Id("Saying"),
        };

    /// <summary>An auction: what is said stands directly below the bids, and if there is little room, the bids scroll.</summary>
    protected static Grid Auction(Control head, Control bids, Control words)
    {
        var list = new ScrollViewer { Content = bids };
        Grid.SetRow(list, 1);
        Grid.SetRow(words, 2);
        return new Grid
        {
            RowDefinitions = new RowDefinitions("Auto,*,Auto"),
            VerticalAlignment = VerticalAlignment.Top,
            Children = { head, list, words },
        };
    }

    /// <summary>The player's value and contract, for talks whose other figures are all about the offer.</summary>
    protected static Snug Terms(PlayerData player) =>
        new()
        {
            Child = new FigureStrip(
                [
                    new(Translation.GetText("Squad-Value"), Short(player.Value)),
                    new(Translation.GetText("wages"), player.HasClub ? Wages.Short(player.Contract.Wage) : Columns.Missing),
                    new(
                        Translation.GetText("contract"),
                        player.HasClub ? TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate) : Columns.Missing
                    ),
                ],
                "bold"
            ),
        };

    /// <summary>One point of the contract that is being negotiated.</summary>
    /// <param name="note">What the other side thinks of it.</param>
    protected static Grid Term(string name, Control note, Control editor, Control? mark = null)
    {
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold", "name" }, Text = name },
                new Snug { Child = note },
            },
        };
        editor.VerticalAlignment = VerticalAlignment.Center;
        Grid.SetColumn(editor, 1);
        var row = new Grid
        {
            Height = 66,
            ColumnDefinitions = new ColumnDefinitions("*,208,26"),
            ColumnSpacing = 14,
            Children = { words, editor },
        };
        if (mark != null)
        {
            (mark.VerticalAlignment, mark.HorizontalAlignment) = (VerticalAlignment.Center, HorizontalAlignment.Center);
            Grid.SetColumn(mark, 2);
            row.Children.Add(mark);
        }
        return row;
    }

    /// <summary>Whoever signs a player in order to sell him has to know it before.</summary>
    protected static string WhenHeCanBeSold(DateTime arrival) =>
        Translation.GetText("bid-binds-him", ("Date", TimeDateHelpers.Write(PlayerData.FirstDayOfSale(arrival), "d MMMM yyyy")));

    protected static TextBlock Note(string text = "") => new() { Classes = { "small", "t3", "name" }, Text = text };

    protected static Button Make(TextKey key, string id, Action press, params string[] classes)
    {
        var button = new Button { Content = Translation.GetText(key), Padding = new Thickness(16, 0) }.Id(id);
        button.Classes.AddRange(classes);
        button.OnPress(press);
        return button;
    }

    protected static string Short(double amount) => MonetaryHelpers.GetValueText(amount, true);

    protected static string Money(double amount) => MonetaryHelpers.GetLongValueText(amount, true);

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        if (e.Handled || e.Key != Key.Enter || Main is not { IsEffectivelyVisible: true } main)
            return;
        e.Handled = true;
        main.Press();
    }
}

using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One stand or corner and its seats. The user also sees what another level would bring, cost and take.</summary>
public sealed class PiecePanel : Border
{
    private readonly StackPanel content;
    private readonly bool compact;

    public PiecePanel(bool compact, StadiumPos place, Action<int> step, Action close)
    {
        this.compact = compact;
        Classes.Add("overScene");
        Padding = new Thickness(compact ? 12 : 16);
        VerticalAlignment = VerticalAlignment.Top;
        var name = new TextBlock
        {
            Classes = { compact ? "sub" : "heading", "name" },
            Text = StadiumPiece.GetStandName(place),
            VerticalAlignment = VerticalAlignment.Center,
            TextAlignment = Avalonia.Media.TextAlignment.Center,
        };
        var head = new DockPanel
        {
            Children =
            {
                Arrow("ChevronLeft", "ground-piece-before", () => step(-1), Dock.Left).Id("LeftBtn"),
                Arrow("ChevronRight", "ground-piece-next", () => step(1), Dock.Right).Id("RightBtn"),
                name,
            },
        };
        var whole = Pose.Button(Translation.GetText("ground-whole"), close, "quiet", "small").Id("Whole");
        whole.HorizontalAlignment = HorizontalAlignment.Center;
        content = Pose.Column(compact ? 6 : 10, head, whole);
        Child = content;
    }

    /// <summary>Shows a stand or corner of another club.</summary>
    public void Show(PieceLook piece)
    {
        Add(
            Fact("ground-level-now", piece.Level == 0 ? Translation.GetText("ground-not-built") : Level(piece.Level)),
            Fact("ground-seats-here", Count(StadiumStaticData.GetStadiumPieceCapacity(piece.Level, piece.Place))),
            Roof(piece.HasRoof && piece.Level > 0)
        );
    }

    /// <summary>Shows how far construction has come.</summary>
    /// <param name="finish">Finishes the construction today, for credits.</param>
    public void ShowWorks(PieceLook piece, Action hurry, Action finish)
    {
        var game = Game.GetInstance();
        int days = (game.g_StadiumPieceConstructionFinish.Date - game.CurrentDate.Date).Days;
        content.Children.Add(Pose.Text(Translation.GetText("ground-works", ("Level", Count(piece.Next))), "sub", "warn", "name"));
        content.Children.Add(
            new FillBar
            {
                FillAmount = piece.Done,
                Fill = Paint.Warn,
                Height = 8,
            }
        );
        content.Children.Add(Pose.Text(Translation.GetText("ground-works-left", ("Time", Counted.TimeLeft(days))), "t2"));
        int before = StadiumStaticData.GetStadiumPieceCapacity(piece.Level, piece.Place);
        Add(
            Fact("ground-opens", TimeDateHelpers.GetCurrentDateString(game.g_StadiumPieceConstructionFinish)),
            Fact("ground-seats-here", Count(before), StadiumStaticData.GetStadiumPieceCapacity(piece.Next, piece.Place) - before),
            Roof(piece.HasRoof)
        );
        int credits = StadiumBuilder.GetFinishNowCost();
        if (FreeHelp.IsAvailable(FreeHelp.Kind.Stadium))
            Offer(Pose.Button(Translation.GetText("free-week"), hurry).Id("FreeWeek"));
        Offer(Pose.Button(Translation.GetText("open-for-credits", ("Credits", Count(credits))), finish).Id("Finish"));

        void Offer(Button button)
        {
            (button.HorizontalAlignment, button.HorizontalContentAlignment) = (HorizontalAlignment.Stretch, HorizontalAlignment.Center);
            content.Children.Add(button);
        }
    }

    /// <summary>Lets the user choose a level and shows what follows from it.</summary>
    /// <param name="level">The level that he is looking at.</param>
    /// <param name="busy">Why nothing can be built now; null when the builders are free.</param>
    public void ShowChoice(StadiumPiece piece, int level, Action<int> look, Action build, string? busy)
    {
        int least = piece.isCorner ? Math.Max(piece.pieceLevel, 1) : piece.pieceLevel;
        string none = Translation.GetText("ground-not-built");
        // Corners are never built to the first level, but a club that the user has founded starts with it.
        var levels = Enumerable
            .Range(1, Stadium.MAX_STAND_LEVEL)
            .Select(step => piece is { isCorner: true, pieceLevel: not 1 } && step == 1 ? none : Level(step))
            .ToArray();
        content.Children.Add(
            new StepBar(
                Translation.GetText("facilities-level"),
                levels,
                piece.pieceLevel == 0 && level == least ? -1 : level - 1,
                step => look(step + 1),
                piece.pieceLevel - 1,
                none
            ).Id("StandSlider")
        );
        var club = Game.CurrentUserClubData!;
        int now = StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation),
            added = level > least ? StadiumBuilder.GetAddedSeats(piece, level) : 0,
            all = Club.GetStadiumSize(club.ID),
            fans = club.FanbaseToday;
        double season = Economy.GetSeasonOfGround(club, 0);
        bool isMore = level > least;
        Add(
            Fact("ground-seats-here", Count(now), added),
            Fact("ground-seats-all", Count(Economy.OpenSeats(club)), added),
            Fact("ground-fans", Count(fans), club.CalculateNewFanBase(all + added) - fans),
            new(
                Translation.GetText("ground-tickets"),
                // A rounded forecast leaves room for the longer words of other languages.
                MonetaryHelpers.GetValueText(season, true),
                Gain: added > 0 ? Cultures.More(Money(Economy.GetSeasonOfGround(club, added) - season)) : null
            ),
            Roof(piece.roofType == 1, isMore && Stadium.ShouldPieceHaveRoof(Stadium.yourStadium))
        );
        if (!isMore)
        {
            Tell(busy ?? Translation.GetText(least == Stadium.MAX_STAND_LEVEL ? "ground-top" : "ground-raise"));
            return;
        }
        if (busy != null)
        {
            Tell(busy);
            return;
        }
        int days = StadiumStaticData.GetStadiumPieceBuildDays(level);
        Add(
            Fact("ground-build-time", Counted.TimeLeft(days)),
            Fact("ground-opens", TimeDateHelpers.GetCurrentDateString(Game.GetInstance().CurrentDate.AddDays(days)))
        );
        double cost = StadiumBuilder.GetStandCost(piece, level),
            balance = Game.GetInstance().CurrentManagedClub.Balance;
        var button = Pose.Button(Translation.GetText("ground-build", ("Amount", Money(cost))), build, "primary", "large").Id("BuildButton");
        (button.HorizontalAlignment, button.HorizontalContentAlignment, button.IsEnabled) = (
            HorizontalAlignment.Stretch,
            HorizontalAlignment.Center,
            balance >= cost
        );
        content.Children.Add(button);
        if (balance >= cost)
            return;
        Tell(Translation.GetText("ground-too-dear", ("Balance", Money(balance)), ("Amount", Money(cost - balance))));
        content.Children.Add(new MoneyFromShop(cost, () => look(level)));
    }

    private static Button Arrow(string icon, TextKey name, Action press, Dock dock)
    {
        var button = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = icon, Size = 20 },
            [DockPanel.DockProperty] = dock,
        };
        AutomationProperties.SetName(button, Translation.GetText(name));
        ToolTip.SetTip(button, Translation.GetText(name));
        button.OnPress(press);
        return button;
    }

    private void Add(params Fact[] facts) => content.Children.Add(new TitleValueList { RowHeight = compact ? 30 : 40, Facts = facts });

    private void Tell(string sentence) => content.Children.Add(Pose.Text(sentence, "t2", "wrap"));

    private static Fact Fact(TextKey title, string value, int gain = 0) =>
        new(Translation.GetText(title), value, Gain: gain > 0 ? Cultures.More(Count(gain)) : null);

    private static Fact Roof(bool has, bool comes = false) =>
        Fact(
            "ground-roof",
            Translation.GetText(
                has ? "ground-has-roof"
                : comes ? "ground-roof-comes"
                : "ground-has-no-roof"
            )
        );

    private static string Level(int level) =>
        Translation.GetText("ground-level-of", ("Level", Count(level)), ("Total", Count(Stadium.MAX_STAND_LEVEL)));

    private static string Count(int number) => number.ToString("N0", AppState.Culture);

    private static string Money(double amount) => MonetaryHelpers.GetValueTextPrecise(amount, true);
}

using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using static Zor.World.MatchdayState;
using static Zor.World.MatchResultType;

namespace Zor.Desktop;

/// <summary>Lets the user predict the results of the next match day, see those of earlier ones, and take his prizes.</summary>
public sealed class PredictorModal : Border
{
    private const double MatchHeight = 76;

    private static readonly ModalRow Row = new("Modals/PredictorModal", "match-predictions");

    /// <summary>What the user has chosen but not yet submitted, for all match days that he has looked at.</summary>
    private readonly Dictionary<Fixture, MatchResultType> chosen = [];
    private List<PredictorMatchday> days = [];
    private int shown;

    private static int Prize => CustomerDataController.CustomerDataHolder.Metadata.PredictionPrize;

    public static void Open() =>
        UI.Current?.Look(() =>
        {
            var modal = ModalController.Instance.Show<PredictorModal>(Row);
            modal.days = PredictorController.GetMatchdays();
            if (PredictorController.ChooseMatchday(modal.days) is { } day)
                modal.DrawMatchday(modal.days.IndexOf(day));
            else
                modal.Node<Panel>("BottomPanel").Children.Add(Pose.Text(Translation.GetText("nothing-to-predict"), "t2"));
        });

    private void DrawMatchday(int index)
    {
        shown = index;
        var day = days[shown];
        var button = new Button
        {
            Classes = { "primary", "large" },
            IsEnabled = day.State == CanClaim || day.State == CanPredict && IsWhole(),
            Content = Translation.GetText(day.State == CanClaim ? "claim-reward" : "predictor-submit"),
            HorizontalAlignment = HorizontalAlignment.Right,
        }.Id("SubmitButton");
        // The hidden button still takes its room, so that the dialog has the same size for every day.
        if (day.State is not (CanPredict or CanClaim))
            (button.Opacity, button.IsHitTestVisible) = (0, false);
        button.OnPress(() =>
        {
            button.IsEnabled = false;
            if (day.State == CanClaim)
                Claim(day.Made!);
            else
                Submit(day);
        });
        var matches = Pose.Column(8, [.. day.Fixtures.Select(fixture => Match(day, fixture, () => button.IsEnabled = IsWhole()))]);
        matches.MinHeight = PredictorController.MostFixtures * (MatchHeight + matches.Spacing) - matches.Spacing;
        var place = this.Node<Panel>("BottomPanel");
        place.Children.Clear();
        place.Children.Add(Pose.Column(16, Turner(day), Pose.Text(Describe(day), "t2", "wrap"), matches, button));

        bool IsWhole() => day.Fixtures.All(chosen.ContainsKey);
    }

    private void Submit(PredictorMatchday day) =>
        PredictorController.SubmitPredictions(
            day.Fixtures.ToDictionary(fixture => fixture, fixture => chosen[fixture]),
            _ =>
            {
                ShopModalController.Refresh();
                UI.Current?.Look(() =>
                {
                    days = PredictorController.GetMatchdays();
                    DrawMatchday(Math.Min(shown, days.Count - 1));
                });
            }
        );

    private void Claim(MatchdayPredictions made) =>
        CustomerDataController.ClaimPredictionsPrize(
            made,
            reward =>
            {
                ModalController.Instance.CloseModal();
                ShopModalController.Refresh();
                if (reward != null)
                    BonusModal.Open(Translation.GetText("match-predictions"), Translation.GetText("all-results-right"), reward);
            }
        );

    /// <summary>The date of the match day with buttons for the day before and after, and the time that is left.</summary>
    private DockPanel Turner(PredictorMatchday day)
    {
        var date = Pose.Text(TimeDateHelpers.FormatDayAndMonth(day.Date), "heading");
        date.MinWidth = 132;
        date.TextAlignment = TextAlignment.Center;
        date.VerticalAlignment = VerticalAlignment.Center;
        var turner = Pose.Row(8, Arrow("ChevronLeft", "previous-page", -1), date, Arrow("ChevronRight", "next-page", 1));
        DockPanel.SetDock(turner, Dock.Left);
        string left = day.State switch
        {
            CanPredict => Translation.GetText("submission-deadline", ("Days", $"{day.DaysLeft}")),
            WaitUntilCanPredict => Translation.GetText("predict-in", ("Days", $"{day.DaysLeft}")),
            _ => "",
        };
        var time = Pose.Marked("ClockOutline", left, day.State == CanPredict ? Paint.Warn : Paint.T2, "bold");
        time.HorizontalAlignment = HorizontalAlignment.Right;
        time.IsVisible = left != "";
        return new DockPanel { Children = { turner, time } };
    }

    /// <summary>A button that changes the match day. After the last one comes the first.</summary>
    private Button Arrow(string icon, TextKey name, int step)
    {
        var button = new Button
        {
            Classes = { "icon" },
            Content = new GameIcon { Icon = icon, Size = 20 },
            IsEnabled = days.Count > 1,
        }.Id(icon);
        AutomationProperties.SetName(button, Translation.GetText(name));
        button.OnPress(() =>
        {
            UI.Current?.Look(() => DrawMatchday((shown + step + days.Count) % days.Count));
            this.Node<Button>("BottomPanel/" + icon).Focus();
        });
        return button;
    }

    private static string Describe(PredictorMatchday day) =>
        day.State switch
        {
            CanPredict => Translation.GetText(
                "predict-all-results",
                ("Date", TimeDateHelpers.Write(day.Date, "d MMMM")),
                ("Credits", $"{Prize}")
            ),
            PredictedAwaitingResults => Translation.GetText(
                "awaiting-results",
                ("Date", TimeDateHelpers.Write(day.Date, "d MMMM")),
                ("Credits", $"{Prize}")
            ),
            WaitUntilCanPredict => Translation.GetText("wait-until-can-predict", ("Date", TimeDateHelpers.Write(day.Opens, "d MMMM"))),
            PredictedAndLost => Translation.GetText(
                "better-luck-next-time-get-all",
                ("Right", $"{day.Right}"),
                ("Total", $"{day.Fixtures.Count}")
            ),
            CanClaim => Translation.GetText("claim-your-prize", ("Credits", $"{Prize}")),
            Claimed => Translation.GetText("you-have-claimed-prize"),
            _ => Translation.GetText("missed-predictions"),
        };

    private Border Match(PredictorMatchday day, Fixture fixture, Action changed)
    {
        var score = Pose.Text(Score(fixture), "heading");
        score.MinWidth = 40;
        score.TextAlignment = TextAlignment.Right;
        var choice = Choice(day, fixture, changed);
        var outcome = Outcome(day, fixture);
        var content = new DockPanel { HorizontalSpacing = 16 };
        foreach (var part in new Control[] { outcome, choice, score, Place(fixture) })
        {
            part.VerticalAlignment = VerticalAlignment.Center;
            DockPanel.SetDock(part, Dock.Right);
            content.Children.Add(part);
        }
        var sides = Pose.Column(4, Side(fixture, fixture.HomeTeamID), Side(fixture, fixture.AwayTeamID));
        sides.VerticalAlignment = VerticalAlignment.Center;
        content.Children.Add(sides);
        return new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            Height = MatchHeight,
            Padding = new Thickness(14, 0),
            Child = content,
        };
    }

    private static string Score(Fixture fixture) =>
        !fixture.IsPlayed ? ""
        : fixture.homePenalty < 0 ? Written.Score(fixture.homeScore, fixture.awayScore)
        : $"{Written.Score(fixture.homeScore, fixture.awayScore)} ({Written.Score(fixture.homePenalty, fixture.awayPenalty)})";

    private Tabs Choice(PredictorMatchday day, Fixture fixture, Action changed)
    {
        bool isOpen = day.State == CanPredict;
        var foretold = day.GetPrediction(fixture);
        MatchResultType[] options = PredictorController.CanEndInDraw(fixture) ? [Home, Draw, Away] : [Home, Away];
        var choice = new Tabs
        {
            Classes = { "segments" },
            BeginsEmpty = true,
            IsVisible = isOpen || foretold != None,
        }.Id("Options");
        foreach (var option in options)
            choice.Items.Add(
                new Tab
                {
                    Content = option switch
                    {
                        Home => Translation.GetText("home-result"),
                        Draw => Translation.GetText("draw-result"),
                        _ => Translation.GetText("away-result"),
                    },
                    IsEnabled = isOpen || option == foretold,
                }
            );
        choice.SelectedIndex = Array.IndexOf(options, isOpen ? chosen.GetValueOrDefault(fixture, None) : foretold);
        choice.SelectionChanged += (_, _) =>
        {
            if (!isOpen || choice.SelectedIndex < 0)
                return;
            chosen[fixture] = options[choice.SelectedIndex];
            changed();
        };
        return choice;
    }

    /// <summary>A mark that says whether the prediction was right. Without a prediction it was not.</summary>
    private static GameIcon Outcome(PredictorMatchday day, Fixture fixture)
    {
        bool isRight = PredictorController.GetFixtureResult(fixture) == day.GetPrediction(fixture);
        var mark = new GameIcon
        {
            Icon =
                !fixture.IsPlayed ? "ClockOutline"
                : isRight ? "Check"
                : "Close",
            Size = 22,
            Foreground =
                !fixture.IsPlayed ? Paint.T3
                : isRight ? Paint.Pos
                : Paint.Neg,
        }.Id("Outcome");
        AutomationProperties.SetName(
            mark,
            !fixture.IsPlayed ? Translation.GetText("not-played-yet")
                : isRight ? Translation.GetText("foretold-right")
                : Translation.GetText("foretold-wrong")
        );
        return mark;
    }

    /// <summary>The stage of the competition and the kick-off time, and below them the ground.</summary>
    private static StackPanel Place(Fixture fixture)
    {
        string stage = fixture.StageName == "" ? fixture.CompetitionName : MatchTexts.Stage(fixture);
        int ground = fixture.IsInternationalMode ? fixture.stadiumid : Club.GetStadiumDataID(fixture.HomeTeamID);
        var place = Pose.Column(
            4,
            Pose.Text(Written.List([stage, TimeDateHelpers.FormatTimeOnly(fixture.Time)]), "small", "t2", "name"),
            Pose.Text(StadiumData.GetName(ground), "small", "t2", "name")
        );
        place.Width = 190;
        return place;
    }

    private static DockPanel Side(Fixture fixture, short team) =>
        new()
        {
            HorizontalSpacing = 10,
            Children =
            {
                new Picture(Looks.Of(fixture.IsInternationalMode ? ImageType.International : ImageType.Club, team), 24),
                Pose.Label(fixture.GetTeamName(team), "bold"),
            },
        };
}

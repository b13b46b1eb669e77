using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.World.MatchResultType;

namespace Zor.Desktop;

/// <summary>The user foretells matches, sees how they end, and takes what he has won.</summary>
public sealed class PredictorModal : Border
{
    private static readonly ModalRow Row = new("Modals/PredictorModal", "match-predictions");

    private readonly Dictionary<Fixture, MatchResultType> chosen = [];

    private static int Prize => CustomerDataController.CustomerDataHolder.Metadata.PredictionPrize;

    public static void Open() => UI.Current?.Look(() => ModalController.Instance.Show<PredictorModal>(Row).DrawMatchday());

    private void DrawMatchday()
    {
        var state = PredictorController.State;
        var made = state is MatchdayState.PredictedAwaitingResults or MatchdayState.CanClaim ? PredictorController.Latest : null;
        var fixtures = made == null ? PredictorController.NextFixtures() : PredictorController.FixturesOf(made);
        chosen.Clear();
        var button = new Button
        {
            Classes = { "primary", "large" },
            IsVisible = state is MatchdayState.CanPredict or MatchdayState.CanClaim,
            IsEnabled = state == MatchdayState.CanClaim,
            Content = Translation.GetText(state == MatchdayState.CanClaim ? "claim-reward" : "predictor-submit"),
            HorizontalAlignment = HorizontalAlignment.Right,
        }.Id("SubmitButton");
        button.OnPress(() =>
        {
            button.IsEnabled = false;
            if (state == MatchdayState.CanClaim)
                Claim(made!);
            else
                PredictorController.SubmitPredictions(
                    fixtures.ToDictionary(fixture => fixture, fixture => chosen[fixture]),
                    _ =>
                    {
                        ShopModalController.Refresh();
                        UI.Current?.Look(DrawMatchday);
                    }
                );
        });
        var rows = Pose.Column(
            8,
            [.. fixtures.Select(fixture => Match(fixture, made, () => button.IsEnabled = chosen.Count == fixtures.Count))]
        );
        string text = state switch
        {
            MatchdayState.CanPredict => Translation.GetText(
                "predict-all-results",
                ("Date", TimeDateHelpers.FormatDayAndMonth(fixtures[0].Time)),
                ("Credits", $"{Prize}")
            ),
            MatchdayState.PredictedAwaitingResults => Translation.GetText(
                "awaiting-results",
                ("Date", TimeDateHelpers.FormatDayAndMonth(fixtures[0].Time)),
                ("Credits", $"{Prize}")
            ),
            MatchdayState.CanClaim => Translation.GetText("claim-your-prize", ("Credits", $"{Prize}")),
            _ => Translation.GetText("nothing-to-predict"),
        };
        // Who has lost learns how close he was.
        if (
            state == MatchdayState.CanPredict
            && PredictorController.Latest is { Claimed: false } lost
            && PredictorController.CountRight(lost) is { } right
        )
            text = Written.Sentences(
                Translation.GetText("last-predictions", ("Right", $"{right}"), ("Total", $"{lost.Matches.Count}")),
                text
            );
        var place = this.Node<Panel>("BottomPanel");
        place.Children.Clear();
        place.Children.Add(Pose.Column(16, Pose.Text(text, "t2", "wrap"), rows, button));
    }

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

    private Border Match(Fixture fixture, MatchdayPredictions? made, Action changed)
    {
        var result = PredictorController.GetFixtureResult(fixture);
        var foretold = made?.Matches.GetValueOrDefault(PredictorController.KeyOf(fixture), None) ?? None;
        MatchResultType[] options = PredictorController.CanEndInDraw(fixture) ? [Home, Draw, Away] : [Home, Away];
        var choice = new Tabs
        {
            Classes = { "segments" },
            BeginsEmpty = true,
            VerticalAlignment = VerticalAlignment.Center,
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
                    IsEnabled = made == null || option == foretold,
                }
            );
        choice.SelectedIndex = Array.IndexOf(options, foretold);
        choice.SelectionChanged += (_, _) =>
        {
            if (made != null || choice.SelectedIndex < 0)
                return;
            chosen[fixture] = options[choice.SelectedIndex];
            changed();
        };
        var score = Pose.Text(
            result == None ? "" : $"{fixture.homeScore}–{fixture.awayScore}",
            "heading",
            result == foretold ? "pos" : "neg"
        );
        score.VerticalAlignment = VerticalAlignment.Center;
        score.Margin = new Thickness(0, 0, 16, 0);
        DockPanel.SetDock(choice, Dock.Right);
        DockPanel.SetDock(score, Dock.Right);
        return new Border
        {
            Classes = { "raise" },
            CornerRadius = new CornerRadius(6),
            Padding = new Thickness(14, 10),
            Child = new DockPanel
            {
                Children = { choice, score, Pose.Column(4, Side(fixture, fixture.HomeTeamID), Side(fixture, fixture.AwayTeamID)) },
            },
        };
    }

    private static StackPanel Side(Fixture fixture, short team) =>
        Pose.Row(
            10,
            new Picture(Looks.Of(fixture.IsInternationalMode ? ImageType.International : ImageType.Club, team), 24),
            new TextBlock
            {
                Classes = { "bold", "name" },
                Text = fixture.GetTeamName(team),
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Three companies offer money to the user's new club, and each wants something else for it.</summary>
public sealed class InvestorObjectiveScreen : Border
{
    // Without a choice the calendar would stop here again an hour later, so the dialog cannot be closed.
    private static readonly ModalRow Row = new("Modals/InvestorModal", "cac-investor")
    {
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    private readonly List<Button> cards = [];
    private readonly Button confirm = new Button { Classes = { "primary", "large" }, IsEnabled = false }.Id("ConfirmButton");
    private IReadOnlyList<InvestorObjective> objectives = [];
    private int selected = -1;

    public static void Open()
    {
        if (
            ModalController.Instance.IsModalActive(Row.Name)
            || Game.GetInstance().ManagedClubProfile.CurInvestorObjective.Objective != null
        )
            return;
        var modal = ModalController.Instance.Show<InvestorObjectiveScreen>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        modal.objectives = InvestorObjective.GenerateObjectives();
        modal.DrawObjectives();
        AnalyticsController.LogEvent("investorObjective");
    }

    private void DrawObjectives()
    {
        bool compact = Stage.GetCompact(this);
        var row = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*,*"), ColumnSpacing = 16 };
        foreach (var (place, offer) in objectives.Index())
        {
            var card = Card(offer, compact).Id($"InvestorPanel{place + 1}");
            Grid.SetColumn(card, place);
            card.OnPress(() => SetObjective(place));
            cards.Add(card);
            row.Children.Add(card);
        }
        confirm.Content = Translation.GetText("cac-investor-action");
        confirm.HorizontalAlignment = HorizontalAlignment.Right;
        confirm.OnPress(ConfirmObjective);
        this.Node<Panel>("BottomPanel")
            .Children.Add(Pose.Column(20, Pose.Text(Translation.GetText("cac-investor-text"), "t2", "wrap"), row, confirm));
    }

    private static Button Card(InvestorObjective offer, bool compact)
    {
        double side = compact ? 16 : 24;
        var sign = new Picture(PackagedPictures.Find(offer.InvestorImage), compact ? 72 : 104)
        {
            HorizontalAlignment = HorizontalAlignment.Left,
        };
        return new Button
        {
            Classes = { "bare", "card", "pick" },
            Background = Paint.Raise,
            Padding = new Thickness(side),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            VerticalContentAlignment = VerticalAlignment.Top,
            Content = Pose.Column(
                compact ? 12 : 16,
                sign,
                Pose.Text(offer.InvestorName, "heading", "name"),
                new Border
                {
                    MinHeight = 64,
                    Child = Pose.Column(
                        4,
                        Pose.Text(Translation.GetText("objective"), "small", "t3"),
                        Pose.Text(offer.Objective!.GetTitle(), "bold", "wrap")
                    ),
                },
                new TitleValueList
                {
                    RowHeight = compact ? 36 : 44,
                    Facts =
                    [
                        new(Translation.GetText("initial-invest"), MonetaryHelpers.GetValueText(offer.InitialInvestment, false)),
                        new(Translation.GetText("reward"), MonetaryHelpers.GetValueText(offer.CompletionReward, false), Paint.Gold),
                        new(Translation.GetText("duration"), Counted.TimeLeft(Season.DaysTilSeasonEnd)),
                        Start(offer),
                    ],
                }
            ),
        };
    }

    /// <summary>What the club has to build, or how good it is today when a better side is wanted.</summary>
    private static Fact Start(InvestorObjective offer) =>
        offer.BuildingCost is > 0 and var cost
            ? new(
                Translation.GetText("other-outgoings"),
                $"{MonetaryHelpers.GetValueTextPrecise(cost, true)} · {Counted.TimeLeft(offer.BuildingDays)}"
            )
            : new(Translation.GetText("cac-investor-currentprogress"), offer.Objective!.GetCurrentAmountDisplayText());

    private void SetObjective(int place)
    {
        selected = place;
        foreach (var (i, card) in cards.Index())
            card.Classes.Set("chosen", i == place);
        confirm.IsEnabled = true;
    }

    private void ConfirmObjective()
    {
        if (selected < 0)
            return;
        objectives[selected].Accept();
        ModalController.Instance.CloseModal();
        UI.Current?.RedrawPage();
    }
}

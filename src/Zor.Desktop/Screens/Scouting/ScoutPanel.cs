using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The chosen scout: his task and the day of his return, or the button that sends him out.</summary>
public sealed class ScoutPanel : Border
{
    private readonly Action changed;
    private readonly bool compact;

    /// <param name="changed">Called when a scout has been sent out or called back.</param>
    public ScoutPanel(Scout? scout, int level, bool compact, Action changed)
    {
        Node.SetId(this, "ScoutPanel");
        (this.changed, this.compact) = (changed, compact);
        Classes.AddRange(["panel", "padded"]);
        Child =
            scout == null ? Locked(level)
            : scout.GetCurrentSearch() is { } search ? Away(scout, search)
            : AtHome(scout);
    }

    private static StackPanel Locked(int level) =>
        Pose.Column(
            6,
            Pose.Text(Translation.GetText("free-place"), "heading", "name"),
            Pose.Text(Translation.GetText("scout-place-advice", ("Level", level.ToString(AppState.Culture))), "t2", "wrap")
        );

    private StackPanel AtHome(Scout scout)
    {
        var send = Pose.Button(Translation.GetText("scout-assign"), () => ScoutAssignmentModal.Open(scout, changed), "primary")
            .Id("Assign");
        send.HorizontalAlignment = HorizontalAlignment.Stretch;
        int days = World.Scouting.GetScoutReportReturnTime(Facilities.GetFacilityLevel(Facility.Scouting));
        return Pose.Column(
            compact ? 10 : 14,
            Pose.Text(scout.Name, "heading", "name"),
            Pose.Text(Translation.GetText("scout-home-advice", ("Days", Counted.Days(days))), "t2", "wrap"),
            send
        );
    }

    private StackPanel Away(Scout scout, ScoutSearch search)
    {
        var now = Game.GetInstance().CurrentDate;
        var due = World.Scouting.DueDate(search);
        var way = new FillBar
        {
            Height = 8,
            Fill = Paint.ClubLine,
            FillAmount = (now - search.datestart) / (due - search.datestart),
        };
        string back = Translation.GetText("scout-back-on", ("Date", TimeDateHelpers.FullDate(due)));
        var buttons = new Grid { ColumnDefinitions = new ColumnDefinitions("Auto,*"), ColumnSpacing = 8 };
        var recall = Pose.Button(
                Translation.GetText("scout-recall"),
                () =>
                    ModalController.Instance.ShowConfirmModal(
                        Translation.GetText("scout-recall"),
                        Translation.GetText("scout-recall-text"),
                        () =>
                        {
                            ModalController.Instance.CloseModal();
                            scout.RecallScout();
                            changed();
                        },
                        Translation.GetText("scout-recall"),
                        isDanger: true
                    )
            )
            .Id("Recall");
        recall.HorizontalAlignment = HorizontalAlignment.Stretch;
        buttons.Children.Add(recall);
        int cost = World.Scouting.GetScoutFinishCost(search);
        var finish = Pose.Button(
                Translation.GetText("finish-for-credits", ("Credits", cost.ToString(AppState.Culture))),
                () =>
                    ShopPurchase.Ask(
                        Translation.GetText("report-today-question", ("Scout", scout.Name)),
                        cost,
                        () => World.Scouting.BuyFinishReport(search, Return)
                    )
            )
            .Id("Finish");
        var free = Pose.Button(Translation.GetText("free-return"), () => World.Scouting.TakeFreeReturn(search, Return)).Id("FreeReturn");
        free.IsVisible = FreeHelp.IsAvailable(FreeHelp.Kind.Scout);
        finish.HorizontalAlignment = free.HorizontalAlignment = HorizontalAlignment.Stretch;
        Grid.SetColumn(finish, 1);
        buttons.Children.Add(finish);
        return Pose.Column(
            compact ? 8 : 12,
            Pose.Text(scout.Name, "heading", "name"),
            Pose.Column(6, Pose.Text(back, "bold"), way),
            new TitleValueList { RowHeight = compact ? 28 : 36, Facts = ScoutTexts.Wishes(search) },
            free,
            buttons
        );

        // From a player's page the user stays there; from the scouts' page he goes to the reports, if there are any.
        void Return()
        {
            if (search.results.Count > 0 && UI.GetInstance().g_currentscreen == Constants.SCOUT_ASSIGNMENTS_SCREEN)
                UI.GetInstance().ChangeScreen(Constants.SCOUT_REPORTS_SCREEN);
            else
                changed();
        }
    }
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using static Zor.Desktop.SearchEditors;

namespace Zor.Desktop;

/// <summary>Asks the user what players a scout should look for, and where.</summary>
public class ScoutAssignmentModal : Border
{
    /// <summary>With fewer criteria nearly every player would fit.</summary>
    private const int FewestWishes = 2;

    private static readonly ModalRow Row = new("Modals/ScoutAssignmentModal", "find-players");

    /// <summary>The names that usage statistics have for each <see cref="ScoutTransferStatus"/>.</summary>
    private static readonly string[] StatusNames = ["None", "NotListed", "LoanListed", "TransferListed", "FreeAgent"];

    private Scout scout = new();
    private Action sent = () => { };
    private ScoutingOptions options = new();
    private ContractSearchEnquiry contract = ContractSearchEnquiry.Any;

    private static int Level => Facilities.GetFacilityLevel(Facility.Scouting);

    /// <summary>How many criteria the user has chosen.</summary>
    private int Wishes =>
        new[]
        {
            options.positions.Count > 0,
            options.roleID != 0,
            options.age[0] != 0,
            options.value[1] != 0,
            options.contractLength != 0,
            options.transferStatus != ScoutTransferStatus.ANY,
            options.country.Count > 0,
            options.league != 0,
            options.nationality != 0,
        }.Count(isSet => isSet);

    /// <param name="sent">Called when the scout has been sent out.</param>
    public static void Open(Scout scout, Action sent)
    {
        var modal = ModalController.Instance.Show<ScoutAssignmentModal>(Row);
        (modal.scout, modal.sent) = (scout, sent);
        modal.LayOut();
    }

    private void LayOut()
    {
        var role = Wide(Roles(options.roleID, id => options.roleID = id));
        int most = World.Scouting.GetPositionsSelectable(Level);
        var positions = new PositionPicker(options.positions, 54, most);
        positions.Changed += Enable;
        Enable();

        var player = Pose.Column(
            14,
            Ages(
                PlayerSearch.LowestAge,
                PlayerSearch.HighestAge,
                (low, high) => options.age = low == PlayerSearch.LowestAge && high == PlayerSearch.HighestAge ? [0, 0] : [low, high]
            ),
            Worth(0, int.MaxValue, (low, high) => options.value = low == 0 && high == int.MaxValue ? [0, 0] : [low, high]),
            Named("contract-expiry", Wide(Contracts(contract, SetContractLength))),
            Named("nationality", Wide(Nationalities(options.nationality, id => options.nationality = id)))
        );

        var place = new Decorator();
        var status = Wide(
            Choice(
                "transfer-status",
                Enum.GetValues<ScoutTransferStatus>().Select(entry => new ChoiceView(Translation.GetText(ScoutTexts.StatusKey(entry)))),
                0,
                chosen =>
                {
                    options.transferStatus = (ScoutTransferStatus)chosen;
                    // A player without a club is in no country's league, so no country can be chosen.
                    place.IsEnabled = options.transferStatus != ScoutTransferStatus.FREE_AGENT;
                    if (!place.IsEnabled)
                    {
                        options.country.Clear();
                        options.league = 0;
                        place.Child = new ScoutRegionPicker(options);
                    }
                }
            )
        );
        place.Child = new ScoutRegionPicker(options);
        player.Children.Insert(3, Named("transfer-status", status));

        var columns = new Grid { ColumnDefinitions = new ColumnDefinitions("300,300,*"), ColumnSpacing = 28 };
        Put(
            0,
            Pose.Column(
                14,
                Pose.Text(Translation.GetText("scout-positions", ("Number", most.ToString(AppState.Culture))), "t2", "name"),
                positions,
                Named("player-role", role)
            )
        );
        Put(1, player);
        Put(2, place);
        this.Node<Panel>("BottomPanel").Children.Clear();
        this.Node<Panel>("BottomPanel").Children.Add(new DockPanel { VerticalSpacing = 16, Children = { Foot(), columns } });

        // A style of play belongs to a position, and without one it may not narrow the search either.
        void Enable()
        {
            role.IsEnabled = options.positions.Count > 0;
            if (role.IsEnabled)
                return;
            options.roleID = 0;
            role.SetSilently(0);
        }

        void Put(int column, Control content)
        {
            Grid.SetColumn(content, column);
            columns.Children.Add(content);
        }
    }

    private static ChoiceBox Wide(ChoiceBox box)
    {
        (box.Width, box.HorizontalAlignment) = (double.NaN, HorizontalAlignment.Stretch);
        return box;
    }

    private DockPanel Foot()
    {
        var send = Pose.Button(Translation.GetText("send-scout", ("Name", scout.Name)), Send, "primary").Id("SearchBtn");
        var clear = Pose.Button(
                Translation.GetText("reset"),
                () =>
                {
                    (options, contract) = (new ScoutingOptions(), ContractSearchEnquiry.Any);
                    LayOut();
                },
                "quiet"
            )
            .Id("ResetBtn");
        DockPanel.SetDock(send, Dock.Right);
        DockPanel.SetDock(clear, Dock.Right);
        var back = Game.GetInstance().CurrentDate.AddDays(World.Scouting.GetScoutReportReturnTime(Level));
        string note = Translation.GetText(
            "scout-finds-until",
            ("Number", World.Scouting.GetResultsAmount(Level).ToString(AppState.Culture)),
            ("Date", TimeDateHelpers.FullDate(back))
        );
        return new DockPanel
        {
            HorizontalSpacing = 8,
            [DockPanel.DockProperty] = Dock.Bottom,
            Children =
            {
                send,
                clear,
                new TextBlock
                {
                    Classes = { "t2", "name" },
                    Text = note,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
    }

    private void SetContractLength(ContractSearchEnquiry chosen)
    {
        contract = chosen;
        options.contractLength = chosen == ContractSearchEnquiry.Any ? 0 : ContractLengthSearch.GetMonthsFromSliderValue((int)chosen);
    }

    private void Send()
    {
        if (Wishes < FewestWishes)
        {
            Helpers.ShowToast(Translation.GetText("select-search-options"), ToastKind.Bad);
            return;
        }
        scout.CreateCountryScoutReport(options);
        TasklistManager.RemoveTask(TaskType.ScoutAvailable);
        TasklistManager.RemoveTask(TaskType.ScoutReturned);
        AnalyticsController.LogEvent(
            "scoutFindPlayers",
            ("ageMin", options.age[0]),
            ("ageMax", options.age[1]),
            (
                "position",
                options.positions.Count == 0
                    ? "None"
                    : string.Concat(options.positions.Select(position => Helpers.GetBasicPositionAnalyticString((int)position)))
            ),
            ("transferStatus", StatusNames[(int)options.transferStatus])
        );
        ModalController.Instance.CloseModal();
        sent();
    }
}

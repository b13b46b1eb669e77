using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Asks the user to confirm his squad before the next matches. It shows the players and what is wrong. The calendar waits for the answer.
/// </summary>
public class InternationalSquadSelectionModal : Border
{
    private static readonly ModalRow Row = new("Modals/InternationalSquadSelectionModal", "int-squadselect-confirm")
    {
        ClosesByPressBeside = false,
    };

    public static void Open()
    {
        if (Game.CurrentUserManagedAssociation is not { } country || ModalController.Instance.IsModalActive(Row.Name))
            return;
        ModalController.Instance.Show<InternationalSquadSelectionModal>(Row).Fill(country);
    }

    private void Fill(ManagedAssociation country)
    {
        var team = country.Data!;
        var bottom = this.Node<Panel>("BottomPanel");
        bottom.Children.Clear();
        var pick = Pose.Button(
                Translation.GetText("auto-pick"),
                () =>
                    UI.GetInstance()
                        .WhenFree(() =>
                        {
                            InternationalController.Instance.AutoPickSquad();
                            Fill(country);
                        })
            )
            .Id("AutoPick");
        var edit = Pose.Button(
                Translation.GetText("int-edit-squad"),
                () =>
                {
                    ModalController.Instance.CloseModal();
                    UI.GetInstance().ChangeScreen(Constants.INTERNATIONAL_SQUAD_SCREEN, forceRedraw: true);
                }
            )
            .Id("Change");
        var confirm = Pose.Button(Translation.GetText("int-name-squad"), () => Confirm(country), "primary").Id("ConfirmBtn");
        confirm.IsEnabled = country.IsValidSquadSelection();
        var foot = Pose.Row(8, pick, edit, confirm);
        foot.HorizontalAlignment = HorizontalAlignment.Right;
        foot.Margin = new Thickness(0, 16, 0, 0);
        DockPanel.SetDock(foot, Dock.Bottom);
        var words = Pose.Text(
            Translation.GetText(
                "int-squadselect-instruct",
                ("Team Name", team.Name),
                ("Number", $"{InternationalTeam.MaxSquadSize}"),
                ("Keepers", $"{InternationalTeam.MinKeeperCount}"),
                ("Injured", $"{ManagedAssociation.MaxSquadInjuries}"),
                ("Banned", $"{ManagedAssociation.MaxSquadSuspensions}")
            ),
            "t2",
            "wrap"
        );
        words.Margin = new Thickness(0, 0, 0, 16);
        DockPanel.SetDock(words, Dock.Top);
        bottom.Children.Add(
            new DockPanel
            {
                Children =
                {
                    words,
                    foot,
                    new Grid
                    {
                        ColumnDefinitions = new ColumnDefinitions("300,*,*"),
                        ColumnSpacing = 16,
                        Children =
                        {
                            new NextMatches(team),
                            Part(Translation.GetText("int-squadselect-concern"), new SquadIssues(country, leadsToSquad: true), 1),
                            Part(
                                Translation.GetText(
                                    "int-squad-count",
                                    ("Number", $"{team.Squad.Count}"),
                                    ("Most", $"{InternationalTeam.MaxSquadSize}")
                                ),
                                Called(team),
                                2
                            ),
                        },
                    },
                },
            }
        );
    }

    private static void Confirm(ManagedAssociation country) =>
        UI.GetInstance()
            .WhenFree(() =>
            {
                if (!country.ConfirmSquadSelection())
                {
                    Helpers.ShowToast(Translation.GetText("int-squadselect-error"), ToastKind.Bad);
                    return;
                }
                ModalController.Instance.CloseModal();
                UI.GetInstance().RedrawPage();
                UI.GetInstance().Frame.Refresh();
            });

    private static Border Part(string title, Control content, int column)
    {
        var head = Pose.Text(title, "panelTitle");
        head.Margin = new Thickness(16, 14, 16, 8);
        DockPanel.SetDock(head, Dock.Top);
        return new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Child = new DockPanel { Children = { head, content } },
            [Grid.ColumnProperty] = column,
        };
    }

    /// <summary>The called-up players from goalkeepers to forwards, and the best first for each position.</summary>
    private static PlayerTable Called(InternationalTeam team) =>
        new([PlayerColumns.Position, PlayerColumns.ClubBadge, PlayerColumns.Name, PlayerColumns.Rating])
        {
            IsDense = true,
            Items =
            [
                .. team
                    .Squad.playerData.OrderBy(player => player.FavouredPosition())
                    .ThenByDescending(player => player.DisplayRating)
                    .Select(PlayerViews.OfCountry),
            ],
        };
}

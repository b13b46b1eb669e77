using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Tells the user that his own club could not pay its debts and that only credits can save it.</summary>
public sealed class GameOverModal : Border
{
    private static readonly ModalRow Row = new("Modals/GameOverModal", "game-over-title")
    {
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    public static void Open()
    {
        if (ModalController.Instance.IsModalActive(Row.Name))
            return;
        var modal = ModalController.Instance.Show<GameOverModal>(Row);
        modal.Node("TopPanel/CloseBtn").IsVisible = false;
        modal.Fill();
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ManagedClub.OnCashBalanceChanged += GoOn;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        ManagedClub.OnCashBalanceChanged -= GoOn;
    }

    /// <summary>
    /// Closes the dialog once the club can pay again, for money from the shop saves it too. Until then it says what the rescue costs now.
    /// </summary>
    private void GoOn() =>
        // The shop is still handling the purchase.
        Shell.Current.Post(() =>
        {
            if (Game.GetInstance().IsCareerOver)
            {
                Fill();
                return;
            }
            ModalController.Instance.CloseAllModals();
            UI.Current?.RedrawPage();
        });

    private void Fill()
    {
        var rescue = ClubRescue.Offer();
        string club = Game.CurrentUserClubData!.Name,
            amount = MonetaryHelpers.GetValueText(rescue.Amount, true);
        var leave = Pose.Button(Translation.GetText("leave-career"), LeaveCareer.Confirm, "quiet").Id("ExitBtn");
        leave.HorizontalAlignment = HorizontalAlignment.Right;
        var buy = new Button
        {
            Classes = { "primary", "large" },
            Content = Translation.GetText("game-over-rescue", ("Credits", rescue.Cost.ToString("N0", AppState.Culture))),
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("CashProduct");
        buy.OnPress(() =>
            ShopPurchase.Ask(Translation.GetText("rescue-question", ("clubName", club), ("amount", amount)), rescue.Cost, rescue.Buy)
        );
        var below = this.Node<Panel>("BottomPanel");
        below.Children.Clear();
        below.Children.Add(
            Pose.Column(
                20,
                new Border
                {
                    CornerRadius = new CornerRadius(6),
                    ClipToBounds = true,
                    Height = 200,
                    Child = new Panel
                    {
                        Children =
                        {
                            new PitchLines { Ground = Paint.ClubWash, Stripes = 10 },
                            new Picture(Looks.Club(Game.GetCurrentUserClubID()).Badge, 148) { Opacity = .55 },
                        },
                    },
                },
                Pose.Text(
                        Translation.GetText(
                            "cac-gameover-narritive",
                            ("clubName", club),
                            ("months", Game.GetInstance().CaCGameOverManager.MonthsToImprove.ToString(AppState.Culture))
                        ),
                        "reading",
                        "wrap"
                    )
                    .Id("GameOverText"),
                new Border
                {
                    Classes = { "raise" },
                    Padding = new Thickness(16, 12),
                    Child = new DockPanel
                    {
                        HorizontalSpacing = 16,
                        Children =
                        {
                            buy,
                            new TextBlock
                            {
                                Classes = { "wrap" },
                                Text = Translation.GetText("game-over-purchase-info", ("amount", amount), ("clubName", club)),
                                VerticalAlignment = VerticalAlignment.Center,
                            },
                        },
                    },
                },
                leave
            )
        );
    }
}

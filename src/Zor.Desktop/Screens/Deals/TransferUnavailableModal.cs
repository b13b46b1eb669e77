using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Says why a club does not sell a player.</summary>
public class TransferUnavailableModal() : DealModal(isBrief: true)
{
    private static readonly ModalRow Row = new("Modals/TransferUnavailableModal");

    public static void Open(PlayerData player) => ModalController.Instance.Show<TransferUnavailableModal>(Row).SetupPanel(player);

    private void SetupPanel(PlayerData player)
    {
        var debt = Game.GetInstance().CaCGameOverManager;
        string words = player.CanMakeTransferBidFor switch
        {
            CanTransferBid.RetiringSoon => Of("player-retire-end-season"),
            CanTransferBid.TransferBanned when debt.InWarningState => debt.WhyNobodySells,
            CanTransferBid.TransferBanned => Written.Sentences(Of("transfer-banned"), PlayerProfileHelpers.WhenHeCanMove(player)),
            _ => Of("cannot-spare-player"),
        };
        Main = Make("close", "ConfirmBtn", ModalController.Instance.CloseModal, "primary");
        ShowPlayer(player, new TextBlock { Classes = { "small", "t2", "wrap" }, Text = SquadWords.Of(player) });
        ShowOffer(
            Translation.GetText("unavailable"),
            new StackPanel { Children = { Saying(words) } },
            player.IsOnLoan ? [Main] : [BuyNow.For(player), Main]
        );
        ShowFigures(
            new Panel(),
            new TitleValueList
            {
                RowHeight = 40,
                Facts =
                [
                    new(Translation.GetText("Squad-Value"), Short(player.Value)),
                    new(Translation.GetText("wage-a-week"), Wages.Short(player.Contract.Wage)),
                    new(
                        Translation.GetText("contract-expiry"),
                        Helpers.GetTimeRemaining(Game.GetInstance().CurrentDate, player.Contract.ExpiryDate)
                    ),
                ],
            }
        );
        Main.Focus();

        string Of(TextKey key) =>
            Translation.GetText(
                key,
                ("Player Name", player.GetSurname(false)),
                ("Parent Club Name", Club.GetName(player.ClubId, false, false))
            );
    }
}

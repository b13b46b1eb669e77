using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The button that signs a player for credits at once, without rivals or talks.</summary>
public static class BuyNow
{
    /// <param name="signed">Called when he has signed.</param>
    public static Button For(PlayerData player, Action? signed = null)
    {
        bool isInSpotlight = SpotlightController.IsInSpotlight(player);
        int cost = SpotlightController.GetPlayerCost(player, isInSpotlight);
        return Pose.Button(Words(cost), () => ShopPurchase.Confirm(player, cost, Sign)).Id("BuyNow");

        void Sign() =>
            SpotlightController.SignPlayer(
                player,
                () =>
                {
                    signed?.Invoke();
                    Welcome(player);
                },
                isInSpotlight
            );
    }

    public static string Words(int cost) => Translation.GetText("buy-now-for-credits", ("Credits", cost.ToString("N0", AppState.Culture)));

    public static string Credits(int amount) =>
        amount == 1
            ? Translation.GetText("one-credit")
            : Translation.GetText("number-credits", ("Number", amount.ToString("N0", AppState.Culture)));

    private static void Welcome(PlayerData player)
    {
        Messages.DeleteAcceptedMessage(player.Id);
        AudioController.Instance.PlayBigPurchaseSFX();
        ModalController.Instance.CloseAllModals();
        PlayerProfileHelpers.Refresh();
        ContractResultModal.Open(player, TalksResult.Signed);
    }
}

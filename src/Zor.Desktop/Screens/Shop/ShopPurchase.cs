using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Asks the user to confirm before he spends credits.</summary>
public static class ShopPurchase
{
    /// <param name="name">The name of the product.</param>
    public static void Confirm(string name, int cost, Action confirmed) =>
        Ask(Translation.GetText("buy-question", ("Product", name)), cost, confirmed);

    /// <summary>
    /// For a player, the question also says how old he is, how long he signs for, whether he is about to retire, what he will earn, and
    /// whether he joins the reserves.
    /// </summary>
    public static void Confirm(PlayerData player, int cost, Action confirmed)
    {
        string facts = Translation.GetText(
            "buy-player-facts",
            ("Age", player.Age.ToString(AppState.Culture)),
            ("Seasons", PlayerContract.SeasonsToPlay(PlayerContract.MaximumOfferLength(player.Age)).ToString(AppState.Culture))
        );
        if (player.WillRetireSoon)
            facts = Written.Sentences(facts, Translation.GetText("player-report-old-retire-soon"));
        if (Game.CurrentUserClubData is { } club)
        {
            int wage = 0;
            // When he signs, his contract is drawn again, with the same random numbers.
            UI.Undisturbed(() => wage = TransfersController.DrawContractForCredits(player).Wage);
            if (!club.CheckMaxFirstTeam())
                facts = Written.Sentences(facts, Translation.GetText("msg-pending-transfer-completed-b"));
            facts += "\n" + Written.Named(Translation.GetText("wage-a-week"), Wages.Short(wage));
        }
        Ask(Translation.GetText("sign-player-question", ("Player", player.FullName)), cost, confirmed, facts);
    }

    /// <summary>Asks about an action rather than a product, such as finishing a construction today.</summary>
    /// <param name="consequence">What else the action means, shown above the price.</param>
    public static void Ask(string question, int cost, Action confirmed, string consequence = "")
    {
        if (!CustomerDataController.HasEnoughCredits(cost))
        {
            InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Credits, cost);
            return;
        }
        ModalController.Instance.ShowConfirmModal(
            question,
            (consequence == "" ? "" : consequence + "\n\n")
                + Translation.GetText(
                    "buy-question-text",
                    ("Cost", cost.ToString("N0", AppState.Culture)),
                    ("Left", (CustomerDataController.Credits - cost).ToString("N0", AppState.Culture))
                ),
            () =>
            {
                ModalController.Instance.CloseModal();
                confirmed();
            },
            Translation.GetText("pay-credits", ("Credits", cost.ToString("N0", AppState.Culture)))
        );
    }

    /// <summary>Buys boosts or a bundle, and lets them fly to the counters.</summary>
    public static void Buy(string productID, int cost, Control from)
    {
        var bought = CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Find(productID);
        CustomerDataController.BuyNonIapItem(
            productID,
            isGranted =>
            {
                if (!isGranted && CustomerDataController.HasEnoughCredits(cost))
                {
                    // The special offer has ended while the shop was open.
                    ShopModalController.Refresh();
                    Helpers.ShowToast(Translation.GetText("offer-over"), ToastKind.Bad);
                    return;
                }
                if (!isGranted || bought == null)
                {
                    InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Credits, cost);
                    return;
                }
                AudioController.Instance.PlaySmallPurchaseSFX();
                Rewards.Fly(from, new DailyLoginRewardsContents { Boosts = bought.Boosts, CashToAdd = bought.Cash }, isAShopPurchase: true);
                if (productID.EndsWith(SpecialOffer.Ending, StringComparison.Ordinal))
                    ShopModalController.Refresh();
            }
        );
    }
}

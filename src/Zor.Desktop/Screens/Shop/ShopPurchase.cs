namespace Zor.Desktop;

/// <summary>Asks before credits are spent.</summary>
public static class ShopPurchase
{
    /// <param name="name">What is bought.</param>
    public static void Confirm(string name, int cost, Action confirmed)
    {
        if (!CustomerDataController.HasEnoughCredits(cost))
        {
            InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Credits, cost);
            return;
        }
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("buy-question", ("Product", name)),
            Translation.GetText(
                "buy-question-text",
                ("Cost", cost.ToString("N0", AppState.Culture)),
                ("Left", (CustomerDataController.Credits - cost).ToString("N0", AppState.Culture))
            ),
            () =>
            {
                ModalController.Instance.CloseModal();
                confirmed();
            },
            Translation.GetText("buy")
        );
    }
}

namespace Zor.Desktop;

/// <summary>A store in which purchases cost nothing. It says so before each of them.</summary>
public sealed class PracticeStore : IStore
{
    public string PriceOf(string productID) =>
        AppState.CurrencySymbol + (ShopProducts.Find(productID)?.Price ?? 0).ToString("0.00", AppState.Culture);

    public void Buy(string productID, Action<string> bought)
    {
        AnalyticsController.LogEvent(
            "inAppPurchase",
            ("productID", productID),
            EventParam.ClubName,
            EventParam.StartingLeague,
            EventParam.GameMode,
            EventParam.SaveID,
            ("cohortName", RemoteConfig.Now.ABTestTracker)
        );
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("practice-store"),
            Translation.GetText("practice-store-question", ("Product", StoreProducts.NameOf(productID)), ("Price", PriceOf(productID))),
            () =>
            {
                ModalController.Instance.CloseModal();
                bought(Guid.NewGuid().ToString("N"));
            },
            Translation.GetText("buy")
        );
    }
}

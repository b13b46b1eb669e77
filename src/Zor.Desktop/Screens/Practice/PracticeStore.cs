namespace Zor.Desktop;

/// <summary>Sells for money that is never taken, and says so.</summary>
public sealed class PracticeStore : IStore
{
    private static OrderedDictionary<string, ZorGold> Packs => CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Gold;

    public string PriceOf(string productID) => Packs[productID].Price;

    public void Buy(string productID, Action<string> bought) =>
        ModalController.Instance.ShowConfirmModal(
            Translation.GetText("practice-store"),
            Translation.GetText(
                "practice-store-question",
                ("Credits", Packs[productID].Credits.ToString("N0", AppState.Culture)),
                ("Price", PriceOf(productID))
            ),
            () =>
            {
                ModalController.Instance.CloseModal();
                bought(Guid.NewGuid().ToString("N"));
            },
            Translation.GetText("buy")
        );
}

using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The page of the shop that sells credits in a store.</summary>
public static class PracticeCredits
{
    private const int Columns = 3;

    private static OrderedDictionary<string, ZorGold> Packs => CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Gold;

    public static Control Draw(IStore store)
    {
        var note = Pose.Text(Translation.GetText("practice-store-note", ("Account", OnlineServices.SignIn?.UserID ?? "")), "t2", "wrap");
        note.Margin = new Thickness(0, 0, 0, 12);
        DockPanel.SetDock(note, Dock.Top);
        return new DockPanel { Children = { note, ProductPanel.Rows(Columns, [.. Packs.Keys.Select(id => Pack(store, id))]) } };
    }

    private static ProductPanel Pack(IStore store, string productID)
    {
        int credits = Packs[productID].Credits;
        string name = Translation.GetText("number-credits", ("Number", credits.ToString("N0", AppState.Culture)));
        var tile = new ProductPanel(new ProductRecipe(ProductKind.Credits, Packs.IndexOf(productID) + 1), name);
        return tile.With(
            productID,
            store.PriceOf(productID),
            $"{name}: {store.PriceOf(productID)}",
            () =>
                store.Buy(
                    productID,
                    order =>
                    {
                        if (!CustomerDataController.BookPurchase(productID, order))
                            return;
                        AudioController.Instance.PlayBigPurchaseSFX();
                        ParticleController.Fly(tile.Picture, ParticleTarget.COINS, 16, isAShopPurchase: true);
                    }
                )
        );
    }
}

using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>An advert for a part of this game, as a panel on the first page.</summary>
public static class PromotionUI
{
    /// <summary>Null where there are no adverts.</summary>
    public static Control? Create()
    {
        if (OnlineServices.RemoteConfig is not { PromotionObject: { Promotions.Count: > 0 } promotion })
            return null;
        string name = promotion.Current;
        var tile = new ProductPanel(HouseAdverts.PictureOf(name), HouseAdverts.Title(name), HouseAdverts.Text(name));
        tile.With("PromoStoreButton", promotion.StateText, promotion.StateText, () => PracticeOffers.Explain(name));
        return tile;
    }
}

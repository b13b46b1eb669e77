using static Zor.Desktop.ShopModalController.ScreenTypes;

namespace Zor.Desktop;

/// <summary>The shop, and everything that gives the user something.</summary>
public sealed class ShopGalleryPage() : CareerPage("Shop", Constants.CLUB_OVERVIEW_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("front", () => ShopModalController.Open(Front)),
            new("spotlight", () => ShopModalController.Open(Spotlight)),
            new("bundles", () => ShopModalController.Open(Bundles)),
            new("predictions", PredictorModal.Open),
            new("boosts", () => ShopModalController.Open(Boosts)),
            new("cash", () => ShopModalController.Open(Cash)),
            new("daily login", DailyLoginModal.Open, 1.5),
            new("free pack", () => BonusModal.OpenFreePack(() => { }), 2.9),
            new("credits missing", () => InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Credits, 500)),
            new("practice store", OpenPractice),
            new("advert", () => new HouseAdverts().Show(() => { }), 2),
            new("boosts missing", () => InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Boosts, 12)),
        ];

    /// <summary>Credits are for sale for as long as the page is drawn.</summary>
    private static void OpenPractice()
    {
        (OnlineServices.Store, OnlineServices.SignIn) = (new PracticeStore(), new LocalSignIn());
        ShopModalController.Open(Gold);
        (OnlineServices.Store, OnlineServices.SignIn) = (null, null);
    }
}

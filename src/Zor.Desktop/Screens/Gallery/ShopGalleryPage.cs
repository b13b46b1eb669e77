using static Zor.Desktop.ShopModalController.ScreenTypes;

namespace Zor.Desktop;

/// <summary>The shop, and every dialog that gives the user something.</summary>
public sealed class ShopGalleryPage() : CareerPage("Shop", Constants.CLUB_OVERVIEW_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("front", () => ShopModalController.Open(Front)),
            new("spotlight", () => ShopModalController.Open(Spotlight)),
            new("bundles", () => ShopModalController.Open(Bundles)),
            new("predictions", PredictorModal.Open),
            new("predictions won", ShowPrize),
            new("tournament", () => WorldCupPredictionWinnerModal.Open(Game.GetInstance().g_competitions[(int)CompetitionID.Euros])),
            new(
                "tournament thanks",
                () =>
                    WorldCupRewardUnlockModal.Open(
                        CountryData.GetName(Game.CurrentUserClubData!.AssociationID),
                        CaCWorldCupBundleData.GetCacWorldCupBundles().WorldCupBundles[0]
                    )
            ),
            new(
                "money missing",
                () =>
                    InsufficientBoostCreditModal.Open(
                        InsufficientBoostCreditModal.CurrencyType.Cash,
                        (int)Game.GetInstance().CurrentManagedClub.Balance + 1_000_000
                    )
            ),
            new("boosts", () => ShopModalController.Open(Boosts)),
            new("cash", () => ShopModalController.Open(Cash)),
            new("daily login", DailyLoginModal.Open, 1.5),
            new("free pack", () => BonusModal.OpenFreePack(() => { }), 2.9),
            new("credits missing", () => InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Credits, 500)),
            new("practice store", () => Practise(() => ShopModalController.Open(Gold))),
            new("practice front", () => Practise(() => ShopModalController.Open(Front))),
            new("sale", () => Practise(() => ShopModalController.Open(Gold), isSale: true)),
            new("save slots", () => Practise(() => ShopModalController.Open(SaveSlots))),
            new("club store", () => Practise(() => ShopModalController.Open(ClubStore))),
            new("advert", () => Practise(() => OnlineServices.Adverts!.Show(() => { })), 2),
            new("edition", () => Practise(() => StoreProducts.OfferEdition(OnlineServices.Store!), isSale: true)),
            new("community", () => PracticeOffers.Invite(() => { })),
            new("boosts missing", () => InsufficientBoostCreditModal.Open(InsufficientBoostCreditModal.CurrencyType.Boosts, 12)),
        ];

    /// <summary>Shows the prize for a match day of which the user has predicted every result.</summary>
    private static void ShowPrize()
    {
        if (PredictorController.GetMatchdays().FindLast(played => played.Fixtures.All(fixture => fixture.IsPlayed)) is not { } day)
            return;
        var made = new MatchdayPredictions { SaveUid = Save.saveUID, Matchday = int.Parse($"{day.Date:yyyyMMdd}", AppState.Culture) };
        foreach (var fixture in day.Fixtures)
            made.Matches.Add(PredictorController.KeyOf(fixture), PredictorController.GetFixtureResult(fixture));
        var predictions = CustomerDataController.CustomerDataHolder.Userdata.Predictions;
        predictions.Add(made);
        PredictorModal.Open();
        predictions.Remove(made);
    }

    /// <summary>Draws something with a practice store, which is removed at once for the next page.</summary>
    public static void Practise(Action draw, bool isSale = false)
    {
        OnlineServices.RemoteConfig = RemoteConfig.Fetch("");
        if (isSale)
        {
            OnlineServices.RemoteConfig.AllGoldSale = OnlineServices.RemoteConfig.AllVIPSale = true;
            OnlineServices.RemoteConfig.SaleEndTime = CustomerDataController.ServerTime.AddDays(6).ToTimestamp();
        }
        (OnlineServices.Store, OnlineServices.Adverts, OnlineServices.SignIn) = (new PracticeStore(), new HouseAdverts(), new Visitor());
        OnlineServices.Desk = new PracticeDesk();
        draw();
        (OnlineServices.Store, OnlineServices.Adverts, OnlineServices.SignIn) = (null, null, null);
        (OnlineServices.RemoteConfig, OnlineServices.Desk) = (null, null);
    }

    /// <summary>A signed-in user for practice, always with the same id.</summary>
    private sealed class Visitor : ISignIn
    {
        public string UserID => "7a11b0a7";
    }
}

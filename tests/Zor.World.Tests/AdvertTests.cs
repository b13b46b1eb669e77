using Zor.Core;

namespace Zor.World.Tests;

/// <summary>Where there are adverts, they come before some matches and bring the reward for which the user watches them.</summary>
[Collection(ProcessWide.Name)]
public sealed class AdvertTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly Adverts adverts = new();
    private readonly int slots = Save.NumSlots;

    public AdvertTests()
    {
        UserManagerProfileData.Forget();
        OnlineServices.Adverts = adverts;
        AdsController.SetBaseAdValues();
        Settings.SetInt(Constants.PREFS_SESSIONS, 2);
    }

    public void Dispose()
    {
        OnlineServices.Adverts = null;
        OnlineServices.RemoteConfig = null;
        Settings.SetInt(Constants.PREFS_SESSIONS, 0);
        Settings.SetInt(Constants.PREFS_SERVER_SAVE_SLOTS, slots);
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    [Fact]
    public void EveryThirdMatchIsAnnouncedUnlessTheUserHasJustWatchedOrPaid()
    {
        Assert.Equal("y..y..y", Play(7));
        AdsController.ShowRewardVideo(() => { });
        Assert.Equal("....y", Play(5));
        CustomerDataController.BookPurchase("zor24_gold_4", "1");
        Assert.Equal("...", Play(3));
        Assert.Equal(1, adverts.Shown - 4);

        string Play(int matches) =>
            string.Concat(
                Enumerable
                    .Range(0, matches)
                    .Select(_ =>
                    {
                        int before = adverts.Shown;
                        bool hasBegun = false;
                        AdsController.ShowBeforeMatch(() => hasBegun = true, then => then());
                        Assert.True(hasBegun);
                        world.Game.App.NumGamesPlayedThisSession++;
                        return adverts.Shown > before ? 'y' : '.';
                    })
            );
    }

    [Theory]
    [InlineData(3, 3, "3 6 9")]
    [InlineData(2, -1, "2 3 4 5 6 7 8 9")]
    [InlineData(2, 0, "2")]
    public void WindowsOfTheShopComeByTheCountOfMatches(int first, int every, string due)
    {
        var rule = new RemoteModalData
        {
            ModalActive = true,
            InitialTrigger = first,
            TriggerFrequency = every,
        };
        Assert.Equal(due, string.Join(' ', Enumerable.Range(0, 10).Where(rule.IsDue)));
    }

    [Fact]
    public void AProductBringsItsVariantAndMorePlacesForCareers()
    {
        Assert.Equal(265, ShopProducts.Find("zor24_gold_2")!.Credits);
        OnlineServices.RemoteConfig = new RemoteConfig
        {
            ProductVariantConfig = new()
            {
                ProductCatalogue = [new() { Type = "Gold", Products = [new() { ProductID = "zor24_gold_2", Variant = "A" }] }],
            },
        };
        Assert.Equal(300, ShopProducts.Find("zor24_gold_2")!.Credits);
        Assert.Equal("zor24_gold_3_offer", ShopProducts.GetUpSellProductID("zor24_gold_2"));
        CustomerDataController.BookPurchase("zor24_enhanced_edition", "2");
        Assert.Equal(slots + 3, Save.NumSlots);
        Assert.False(AdsController.ShouldShowInterstitial());
    }

    [Fact]
    public void WhatIsBoughtInASaleHoldsAllThatItUsuallyHolds()
    {
        Assert.NotNull(CustomerDataController.BookPurchase("zor23_kits_norhaven" + SpecialOffer.Ending, "3"));
        Assert.Contains("zor_bundle_wc_norhaven", CustomerDataController.CustomerDataHolder.Userdata.Looks);
    }

    /// <summary>The user also pays the lower price that the shop shows.</summary>
    [Theory]
    [InlineData("zor24_bundle_mega", "", 160, 130)]
    [InlineData("zor24_bundle_super", "", 90, 90)]
    [InlineData("zor24_bundle_mega", "closed", 160, 160)]
    public void WhatASaleNamesCostsLessWhileItIsOpen(string bundle, string state, int usual, int now)
    {
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        var time = CustomerDataController.ServerTime;
        // Today's offer has been bought already, so it lowers no price.
        user.PurchasedShopItems.Add(new PurchasedShopItem { PurchaseDate = time.ToTimestamp() });
        user.Credits = 1000;
        OnlineServices.RemoteConfig = new RemoteConfig
        {
            SaleMegaBundle = true,
            SaleStartTime = time.AddHours(-2).ToTimestamp(),
            SaleEndTime = time.AddHours(state == "closed" ? -1 : 1).ToTimestamp(),
        };
        var items = CustomerDataController.CustomerDataHolder.Metadata.InGameItems;
        Assert.Equal(usual, items.Find(bundle)!.Cost);
        var offer = SpecialOffer.Of(bundle);
        Assert.Equal(now, offer?.Cost ?? usual);
        CustomerDataController.BuyNonIapItem(offer?.OfferID ?? bundle, Assert.True);
        Assert.Equal(1000 - now, user.Credits);
    }

    private sealed class Adverts : IAdverts
    {
        public int Shown { get; private set; }

        public void Show(Action watched, Action? stopped = null)
        {
            Shown++;
            watched();
        }
    }
}

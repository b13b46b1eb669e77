using Zor.Core;

namespace Zor.World.Tests;

/// <summary>What costs credits, what is free once a day, and how much a month of play brings.</summary>
[Collection(ProcessWide.Name)]
public sealed class SpendingTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("pitchvane");
    private readonly TimeProvider before = AppState.Clock;
    private readonly Clock clock;

    public SpendingTests()
    {
        // Whether an order is delivered depends on the last save, which is looked for in the data folder.
        DataFolder.Open(folder.FullName);
        // The account's time never runs back, so each test begins in the month after the last one.
        var last = CustomerDataController.ServerTime;
        AppState.Clock = clock = new Clock { Now = new DateTime(last.Year, last.Month, 1, 10, 0, 0, DateTimeKind.Utc).AddMonths(1) };
        UserManagerProfileData.Forget();
    }

    public void Dispose()
    {
        AppState.Clock = before;
        UserManagerProfileData.Forget();
        world.Dispose();
        folder.Delete(recursive: true);
    }

    [Fact]
    public void AnAgentIsPaidOnceForEachAuctionAndRivalsStayTheSame()
    {
        var player = world.Player(MarketWorld.Seller);
        int fee = player.CalculateAgentFee(),
            offers = 0;
        var auction = new LiveBidController(player);
        Assert.Equal(auction.InterestedClubs, new LiveBidController(player).InterestedClubs);
        auction.PayAgent(() => offers++);
        auction.PayAgent(() => offers++);
        Assert.Equal((2, 100 - fee), (offers, CustomerDataController.Credits));
        CustomerDataController.SetCreditAmount(0, "");
        new LiveBidController(player).PayAgent(() => Assert.Fail("Nobody has paid."));
    }

    [Fact]
    public void HelpIsFreeOnceADay()
    {
        int helped = 0;
        for (int press = 0; press < 2; press++)
            FreeHelp.Take(FreeHelp.Kind.Scout, () => helped++);
        Assert.True(FreeHelp.IsAvailable(FreeHelp.Kind.Facility));
        clock.Now = clock.Now.AddDays(1);
        FreeHelp.Take(FreeHelp.Kind.Scout, () => helped++);
        Assert.Equal(2, helped);
    }

    /// <summary>A career that was not saved after the free help may have it again.</summary>
    [Fact]
    public void HelpThatACareerHasForgottenComesBack()
    {
        FreeHelp.Take(FreeHelp.Kind.Facility, () => { });
        Assert.False(FreeHelp.IsAvailable(FreeHelp.Kind.Facility));
        CustomerDataController.CustomerDataHolder.Userdata.Orders.Add(
            new AccountOrder { SaveUid = Save.saveUID, Help = FreeHelp.Kind.Facility }
        );
        CustomerDataController.SettleOrders();
        Assert.True(FreeHelp.IsAvailable(FreeHelp.Kind.Facility));
    }

    /// <summary>The computer has stopped after saving the account, but before saving the career.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 25)]
    public void ACareerIsPaidBackOnlyWhatItHasNotReceived(bool isReceived, int back)
    {
        int before = CustomerDataController.Credits;
        var order = new AccountOrder
        {
            SaveUid = Save.saveUID,
            Id = "1",
            Credits = 25,
        };
        CustomerDataController.CustomerDataHolder.Userdata.Orders.Add(order);
        if (isReceived)
            Game.GetInstance().PaidOrders.Add(order.Id);
        CustomerDataController.SettleOrders();
        Assert.Equal(before + back, CustomerDataController.Credits);
    }

    /// <summary>An hour of play a day: three matches, the calendar, and the free pack.</summary>
    [Fact]
    public void WhoPlaysAnHourADayCanPayForSomethingEveryTwoOrThreeDays()
    {
        const int Days = 30,
            MatchesADay = 3,
            ExperienceOfAMatch = 20;
        int[] wishes =
        [
            TrainingManager.TrainingCreditStartCost,
            FacilitiesConfig.SCOUTING_CREDITS_AMOUNT,
            FacilitiesConfig.SCOUTING_PLAYER_CREDITS_AMOUNTS,
            FacilitiesConfig.YOUTH_SIGN_CREDITS_AMOUNT,
            PreSeason.PremiumTournamentCoinCost,
            .. CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Boosts.Values.Take(3).Select(pack => pack.Cost),
            .. CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Cash.Values.Take(3).Select(pack => pack.Cost),
        ];
        int paid = 0;
        for (int day = 0; day < Days; day++, clock.Now = clock.Now.AddDays(1))
        {
            CustomerDataController.RegisterDailyLoginDay(_ => { });
            foreach (string reward in CustomerDataController.CustomerDataHolder.Metadata.DailyLoginRewardsDict.Keys)
                CustomerDataController.ClaimDailyLoginRewards(int.Parse(reward), _ => { });
            CustomerDataController.OpenFreePack(_ => { });
            UserManagerProfileController.AddManagerXPAfterMatch(MatchesADay * ExperienceOfAMatch);
            UserManagerProfileController.ManagerLevelUp();
            int wish = wishes[paid % wishes.Length];
            if (CustomerDataController.HasEnoughCredits(wish))
                CustomerDataController.ConsumeItem(0, wish, "wish", () => paid++);
        }
        Assert.InRange(paid, Days / 3, Days / 2 + 3);
    }

    private sealed class Clock : TimeProvider
    {
        public DateTime Now { get; set; }

        public override DateTimeOffset GetUtcNow() => Now;
    }
}

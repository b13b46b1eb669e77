using Zor.Core;

namespace Zor.World.Tests;

/// <summary>The account pays, gives presents and remembers them, whatever happens to careers and files.</summary>
public sealed class AccountTests : IDisposable
{
    /// <summary>The account's time never runs back, so that each test needs a later one.</summary>
    private static int year = 2100;

    private readonly SettableClock clock = new(new DateTime(year++, 3, 30, 10, 0, 0, DateTimeKind.Utc));
    private readonly TimeProvider before = AppState.Clock;

    public AccountTests()
    {
        AppState.Clock = clock;
        UserManagerProfileData.Forget();
    }

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    public void Dispose()
    {
        AppState.Clock = before;
        UserManagerProfileData.Forget();
    }

    [Fact]
    public void DaysOfAMonthAddUpToRewardsThatAreGivenOnce()
    {
        var given = new List<DailyLoginRewardsContents?>();
        CustomerDataController.RegisterDailyLoginDay(_ => { });
        CustomerDataController.RegisterDailyLoginDay(_ => { });
        Assert.Single(User.RegisterdDailyLoginDates);
        Assert.False(CustomerDataController.IsDailyLoginDue);
        foreach (int day in new[] { 1, 1, 3 })
            CustomerDataController.ClaimDailyLoginRewards(day, given.Add);
        Assert.Equal([true, false, false], given.Select(reward => reward != null));
        Assert.Equal(100 + given[0]!.Credits, CustomerDataController.Credits);

        clock.Now = clock.Now.AddDays(2);
        Assert.Equal((true, 0), (CustomerDataController.IsDailyLoginDue, CustomerDataController.LoginDays));
        CustomerDataController.RegisterDailyLoginDay(_ => { });
        Assert.Equal((1, 0, true), (User.RegisterdDailyLoginDates.Count, User.ClaimedDailyLoginRewards.Count, User.DailyLoginReset));
    }

    /// <summary>On the last evening of March in the west, it is April in the east.</summary>
    [Fact]
    public void AMonthEndsWhereTheUserIsAndGivesNothingTwiceOnAJourney()
    {
        TimeZoneInfo west = Zone(-8),
            east = Zone(9);
        Assert.Equal((1, false), PlayIn(west, hours: 0, claim: 3));
        Assert.Equal((2, true), PlayIn(west, hours: 40, claim: 1));
        Assert.Equal((1, true), PlayIn(east, hours: 1, claim: 1));
        Assert.Equal((2, false), PlayIn(west, hours: 1, claim: 1));
        Assert.Equal((1, false), PlayIn(west, hours: 12, claim: 1));
        Assert.Equal((2, false), PlayIn(west, hours: 24, claim: 1));

        static TimeZoneInfo Zone(int hours) => TimeZoneInfo.CreateCustomTimeZone($"{hours}", TimeSpan.FromHours(hours), null, null);

        (int Days, bool IsGiven) PlayIn(TimeZoneInfo zone, int hours, int claim)
        {
            (clock.Zone, clock.Now) = (zone, clock.Now.AddHours(hours));
            bool isGiven = false;
            CustomerDataController.RegisterDailyLoginDay(_ => { });
            CustomerDataController.ClaimDailyLoginRewards(claim, reward => isGiven = reward != null);
            return (CustomerDataController.LoginDays, isGiven);
        }
    }

    [Fact]
    public void APackWaitsForHoursAndACodeIsGoodOnce()
    {
        var given = new List<DailyLoginRewardsContents?>();
        CustomerDataController.OpenFreePack(given.Add);
        CustomerDataController.OpenFreePack(given.Add);
        clock.Now = clock.Now.AddHours(4);
        CustomerDataController.OpenFreePack(given.Add);
        CustomerDataController.ConsumeNewUserReward(CustomerDataController.NewUserReward, given.Add);
        CustomerDataController.ConsumeNewUserReward(CustomerDataController.NewUserReward, given.Add);
        CustomerDataController.ConsumeNewUserReward("zor24_unknown", given.Add);
        Assert.Equal([true, false, true, true, false, false], given.Select(reward => reward != null));
        Assert.Equal(100 + given.Sum(reward => reward?.Credits ?? 0), CustomerDataController.Credits);
        Assert.Equal(5 + given.Sum(reward => reward?.Boosts ?? 0), CustomerDataController.Boosts);
    }

    /// <summary>Each pack, and how many credits the user has beyond its price.</summary>
    [Theory]
    [InlineData("zor24_boost_1", 0, true)]
    [InlineData("zor24_boost_1", -1, false)]
    [InlineData("zor24_boost_4", 50, true)]
    [InlineData("zor24_boost_9", 1000, false)]
    public void BoostsAreSoldToWhoCanPay(string product, int more, bool isSold)
    {
        int credits = User.Credits = (CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Find(product)?.Cost ?? 0) + more;
        bool? answer = null;
        CustomerDataController.BuyNonIapItem(product, isGranted => answer = isGranted);
        Assert.Equal((isSold, isSold ? more : credits), (answer, CustomerDataController.Credits));
        Assert.Equal(isSold, CustomerDataController.Boosts > 5);
    }

    private sealed class SettableClock(DateTime start) : TimeProvider
    {
        public DateTime Now { get; set; } = start;

        public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

        public override TimeZoneInfo LocalTimeZone => Zone;

        public override DateTimeOffset GetUtcNow() => Now;
    }
}

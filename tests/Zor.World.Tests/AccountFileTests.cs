namespace Zor.World.Tests;

/// <summary>Whatever is wrong with the account's file, the game starts, and credits earned from then on are kept.</summary>
[Collection(ProcessWide.Name)]
public sealed class AccountFileTests : IDisposable
{
    private const int Seeds = 60;

    private readonly string folder = Directory.CreateTempSubdirectory("zor24-account-").FullName;
    private readonly TimeProvider before = AppState.Clock;

    public AccountFileTests()
    {
        DataFolder.Open(folder);
        AppState.Clock = TimeProvider.System;
        _ = DamagedFiles.TakeNews().Count();
    }

    private static string Account => DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);

    public void Dispose()
    {
        AppState.Clock = before;
        UserManagerProfileData.Forget();
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[]")]
    [InlineData("""{"Credits":1,"Credits":2,"UserManagerProfile":{}}""")]
    [InlineData("""{"Credits":1e99,"UserManagerProfile":{}}""")]
    [InlineData("""{"Credits":"many","Boosts":1}""")]
    [InlineData("""{"UserManagerProfile":null}""")]
    [InlineData("""{"Orders":[null],"UserManagerProfile":{}}""")]
    [InlineData("""{"UserManagerProfile":{"ManagerName":"\ud83d"}}""")]
    [InlineData("""{"UserManagerProfile":{"CareerHistory":{"a":null}}}""")]
    public void NonsenseIsPutAsideAndSaid(string text)
    {
        File.WriteAllText(Account, text);
        BeginAndEarn();
        Assert.Equal(text, File.ReadAllText(Account + ".bad"));
    }

    [Fact]
    public void SoIsAFolder()
    {
        Directory.CreateDirectory(Path.Combine(Account, "inside"));
        Directory.CreateDirectory(Account + ".backup");
        BeginAndEarn();
        Assert.True(Directory.Exists(Path.Combine(Account + ".bad", "inside")));
    }

    [Fact]
    public void FiguresThatNobodyCanHaveCostNothing()
    {
        File.WriteAllText(
            Account,
            """{"Credits":2147483647,"Boosts":-5,"CashToAdd":9223372036854775807,"FreePackDate":9223372036854775807,"NextAvailableDailyLoginReward":4102444800000000,"FreeHelp":{"Scout":9223372036854775807},"RegisterdDailyLoginDates":[-9223372036854775808],"UserManagerProfile":{"ManagerXP":-1,"ManagerLevel":999999,"BaseManagerType":77}}"""
        );
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Empty(DamagedFiles.TakeNews());
        Assert.Equal((1_000_000_000, 0), (CustomerDataController.Credits, CustomerDataController.Boosts));
        Assert.True(CustomerDataController.IsDailyLoginDue && FreeHelp.IsAvailable(FreeHelp.Kind.Scout));
        CustomerDataController.OpenFreePack(Assert.NotNull);
        CustomerDataController.RegisterDailyLoginDay(_ => { });
        Assert.False(CustomerDataController.IsDailyLoginDue);
    }

    /// <summary>At home the day that he left would last for hours yet.</summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void WhoeverHasFlownEastGetsTheRewardsOfTheDayThatHasBegunThere(int daysSince, bool isDue)
    {
        var account = new UserDataContainer
        {
            RegisterdDailyLoginDates = [CustomerDataController.Today.AddDays(-daysSince).ToTimestamp()],
            NextAvailableDailyLoginReward = CustomerDataController.ServerTime.AddHours(9).ToTimestamp(),
        };
        AccountFile.Write(Account, account);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(isDue, CustomerDataController.IsDailyLoginDue);
    }

    /// <summary>Changes random bytes, as a bad disk would; each seed changes others.</summary>
    [Fact]
    public void AnyBytesLeaveAnAccountThatCanEarn()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        CustomerDataController.CustomerDataHolder.Userdata.Orders.Add(new AccountOrder { Credits = 5 });
        UserManagerProfileData.SaveUserManagerProfile();
        byte[] sound = File.ReadAllBytes(Account);
        for (int seed = 1; seed <= Seeds; seed++)
        {
            var chance = new RNG(seed);
            byte[] bytes = [.. sound];
            for (int changes = 1 + seed % 9; changes > 0; changes--)
                bytes[chance.GetRand(bytes.Length)] = (byte)chance.GetRand(256);
            foreach (string file in Directory.GetFiles(folder))
                File.Delete(file);
            File.WriteAllBytes(Account, seed % 7 == 0 ? bytes[..chance.GetRand(bytes.Length)] : bytes);
            Earn();
        }
    }

    private static void BeginAndEarn()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Contains(
            DamagedFiles.TakeNews(),
            news => news.Contains(UserManagerProfileData.SaveFileUserProfile + ".bad", StringComparison.Ordinal)
        );
        Earn();
    }

    private static void Earn()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        CustomerDataController.SetCreditAmount(777, "");
        UserManagerProfileData.SaveUserManagerProfile();
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(777, CustomerDataController.Credits);
    }
}

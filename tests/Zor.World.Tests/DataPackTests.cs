namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class DataPackTests : IDisposable
{
    private readonly SmallWorld world = new();
    private readonly Game game = WorldLoader.Load();
    private readonly DataPackController controller = DataPackController.GetInstance();

    public void Dispose()
    {
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    [Fact]
    public async Task AChosenPackRenamesTheWorldAndIsRemembered()
    {
        var pack = PutPack(
            "Old Names",
            """{"clubdata":[{"id":"219","name":"Old Town","shortname":"Old","imageurl":"https://p.test/a/b.png"}],"LeagueData":[{"ID":7,"Name":"Old League"}]}"""
        );
        await controller.ChangeNamePack(pack.Id, pack.Name, pack.Url);
        Assert.Equal(
            ("Old Town", "https://p.test/a/b.png", "Old League"),
            (game.g_ClubData[11].Name, game.g_ClubData[11].LogoFilename, game.g_LeagueData[7].Name)
        );

        // As after a restart, which always begins with the game's own names.
        WorldLoader.Load();
        Assert.False(controller.IsCorrectDataPackLoaded());
        await controller.ReloadNamePack();
        Assert.Equal("Old Town", Game.GetInstance().g_ClubData[11].Name);
        Assert.Equal("Old Names", controller.GetSelectedDataPackName());
    }

    [Theory]
    [InlineData("""{"PlayerData":[{"ID":501,"Forename":"New"}],"ClubData":[{"ID":40000,"Name":"New"}]}""")]
    [InlineData("""{"PlayerData":[{"ID":501,"Forename":"New"}],"LeagueData":[{"ID":"seven"}]}""")]
    [InlineData("""{"PlayerData":[{"ID":501,"Forename":"New"}],"ClubData":[{"ID":219,"Na""")]
    public async Task APackThatCannotBeReadToItsEndChangesNothing(string json)
    {
        int loaded = controller.LoadedDataPackId;
        var pack = PutPack("Broken", json);
        await controller.ChangeNamePack(pack.Id, pack.Name, pack.Url);
        Assert.Equal("Player", game.g_PlayerData[1].Forename);
        Assert.Equal(loaded, controller.LoadedDataPackId);
    }

    [Fact]
    public async Task ABadPictureCostsOnlyThatPicture()
    {
        var pack = PutPack(
            "Pictures",
            """{"PlayerData":[{"ID":501,"Forename":"Ann","ImageURL":"/x.png"},{"ID":502,"Forename":"Bob","ImageURL":"https://p.test/b.png"}]}"""
        );
        await controller.ChangeNamePack(pack.Id, pack.Name, pack.Url);
        Assert.Equal(("Ann", ""), (game.g_PlayerData[1].Forename, game.g_PlayerData[1].PhotoFileName));
        Assert.Equal(("Bob", "https://p.test/b.png"), (game.g_PlayerData[2].Forename, game.g_PlayerData[2].PhotoFileName));
    }

    [Theory]
    [InlineData("http://packs.test/1.json")]
    [InlineData("file:///etc/passwd")]
    [InlineData("pack:../settings.json")]
    [InlineData("")]
    public async Task OnlySafeAddressesAreAsked(string address)
    {
        using var downloader = new DataPackDownloader();
        Assert.NotNull(await downloader.DownloadAndLoadDataPack(1234, address));
    }

    [Fact]
    public void ADamagedProfileIsPutAside()
    {
        string path = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.True(UserManagerProfileData.NeedNewProfile);
        UserManagerProfileData.UserManagerProfile.ManagerName = "Kim";
        UserManagerProfileData.SaveUserManagerProfile();
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(("Kim", false), (UserManagerProfileData.UserManagerProfile.ManagerName, UserManagerProfileData.NeedNewProfile));

        File.WriteAllText(path, "{\"ManagerName\":\"Ki");
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(("", true), (UserManagerProfileData.UserManagerProfile.ManagerName, UserManagerProfileData.NeedNewProfile));
        Assert.Equal("{\"ManagerName\":\"Ki", File.ReadAllText(path + ".bad"));
        Assert.False(File.Exists(path));
    }

    [Theory]
    [InlineData("{\"Credits\":140,\"Boo")]
    [InlineData("{\"name\":\"of another program\"}")]
    public void ADamagedAccountComesBackFromItsBackup(string damaged)
    {
        UserManagerProfileData.LoadUserManagerProfile();
        foreach (int credits in new[] { 130, 140 })
        {
            CustomerDataController.CustomerDataHolder.Userdata.Credits = credits;
            UserManagerProfileData.SaveUserManagerProfile();
        }
        File.WriteAllText(DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile), damaged);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal((130, false), (CustomerDataController.Credits, UserManagerProfileData.NeedNewProfile));
    }

    private static DataPackEntry PutPack(string name, string json)
    {
        Directory.CreateDirectory(LocalDataPacks.Folder);
        File.WriteAllText(Path.Combine(LocalDataPacks.Folder, name + ".json"), json);
        return Assert.Single(DataPackController.GetInstance().GetNamePackList());
    }
}

using ME;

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
    public void AChosenPackRenamesTheWorldAndIsRemembered()
    {
        File.WriteAllBytes(
            Path.Combine(Directory.CreateDirectory(Path.Combine(DataPackFolder.Folder, "Old Names", "badges")).FullName, "a.png"),
            Png
        );
        var pack = PutPack(
            "Old Names/pack",
            """{"clubdata":[{"id":"219","name":"Old Town","shortname":"Old","imageurl":"a.png","HomeColour1":"ff8800","HomeStyle":"hoops"}],"LeagueData":[{"ID":7,"Name":"Old League"}]}"""
        );
        Assert.Equal(("Old Names", null), (pack.Name, pack.Fault));
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        var club = game.g_ClubData[11];
        Assert.Equal(("Old Town", "FF8800", ClubKitStyle.Hoops), (club.Name, club.HomeColour1, Club.GetKitStyle(club.KitID)));
        Assert.Equal(Png, File.ReadAllBytes(DataPackFolder.PictureOf(club.LogoFilename)!));
        Assert.Equal("Old League", game.g_LeagueData[7].Name);

        // After a restart the game begins with its own names.
        WorldLoader.Load();
        Assert.False(controller.IsCorrectDataPackLoaded());
        Assert.Null(controller.ReloadNamePack());
        Assert.Equal("Old Town", Game.GetInstance().g_ClubData[11].Name);
        Assert.Equal("Old Names", controller.GetSelectedDataPackName());

        // Names that only the first pack had must not stay when another one is chosen.
        Assert.Null(controller.ChangeNamePack(DataPackConstants.DefaultPackID, ""));
        Assert.NotEqual("Old League", Game.GetInstance().g_LeagueData[7].Name);
    }

    [Theory]
    [InlineData("""{"ClubData":[{"ID":219,"Name":"New"},{"ID":40000,"Name":"New"}]}""", "ClubData, row 2 (ID 40000), ID")]
    [InlineData("""{"ClubData":[{"ID":219,"Name":"Will\u202E"}]}""", "ClubData, row 1 (ID 219), Name")]
    [InlineData("""{"LeagueData":[{"ID":"seven"}]}""", "LeagueData, row 1 (ID seven), ID")]
    [InlineData("""{"ClubData":[{"ID":219,"Name":7}]}""", "ClubData, row 1 (ID 219), Name")]
    [InlineData("""{"ClubData":[{"ID":219,"HomeColour1":"red"}]}""", "ClubData, row 1 (ID 219), HomeColour1")]
    [InlineData("""{"KitData":[{"ClubID":219,"ShortsPrimary":"blue"}]}""", "KitData, row 1 (ID 219), ShortsPrimary")]
    [InlineData("""{"KitData":[{"ClubID":219,"IsKeeper":"yes"}]}""", "KitData, row 1 (ID 219), IsKeeper")]
    [InlineData("""{"KitData":[{"ClubID":219,"ShirtNameWidth":9}]}""", "KitData, row 1 (ID 219), ShirtNameWidth")]
    [InlineData("""{"KitData":[{"ClubID":219,"Font":"Comic"}]}""", "KitData, row 1 (ID 219), Font")]
    [InlineData("""{"ClubData":{"ID":219}}""", "Broken.json, ClubData: ")]
    [InlineData("""{"ClubData":[{"ID":219},7]}""", "Broken.json, ClubData, row 2: ")]
    [InlineData("""{"ClubData":[{"ID":219,"Name":"\ud800"}]}""", "ClubData, row 1 (ID 219), Name")]
    [InlineData("""{"ClubData":[{"ID":219,"ImageURL":"a\u0000.png"}]}""", "ClubData, row 1 (ID 219), ImageURL")]
    [InlineData("""{"ClubData":[{"ID":219,"Na""", "line 1")]
    [InlineData("""{"PlayerData":[{"ID":502,"ImageURL":"../good.png"}]}""", "PlayerData, row 1 (ID 502), ImageURL")]
    [InlineData("""{"PlayerData":[{"ID":502,"ImageURL":"/etc/passwd"}]}""", "PlayerData, row 1 (ID 502), ImageURL")]
    [InlineData("""{"PlayerData":[{"ID":502,"ImageURL":"http://p.test/b.png"}]}""", "PlayerData, row 1 (ID 502), ImageURL")]
    [InlineData("""{"PlayerData":[{"ID":502,"ImageURL":"missing.png"}]}""", "PlayerData, row 1 (ID 502), ImageURL")]
    [InlineData("""{"PlayerData":[{"ID":502,"ImageURL":"Broken.json"}]}""", "PlayerData, row 1 (ID 502), ImageURL")]
    public void ABadPackNamesItsFaultAndChangesNothing(string json, string fault)
    {
        File.WriteAllBytes(Path.Combine(DataPackFolder.Folder, "..", "good.png"), Png);
        string before = game.g_PlayerData[1].Forename;
        int loaded = controller.LoadedDataPackId;
        var pack = PutPack("Broken", json);
        Assert.Contains(fault, pack.Fault, StringComparison.Ordinal);
        Assert.Equal(pack.Fault, controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal((before, loaded), (game.g_PlayerData[1].Forename, controller.LoadedDataPackId));
    }

    [Fact]
    public void APackDressesAClubDownToTheSocksAndItsGoalkeeper()
    {
        var pack = PutPack(
            "Kits",
            """
            {"ClubData":[{"ID":219,"Name":"Old Town","HomeColour1":"FF8800","HomeColour2":"101010"}],
             "KitData":[{"ClubID":219,"ShortsPrimary":"00AA00","ShirtNumberPrimary":"0000FF","ShirtNumberSecondary":"FFFFFF"},
                        {"ClubID":219,"IsKeeper":true,"ShirtPrimary":"FF9000"},
                        {"ClubID":219,"IsKeeper":true,"IsHome":false,"ShirtPrimary":"8000FF","SocksPrimary":"222222"},
                        {"ClubID":219,"IsHome":false,"ShirtPrimary":"","ShortsPrimary":""}]}
            """
        );
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        var kits = Kits(international: false);
        Assert.Equal(("FF8800", "00AA00", "FF8800"), Worn(kits, PitchPlayerType.HOME_PLAYER));
        var number = kits.GetKit(PitchPlayerType.HOME_PLAYER)!.numberTextData;
        Assert.Equal(("0000FF", true), (FixtureKitHelper.ColorToHex(number.primary), number.useOutline));
        // His first shirt looks too much like that of his own team.
        Assert.Equal(("8000FF", "8000FF", "222222"), Worn(kits, PitchPlayerType.HOME_GOALKEEPER));
        // An empty row counts as none, and a country must not get the kit of the club with the same number.
        Assert.Null(LicencedKitData.GetLicencedKitForClub(11, KitType.AWAY));
        Assert.Null(Kits(international: true).GetKit(PitchPlayerType.HOME_PLAYER));

        Assert.Null(controller.ChangeNamePack(DataPackConstants.DefaultPackID, ""));
        Assert.Null(LicencedKitData.GetLicencedKitForClub(11, KitType.HOME));

        static FixtureKitHelper Kits(bool international) =>
            new(
                new SeFixtureInfoData
                {
                    isInternationalMode = international,
                    home = new SeFixtureInfoTeamData { clubDataID = 11, colour = "FFFFFF" },
                    away = new SeFixtureInfoTeamData { colour = "1D4FD8", colourAway = "F2F2F2" },
                }
            );

        static (string, string, string) Worn(FixtureKitHelper kits, PitchPlayerType type)
        {
            string[] worn = Array.ConvertAll(kits.GetColourUsingPlayerType(type), FixtureKitHelper.ColorToHex);
            return (worn[FixtureKitHelper.PRIMARY], worn[FixtureKitHelper.SHORTS], worn[FixtureKitHelper.SOCKS]);
        }
    }

    /// <summary>A pack says itself how a name is written.</summary>
    [Fact]
    public void OnlyTheDutchWriteVanSmallAfterAForename()
    {
        var (dutch, french) = (game.g_PlayerData[1], game.g_PlayerData[2]);
        (dutch.Forename, dutch.Surname, dutch.CountryDataID) = ("Daan", "Van den Berg", Association.NetherlandsID);
        (french.Forename, french.Surname, french.CountryDataID) = ("Luc", "Van Damme", Association.FranceID);
        DutchSurnames.Write(game);
        Assert.Equal(("Daan van den Berg", "D. van den Berg", "Van den Berg"), (dutch.Name, dutch.ShortName, dutch.Surname));
        Assert.Equal("Luc Van Damme", french.Name);

        var pack = PutPack("Own Way", $$"""{"PlayerData":[{"ID":{{dutch.PlayerDataID}},"Forename":"Daan","Surname":"Van Es"}]}""");
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal("Daan Van Es", dutch.Name);
    }

    [Fact]
    public void ARecordWithoutANameKeepsTheOneItHas()
    {
        var (club, player, league) = (game.g_ClubData[11], game.g_PlayerData[1], game.g_LeagueData[7]);
        var names = (club.Name, club.ShortName, player.Forename, player.Surname, league.Name);
        var pack = PutPack(
            "Faces",
            $$"""
            {"ClubData":[{"ID":219,"ImageURL":"https://p.test/a.png"}],"LeagueData":[{"ID":7,"Name":"","Nmae":"Old League"}],
             "PlayerData":[{"ID":{{player.PlayerDataID}},"ImageURL":"https://p.test/b.png"}],"Clubs":[]}
            """
        );
        Assert.Equal(["Nmae", "Clubs"], pack.Unread);
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal(names, (club.Name, club.ShortName, player.Forename, player.Surname, league.Name));
        Assert.Equal("https://p.test/b.png", player.PhotoFileName);

        File.Delete(DataPackFolder.PathOf(pack.Id)!);
        pack = PutPack("Brazil", $$"""{"PlayerData":[{"ID":{{player.PlayerDataID}},"Surname":"Zito"}]}""");
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal(("", "Zito"), (player.Forename, player.Surname));
    }

    [Theory]
    [InlineData("""{"CupData":[{"ID":1,"Name":"Globe Shield"}],"InternationalCupData":[{"ID":1,"Name":"World Nations Trophy"}]}""")]
    [InlineData("""{"InternationalCupData":[{"ID":1,"Name":"Globe Shield"}]}""")]
    public void ATournamentOfNationsGetsItsNameFromEitherTable(string json)
    {
        var pack = PutPack("Nations", json);
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        var tournament = game.g_competitions[(int)CompetitionID.FifaWorldCup];
        Assert.Equal(("Globe Shield", "Globe Shield"), (tournament.Name, tournament.PackName));
    }

    [Fact]
    public void ANationalTeamIsCalledAsThePackSaysAndElseLikeItsCountry()
    {
        var (id, team) = game.g_InternationalTeam.First();
        Assert.Equal(CountryData.GetName(id), team.Name);
        var pack = PutPack("Nations", $$"""{"InternationalData":[{"ID":"{{team.Code}}","ShortName":"Moorland"}]}""");
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal("Moorland", InternationalTeam.GetName(id));
    }

    [Theory]
    [InlineData("badges\\\\Red.png")]
    [InlineData("Badges/red.PNG")]
    [InlineData("red.png")]
    public void PicturesAreFoundAsOtherSystemsWriteThem(string name)
    {
        string folder = Directory.CreateDirectory(Path.Combine(DataPackFolder.Folder, "Windows", DataPackWriter.Badges)).FullName;
        File.WriteAllBytes(Path.Combine(folder, "Red.png"), Png);
        var pack = PutPack("Windows/pack", $$"""{"ClubData":[{"ID":219,"ImageURL":"{{name}}"}]}""");
        Assert.Null(pack.Fault);
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal(Png, File.ReadAllBytes(DataPackFolder.PictureOf(game.g_ClubData[11].LogoFilename)!));
        File.WriteAllBytes(Path.Combine(folder, "Red.png"), Png[..^9]);
        File.SetLastWriteTimeUtc(DataPackFolder.PathOf(pack.Id)!, DateTime.UnixEpoch);
        Assert.Contains(Translation.GetText("pack-fault-cut"), Assert.Single(controller.GetNamePackList()).Fault, StringComparison.Ordinal);
    }

    [Fact]
    public void APictureMayComeLaterThanItsName()
    {
        Assert.NotNull(PutPack("Late/pack", """{"ClubData":[{"ID":219,"ImageURL":"a.png"}]}""").Fault);
        File.WriteAllBytes(
            Path.Combine(Directory.CreateDirectory(Path.Combine(DataPackFolder.Folder, "Late", DataPackWriter.Badges)).FullName, "a.png"),
            Png
        );
        Assert.Null(Assert.Single(controller.GetNamePackList()).Fault);
    }

    [Fact]
    public void AWrittenPackCanBeUsedAtOnce()
    {
        string clubName = game.g_ClubData[11].Name;
        string file = DataPackWriter.Write("My own world");
        var pack = Assert.Single(controller.GetNamePackList());
        Assert.Equal((null, "My own world"), (pack.Fault, pack.Name));
        File.WriteAllText(file, File.ReadAllText(file).Replace($"\"{clubName}\"", "\"Mine\"", StringComparison.Ordinal));
        WorldLoader.Load();
        Assert.Null(controller.ChangeNamePack(pack.Id, pack.Name));
        Assert.Equal("Mine", Game.GetInstance().g_ClubData[11].Name);
        Assert.Empty(Game.GetInstance().g_LicencedKits);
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
        string path = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
        File.WriteAllText(path, damaged);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal((130, false), (CustomerDataController.Credits, UserManagerProfileData.NeedNewProfile));
        Assert.Contains(
            UserManagerProfileData.SaveFileUserProfile + ".bad",
            string.Concat(DamagedFiles.TakeNews()),
            StringComparison.Ordinal
        );

        // Without a backup the user starts again, and the unreadable file is kept in case somebody can repair it.
        File.WriteAllText(path + ".backup", damaged);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.True(UserManagerProfileData.NeedNewProfile);
        Assert.Equal(damaged, File.ReadAllText(path + ".backup.bad"));
    }

    private static DataPackEntry PutPack(string name, string json)
    {
        string file = Path.Combine(DataPackFolder.Folder, name + ".json");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, json);
        return Assert.Single(DataPackController.GetInstance().GetNamePackList());
    }

    /// <summary>A picture of one white pixel.</summary>
    internal static byte[] Png { get; } =
        Convert.FromBase64String("iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGP4DwABAQEAsTj2FAAAAABJRU5ErkJggg==");
}

using System.Net;
using Avalonia.Headless.XUnit;
using SkiaSharp;

namespace Zor.Desktop.Tests;

/// <summary>A club whose data pack names an address for its badge.</summary>
public sealed class PictureLoadingTests : IDisposable
{
    private const short Club = 5;

    private readonly string folder = Directory.CreateTempSubdirectory("zor24-pictures-").FullName;
    private readonly List<string> warnings = [];
    private readonly Server server = new();

    public PictureLoadingTests()
    {
        Logs.Written += Hear;
        Game.instance = new Game();
        Game.instance.g_ClubData[Club] = new Club
        {
            ID = Club,
            ClubDataID = 205,
            Name = "Elland Vale",
            HomeColour1 = "1D4FD8",
            HomeColour2 = "FFFFFF",
        };
        DataPackController.GetInstance().LoadedDataPackId = 7;
    }

    private string Copy => Path.Combine(folder, "Images", "7", "Clubs", "205.png");

    public void Dispose()
    {
        Logs.Written -= Hear;
        Game.instance = null;
        Settings.DeleteKey("IMAGES");
        Directory.Delete(folder, recursive: true);
    }

    [AvaloniaFact]
    public async Task APictureComesFromItsServerOnceAndThenFromThisComputer()
    {
        server.Answer = Png(64, 64);
        Assert.Equal(Copy, (await Load("https://pictures.test/clubs/x.png"))?.Path);
        Assert.Equal(server.Answer, File.ReadAllBytes(Copy));
        Assert.NotNull(await Load("https://pictures.test/clubs/x.png"));
        Assert.Equal(1, server.Requests);
    }

    [AvaloniaFact]
    public async Task ADamagedCopyIsFetchedAgain()
    {
        server.Answer = Png(64, 64);
        var photo = await Load("https://pictures.test/clubs/x.png");
        File.WriteAllText(Copy, "no picture");
        Assert.Null(photo!.Read());
        using var pixels = (await Load("https://pictures.test/clubs/x.png"))!.Read();
        Assert.Equal(64, pixels!.Width);
    }

    [AvaloniaFact]
    public async Task ABusyServerIsAskedAgain()
    {
        server.Answer = Png(64, 64);
        server.Refusals = 1;
        Assert.NotNull(await Load("https://pictures.test/clubs/x.png"));
        Assert.Equal(2, server.Requests);
    }

    [AvaloniaFact]
    public void APhotoOfAPhoneStandsUpright()
    {
        using var lying = new SKBitmap(40, 20);
        lying.Erase(SKColors.Blue);
        for (int y = 0; y < lying.Height; y++)
        for (int x = 0; x < 8; x++)
            lying.SetPixel(x, y, SKColors.Red);
        byte[] photo = lying.Encode(SKEncodedImageFormat.Jpeg, 100).ToArray(),
            turned =

            [
                .. new byte[] { 0xFF, 0xE1, 0, 34 },
                .. "Exif\0\0II*\0"u8,
                .. new byte[] { 8, 0, 0, 0, 1, 0, 0x12, 1, 3, 0, 1, 0, 0, 0, 6, 0, 0, 0, 0, 0, 0, 0 },
            ];
        using var upright = PictureFile.Decode([.. photo[..2], .. turned, .. photo[2..]], "photo")!;
        Assert.Equal((20, 40), (upright.Width, upright.Height));
        Assert.True(upright.GetPixel(10, 2).Red > 200 && upright.GetPixel(10, 30).Blue > 200);
    }

    [AvaloniaFact]
    public async Task AServerIsAskedForAFewPicturesAtATime()
    {
        var remote = new RemoteTexture(server);
        await Task.WhenAll(Enumerable.Range(0, 100).Select(i => remote.GetRemoteTexture($"https://pictures.test/{i}.png")));
        Assert.InRange(server.Most, 2, 10);
    }

    [AvaloniaFact]
    public async Task ManagersAndCountriesHaveTheirPicturesFromServersToo()
    {
        const string address = "https://pictures.test/people/x.png";
        const int id = 3;
        Game.instance!.g_ManagerController.g_ManagerData[id] = new ManagerData { Id = id, ManagerDataID = 303 };
        Game.instance.g_ManagerController.g_ManagerData[id].LoadNamePack("Kim", "Vale", address);
        Game.instance.g_InternationalTeam[id] = new InternationalTeam { AssociationID = id };
        Game.instance.g_InternationalTeam[id].LoadNamePack("Valonia", address);
        server.Answer = Png(64, 64);
        foreach (var (type, copy) in new[] { (ImageType.Manager, "Managers/303.png"), (ImageType.International, "Nations/3.png") })
        {
            var controller = New();
            Assert.True(controller.Photo(type, id)?.IsWaiting);
            await controller.Fetching;
            Assert.Equal(Path.Combine(folder, "Images", "7", copy), controller.Photo(type, id)?.Path);
        }
    }

    [AvaloniaTheory]
    [InlineData("http://pictures.test/clubs/x.png", 0, "only https")]
    [InlineData("https://pictures.test/clubs/damaged.png", 40, "no PNG")]
    [InlineData("https://pictures.test/clubs/half.png", -1, "damaged")]
    [InlineData("https://pictures.test/clubs/huge.png", 50_000_000, "could not be fetched")]
    public async Task WhateverIsWrongTheDrawnBadgeStaysAndNothingIsWritten(string address, int size, string reason)
    {
        server.Answer = size >= 0 ? new byte[size] : Png(300, 300)[..400];
        Assert.Null(await Load(address));
        Assert.Contains(reason, Assert.Single(warnings));
        Assert.Empty(Directory.EnumerateFileSystemEntries(folder));
    }

    [AvaloniaTheory]
    [InlineData("../../settings")]
    [InlineData("..")]
    [InlineData("C:\\secret")]
    public void ABadgeOfASaveMustBeAPlainFileName(string name)
    {
        Assert.Null(New().LoadCreateClubBadge(name));
        Assert.Contains("no plain file name", Assert.Single(warnings));
    }

    [AvaloniaFact]
    public async Task WithPicturesOffNoServerIsAskedAndWhatCameBeforeIsNotShown()
    {
        server.Answer = Png(64, 64);
        Assert.NotNull(await Load("https://pictures.test/clubs/x.png"));
        Settings.SetInt("IMAGES", 1);
        Assert.Null(await Load("https://pictures.test/clubs/x.png"));
        Assert.Null(await Load("https://pictures.test/clubs/y.png"));
        Assert.Equal(1, server.Requests);
    }

    /// <summary>The top league of England has a logo that no server may replace.</summary>
    [AvaloniaTheory]
    [InlineData("pack:mine/logo.png", "pack:mine/logo.png")]
    [InlineData("https://pictures.test/leagues/28.png", "")]
    public void EveryLeagueCanShowALogoFromTheUsersFolder(string logo, string shown)
    {
        const int TopLeague = 28;
        DataFolder.Open(folder);
        Game.instance!.g_LeagueData[TopLeague] = new LeagueData { PhotoFilename = logo };
        Assert.Equal(shown, ImageController.GetFilenameByType(TopLeague, ImageType.League));
    }

    private async Task<PhotoRecipe?> Load(string address)
    {
        Game.instance!.g_ClubData[Club].LogoFilename = address;
        var controller = New();
        controller.Photo(ImageType.Club, Club);
        await controller.Fetching;
        return controller.Photo(ImageType.Club, Club);
    }

    private ImageController New() => new(folder, new RemoteTexture(server));

    private static byte[] Png(int width, int height)
    {
        using var picture = new SKBitmap(width, height);
        picture.Erase(SKColors.Red);
        return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    private void Hear(LogType type, string text, string stack)
    {
        if (type == LogType.Warning)
            warnings.Add(text);
    }

    private sealed class Server : HttpMessageHandler
    {
        private int underWay;

        public byte[] Answer { get; set; } = [];

        public int Requests { get; private set; }

        /// <summary>How many requests the server refuses because it is busy.</summary>
        public int Refusals { get; set; }

        /// <summary>The most requests that were under way at once.</summary>
        public int Most { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Requests++;
            Most = Math.Max(Most, Interlocked.Increment(ref underWay));
            await Task.Delay(1, cancellationToken);
            Interlocked.Decrement(ref underWay);
            if (Refusals-- > 0)
                return new HttpResponseMessage(HttpStatusCode.ServiceUnavailable);
            return new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(Answer) };
        }
    }
}

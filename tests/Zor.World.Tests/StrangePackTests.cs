using System.Net;
using System.Text;

namespace Zor.World.Tests;

/// <summary>Data packs and servers of strangers: whatever they send, the result is a pack or an error message.</summary>
[Collection(ProcessWide.Name)]
public sealed class StrangePackTests : IDisposable
{
    private const string Names =
        """{"PlayerData":[{"ID":502,"Forename":"Ann","Surname":"Bell","ImageURL":"faces/a.png"}],"ClubData":[{"ID":219,"Name":"Old Town","ShortName":"Old","ImageURL":"https://p.test/b/a.png","HomeColour1":"ff8800","HomeStyle":"hoops"}],"KitData":[{"ClubID":219,"IsHome":true,"ShirtPrimary":"ffffff","ShirtNameWidth":1.5}],"CupData":[{"ID":30,"Name":"Grand Cup"}],"InternationalData":[{"ID":"ENG","ShortName":"England"}]}""";

    private readonly SmallWorld world = new();
    private readonly string strangers = Directory.CreateTempSubdirectory("zor24-strangers-").FullName;

    public void Dispose()
    {
        UserManagerProfileData.Forget();
        world.Dispose();
        Directory.Delete(strangers, recursive: true);
    }

    [Fact]
    public void AnyBytesEndInAPackOrInOneSentence()
    {
        WorldLoader.Load();
        var controller = DataPackController.GetInstance();
        string file = Path.Combine(Directory.CreateDirectory(Path.Combine(DataPackFolder.Folder, "Odd")).FullName, DataPackFolder.PackFile);
        Write(Path.Combine(DataPackFolder.Folder, "Odd", "faces", "a.png"), DataPackTests.Png);
        byte[][] bits =
        [
            .. new[]
            {
                "\\ud800",
                "\\u0000",
                "\0",
                "{",
                "}",
                "[",
                "]",
                "\"",
                ":",
                ",",
                "null",
                "-1",
                "1e999",
                "99999999999999999999",
                "..",
                "/dev/zero",
                "true",
            }.Select(Encoding.UTF8.GetBytes),
            [0xE9],
            [0xED, 0xA0, 0x80],
            [0xFF, 0xFE],
        ];
        var random = new Random(24);
        int good = 0;
        string vague = Translation.GetText("pack-fault-unreadable");
        for (int i = 0; i < 1500; i++)
        {
            var bytes = Encoding.UTF8.GetBytes(Names).ToList();
            for (int change = random.Next(3); change >= 0; change--)
            {
                int at = random.Next(bytes.Count);
                if (random.Next(2) == 0)
                    bytes.RemoveRange(at, Math.Min(random.Next(1 + random.Next(40)), bytes.Count - at));
                bytes.InsertRange(at, random.Next(3) == 0 ? [(byte)random.Next(256)] : bits[random.Next(bits.Length)]);
            }
            File.WriteAllBytes(file, [.. bytes]);
            string? fault = controller.ChangeNamePack(DataPackFolder.IdOf(file), "Odd");
            Assert.True(
                fault == null
                    || fault.StartsWith("pack.json", StringComparison.Ordinal) && !fault.Contains("###") && !fault.Contains(vague),
                $"{fault} for {Encoding.UTF8.GetString([.. bytes])}"
            );
            good += fault == null ? 1 : 0;
        }
        Assert.InRange(good, 50, 1450);
    }

    [Fact]
    public void PacksAreNamedAfterTheirFolderAndReplacedOnlyOnRequest()
    {
        string anna = Write("anna/pack.json", Pack("Anna")),
            bert = Write("bert/pack.json", """{"ClubData":[{"ID":219,"Name":"Bert","ImageURL":"b.png"}]}""");
        Write("bert/badges/b.png", DataPackTests.Png);
        Write("bert/private.json", "{}"u8.ToArray());
        Assert.Equal(default, DataPackFolder.Add(anna));
        Assert.Equal(default, DataPackFolder.Add(bert));
        Assert.Equal(["anna", "bert"], DataPackFolder.List().Select(pack => pack.Name));
        Assert.All(DataPackFolder.List(), pack => Assert.Null(pack.Fault));
        Assert.Equal(["badges", "pack.json"], Entries("bert"));

        Write("anna/pack.json", Pack("Other"));
        int id = DataPackFolder.List("anna")[0].Id;
        Assert.Equal((null, "anna"), DataPackFolder.Add(anna));
        Assert.Contains("Anna", File.ReadAllText(DataPackFolder.PathOf(id)!), StringComparison.Ordinal);
        // The same pack, this time added by its folder.
        Assert.Equal(default, DataPackFolder.Add(Path.GetDirectoryName(anna)!, replaces: true));
        Assert.Contains("Other", File.ReadAllText(DataPackFolder.PathOf(id)!), StringComparison.Ordinal);
        Assert.Equal(["anna", "bert"], Entries(""));
        // Adding a pack that is already in the folder changes nothing.
        Assert.Equal(default, DataPackFolder.Add(DataPackFolder.PathOf(id)!));
    }

    [Theory]
    [InlineData("...json")]
    [InlineData("..json")]
    [InlineData(".coming.json")]
    [InlineData("CON.json")]
    [InlineData("\u202Enosj.json")]
    public void APackThatCannotBeCalledSoIsRefusedAndLeavesNothing(string name)
    {
        Assert.Contains(
            Translation.GetText("pack-fault-name"),
            DataPackFolder.Add(Write(name, Pack("Odd"))).Fault,
            StringComparison.Ordinal
        );
        Assert.False(Directory.Exists(DataPackFolder.Folder));
    }

    [Fact]
    public void AFileAndAFolderOfOneNameAreTwoPacks()
    {
        string file = Write(Path.Combine(DataPackFolder.Folder, "Same.json"), Pack("File")),
            folder = Write(Path.Combine(DataPackFolder.Folder, "Same", "pack.json"), Pack("Folder"));
        int fileId = DataPackFolder.IdOf(file),
            folderId = DataPackFolder.IdOf(folder);
        Assert.Equal((file, folder), (DataPackFolder.PathOf(fileId), DataPackFolder.PathOf(folderId)));
        // Older careers know a pack in a folder by the id that its single file would have.
        File.Delete(file);
        Assert.Equal(folder, DataPackFolder.PathOf(fileId));
    }

    [Fact]
    public void APackThatWasBeingReplacedWhenTheGameEndedIsThereAgain()
    {
        Write(Path.Combine(DataPackFolder.Folder, ".going", "Mine", "pack.json"), Pack("Mine"));
        Write(Path.Combine(DataPackFolder.Folder, ".coming", "Mine", "pack.json"), Pack("Half"));
        var pack = Assert.Single(DataPackFolder.List());
        Assert.Contains("Mine", File.ReadAllText(DataPackFolder.PathOf(pack.Id)!), StringComparison.Ordinal);
        Assert.Equal(["Mine"], Entries(""));
    }

    [Fact]
    public void LinksAndWhatNeverEndsAreNotFollowed()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Only an administrator makes links there.");
        string pack = Write("links/pack.json", Pack("Links"));
        foreach (string loop in new[] { "a", "b" })
            File.CreateSymbolicLink(Path.Combine(strangers, "links", loop), ".");
        Assert.Equal(default, DataPackFolder.Add(Path.GetDirectoryName(pack)!));
        Assert.Equal(["pack.json"], Entries("links"));

        File.CreateSymbolicLink(Path.Combine(strangers, "zero.json"), "/dev/zero");
        Assert.Contains("zero.json: ", DataPackFolder.Add(Path.Combine(strangers, "zero.json")).Fault, StringComparison.Ordinal);
        Assert.Contains("zero: ", DataPackFolder.Add("/dev/zero").Fault, StringComparison.Ordinal);
        Write("links/secret.png", DataPackTests.Png);
        File.CreateSymbolicLink(Path.Combine(strangers, "links", "c.png"), "secret.png");
        Write("links/pack.json", """{"ClubData":[{"ID":219,"ImageURL":"c.png"}]}""");
        Assert.Contains("ClubData, row 1 (ID 219), ImageURL “c.png”: ", DataPackFolder.Add(pack).Fault, StringComparison.Ordinal);
    }

    [Theory]
    [InlineData("http://packs.test/1.json", "enter-valid-url")]
    [InlineData("file:///etc/passwd", "enter-valid-url")]
    [InlineData("", "enter-valid-url")]
    [InlineData("https://packs.test/404", "pack-web-missing")]
    [InlineData("https://packs.test/403", "pack-web-forbidden")]
    [InlineData("https://packs.test/302", "pack-web-redirect")]
    [InlineData("https://packs.test/500", "pack-web-error")]
    [InlineData("https://packs.test/page", "pack-web-page")]
    [InlineData("https://packs.test/large", "pack-web-large")]
    [InlineData("https://packs.test/endless", "pack-web-large")]
    [InlineData("https://packs.test/nobody", "pack-web-name")]
    [InlineData("https://packs.test/cut", "pack-web-broken")]
    public async Task EachFailureOfAServerHasItsSentence(string address, string key)
    {
        using var downloader = new DataPackDownloader(new Server());
        var (file, fault) = await downloader.Download(address, cancel: TestContext.Current.CancellationToken);
        Assert.Null(file);
        Assert.Equal(Translation.GetText(key, ("Code", "500"), ("Size", $"{DataPackReader.MaxPackBytes >> 20}")), fault);
    }

    [Theory]
    [InlineData("https://packs.test/anna/pack.json?token=1", "anna.json")]
    [InlineData("https://packs.test/pack.json", "packs.test.json")]
    [InlineData("https://packs.test/Old%20Names.json", "Old Names.json")]
    [InlineData("https://packs.test/a%00b%2F..", "packs.test.json")]
    public async Task PacksOfTheWebAreNamedAfterTheirAddress(string address, string name)
    {
        long seen = 0;
        using var downloader = new DataPackDownloader(new Server());
        var (file, fault) = await downloader.Download(address, (done, _) => seen = done, TestContext.Current.CancellationToken);
        Assert.Equal((name, null, true), (Path.GetFileName(file), fault, seen > 0));
        Assert.Equal(default, DataPackFolder.Add(file!));
        // The pictures beside the file on its server were not downloaded.
        File.WriteAllText(file!, """{"ClubData":[{"ID":219,"ImageURL":"a.png"}]}""");
        Assert.Contains(
            Translation.GetText("pack-fault-web-picture"),
            DataPackFolder.Add(file!, replaces: true, isFromWeb: true).Fault,
            StringComparison.Ordinal
        );
        downloader.Dispose();
        Assert.False(File.Exists(file));
    }

    [Fact]
    public async Task ADownloadCanBeCancelled()
    {
        using var downloader = new DataPackDownloader(new Server());
        using var cancel = new CancellationTokenSource();
        var download = downloader.Download("https://packs.test/silent", (_, _) => cancel.Cancel(), cancel.Token);
        Assert.Equal(default, await download.WaitAsync(TimeSpan.FromSeconds(10), TestContext.Current.CancellationToken));
    }

    private static byte[] Pack(string club) => Encoding.UTF8.GetBytes($$"""{"ClubData":[{"ID":219,"Name":"{{club}}"}]}""");

    private string Write(string name, string text) => Write(name, Encoding.UTF8.GetBytes(text));

    private string Write(string name, byte[] bytes)
    {
        string path = Path.Combine(strangers, name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, bytes);
        return path;
    }

    private static IEnumerable<string?> Entries(string pack) =>
        Directory.GetFileSystemEntries(Path.Combine(DataPackFolder.Folder, pack)).Select(Path.GetFileName).Order(StringComparer.Ordinal);

    private sealed class Server : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            string what = request.RequestUri!.Segments[^1];
            if (what == "nobody")
                throw new HttpRequestException(HttpRequestError.NameResolutionError);
            var answer = new HttpResponseMessage(int.TryParse(what, out int code) ? (HttpStatusCode)code : HttpStatusCode.OK)
            {
                Content =
                    what is "endless" or "cut" or "silent" ? new StreamContent(new Trickle(what))
                    : what == "page" ? new StringContent("<html>", Encoding.UTF8, "text/html")
                    : new ByteArrayContent(Pack("Web")),
            };
            if (what == "large")
                answer.Content.Headers.ContentLength = 1L << 40;
            return Task.FromResult(answer);
        }
    }

    /// <summary>The answer of a server that breaks off, stalls or never ends.</summary>
    private sealed class Trickle(string kind) : MemoryStream
    {
        public override bool CanSeek => false;

        public override async ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken cancellationToken = default)
        {
            if (kind == "cut")
                throw new HttpIOException(HttpRequestError.ResponseEnded);
            if (kind == "silent")
                await Task.Delay(Timeout.Infinite, cancellationToken);
            return buffer.Length;
        }
    }
}

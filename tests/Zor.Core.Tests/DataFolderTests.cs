namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public sealed class DataFolderTests : IDisposable
{
    private readonly TempFolder folder = new();

    public DataFolderTests() => DataFolder.Open(folder.Root);

    public void Dispose() => folder.Dispose();

    [Fact]
    public void OneProgramAtATimeWorksInAFolder()
    {
        // A killed game leaves its lock file and a half-written file.
        File.WriteAllText(folder[DataFolder.LockName], "");
        File.WriteAllText(WholeFile.PartOf(folder["career"]), "half of");
        // A browser loads into the same folder.
        const string Download = "film.Xy8Kp2Qa.mp4.part";
        File.WriteAllText(folder[Download], "half of");
        using (DataFolder.Claim())
        {
            Assert.Equal([DataFolder.LockName, Download], Directory.GetFiles(folder.Root).Select(Path.GetFileName).Order());
            Assert.Contains(folder.Root, Assert.Throws<FolderInUseException>(DataFolder.Claim).Message);
        }
        DataFolder.Claim()!.Dispose();
    }

    [Fact]
    public async Task AWindowThatIsAboutToCloseIsWaitedFor()
    {
        var first = DataFolder.Claim()!;
        var second = Task.Run(DataFolder.Claim, TestContext.Current.CancellationToken);
        first.Dispose();
        (await second)!.Dispose();
    }

    [Fact]
    public void AFileIsWrittenWholeOrNotAtAll()
    {
        string file = folder["career"];
        Write("first");
        Assert.Throws<IOException>(() =>
            WholeFile.Write(
                file,
                stream =>
                {
                    stream.WriteByte(7);
                    throw new IOException("full");
                }
            )
        );
        Assert.Equal("first", File.ReadAllText(file));
        // Another writer replaces the file while this one is still writing.
        WholeFile.Write(
            file,
            stream =>
            {
                stream.Write("second"u8);
                Write("third");
            }
        );
        Assert.Equal("second", File.ReadAllText(file));
        Assert.Equal([file], Directory.GetFiles(folder.Root));
        string former = folder["career.backup"];
        Write("fourth", former);
        Write("fifth", former);
        Assert.Equal(("fourth", "fifth"), (File.ReadAllText(former), File.ReadAllText(file)));

        void Write(string text, string? former = null) =>
            WholeFile.Write(file, stream => stream.Write(System.Text.Encoding.UTF8.GetBytes(text)), former);
    }
}

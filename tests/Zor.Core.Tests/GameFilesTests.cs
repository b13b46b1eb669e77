namespace Zor.Core.Tests;

/// <summary>Files that another program holds for a while, or for good.</summary>
[Collection(ProcessWide.Name)]
public sealed class GameFilesTests : IDisposable
{
    private readonly TempFolder folder = new();

    public GameFilesTests() => DataFolder.Open(folder.Root);

    public void Dispose()
    {
        Settings.Close();
        folder.Dispose();
    }

    [Fact]
    public async Task SettingsThatAreHeldForAMomentAreReadAndNotPutAside()
    {
        string file = folder["settings.json"];
        File.WriteAllText(file, """{ "a": 7 }""");
        var held = Hold(file);
        var reading = Task.Run(() => Settings.Open(file), TestContext.Current.CancellationToken);
        await Task.Delay(300, TestContext.Current.CancellationToken);
        Assert.False(reading.IsCompleted);
        held.Dispose();
        await reading;
        Assert.Equal(7, Settings.GetInt("a"));
        Assert.Equal([file], Directory.GetFiles(folder.Root));
    }

    [Fact]
    public void AGameThatCannotReadItsListsDoesNotBeginThemAnew()
    {
        string file = folder["settings.json"];
        File.WriteAllText(file, """{ "a": 7 }""");
        using (Hold(file))
        {
            Assert.True(GameFiles.IsInUse(Assert.ThrowsAny<IOException>(() => Settings.Open(file))));
            Assert.Contains(file, Assert.Throws<DataFolderException>(() => DataFolder.Await("settings.json", "none")).Reason);
        }
        Assert.Equal([file], Directory.GetFiles(folder.Root));
        DataFolder.Await("settings.json");
    }

    [Fact]
    public void OnlyWhatPassesIsTriedAgain()
    {
        var inUse = Assert.ThrowsAny<IOException>(() =>
        {
            using (Hold(folder["held"]))
                Hold(folder["held"]).Dispose();
        });
        int attempts = 0;
        Assert.Equal(3, GameFiles.Try(() => ++attempts < 3 ? throw inUse : attempts));
        attempts = 0;
        Assert.Throws<FileNotFoundException>(() => GameFiles.Try<int>(() => ++attempts > 0 ? throw new FileNotFoundException() : 0));
        Assert.Equal(1, attempts);
    }

    private static FileStream Hold(string path) => new(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
}

using System.IO.Compression;

namespace Zor.World.Tests;

/// <summary>What a user can take with him, send on or throw away.</summary>
[Collection(ProcessWide.Name)]
public sealed class UserDataTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-data-").FullName;

    public UserDataTests()
    {
        DataFolder.Open(folder);
        foreach (string file in new[] { "log.txt", "settings.json", "Zor24_save_0_0123abcd", "letter.txt" })
            File.WriteAllText(DataFolder.PathOf(file), file);
        Directory.CreateDirectory(DataFolder.PathOf("Packs"));
        File.WriteAllText(DataFolder.PathOf("Packs/names.json"), "{}");
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void TheGamesFilesAreCopiedAndDeletedAndNoOthers()
    {
        string copy = UserData.CopyTo(folder);
        Assert.Equal("settings.json", File.ReadAllText(Path.Combine(copy, "settings.json")));
        Assert.True(File.Exists(Path.Combine(copy, "Packs", "names.json")));
        Assert.False(File.Exists(Path.Combine(copy, "letter.txt")));
        UserData.Delete();
        Assert.Equal([copy, DataFolder.PathOf("letter.txt")], Directory.GetFileSystemEntries(folder).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void ABugReportHoldsWordsMachineMessagesAndPicture()
    {
        using var log = new FileStream(DataFolder.PathOf("log.txt"), FileMode.Open, FileAccess.Write, FileShare.ReadWrite);
        string path = BugReport.Write("The ball is square", ["System: abacus"], file => file.WriteByte(7));
        using var report = ZipFile.OpenRead(path);
        using var text = new StreamReader(report.GetEntry("report.txt")!.Open());
        string words = text.ReadToEnd();
        Assert.Contains("The ball is square", words);
        Assert.Contains("System: abacus", words);
        Assert.Equal((1, 7), (report.GetEntry("window.png")!.Length, report.GetEntry("log.txt")!.Length));
        Assert.Throws<IOException>(() => BugReport.Write("Again", [], _ => throw new IOException("full")));
        Assert.Equal(path, Assert.Single(Directory.GetFiles(DataFolder.PathOf(ErrorReports.FolderName))));
    }
}

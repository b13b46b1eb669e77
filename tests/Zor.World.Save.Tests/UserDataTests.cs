using System.IO.Compression;

namespace Zor.World.Tests;

/// <summary>Files that a user can take to another computer, send to somebody or delete.</summary>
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
    public void ADoubleClickMakesTwoCopies()
    {
        string first = UserData.CopyTo(folder),
            second = UserData.CopyTo(folder);
        Assert.NotEqual(first, second);
        Assert.Equal(FilesIn(first), FilesIn(second));
    }

    [Fact]
    public void ACopyInsideAPackDoesNotCopyItself()
    {
        string pack = Directory.CreateDirectory(DataFolder.PathOf("Packs/mine/badges")).Parent!.FullName;
        File.WriteAllText(Path.Combine(pack, "pack.json"), "{}");
        Assert.Equal(
            ["Packs/mine/pack.json", "Packs/names.json", "Zor24_save_0_0123abcd", "log.txt", "settings.json"],
            FilesIn(UserData.CopyTo(Path.Combine(pack, "badges")))
        );
    }

    [Fact]
    public void InAFolderOfOnesOwnOnlyTheGamesFilesGo()
    {
        string[] own =
        [
            "Images/2019/family.jpg",
            "Images/family.jpg",
            "Packs/holiday/list.txt",
            "log-of-my-boat.txt",
            "practice/piano.txt",
            "remote.json",
            "reports/2023.txt",
            "screenshot_time_x.png",
        ];
        string[] ofTheGame =
        [
            "CaCBadges/Zor23CaCBadge0.png",
            "Images/-1234/Clubs/219.png",
            "ManagerCreation/0123abcd.png",
            "Packs.bad",
            "Packs/mine/badges/a.png",
            "Packs/mine/pack.json",
            "Zor24_save_0_0123abcd_good/Zor24_save_0_0123abcd",
            "log.previous.txt",
            "practice/Packs/names.json",
            "practice/events.jsonl",
            "reports/20230801-101112-345-000.txt",
            "scene.trial",
            "settings.json.bad2",
        ];
        foreach (string file in own.Concat(ofTheGame))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(DataFolder.PathOf(file))!);
            File.WriteAllText(DataFolder.PathOf(file), file);
        }
        string copy = UserData.CopyTo(folder);
        Assert.Equal(ofTheGame, FilesIn(copy).Except(["Packs/names.json", "Zor24_save_0_0123abcd", "log.txt", "settings.json"]));
        Directory.Delete(copy, recursive: true);
        UserData.Delete();
        Assert.Equal(own.Append("letter.txt").Order(StringComparer.Ordinal), FilesIn(folder));
        Assert.False(Directory.Exists(DataFolder.PathOf("CaCBadges")));
    }

    [Fact]
    public void LinksAreNeitherCopiedNorFollowed()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "Only an administrator makes links there.");
        string other = Directory.CreateTempSubdirectory("zor24-other-").FullName;
        File.WriteAllText(Path.Combine(other, "photo.png"), "mine");
        Directory.CreateDirectory(DataFolder.PathOf("Packs/mine"));
        File.WriteAllText(DataFolder.PathOf("Packs/mine/pack.json"), "{}");
        File.CreateSymbolicLink(DataFolder.PathOf("Packs/mine/endless.png"), "/dev/zero");
        File.CreateSymbolicLink(DataFolder.PathOf("Packs/mine/circle"), ".");
        File.CreateSymbolicLink(DataFolder.PathOf("Packs/mine/other"), other);
        File.CreateSymbolicLink(DataFolder.PathOf("CaCBadges"), other);
        Assert.Equal(["Packs/mine/pack.json", "Packs/names.json"], FilesIn(UserData.CopyTo(folder)).Where(file => file.StartsWith('P')));
        UserData.Delete();
        Assert.False(Directory.Exists(DataFolder.PathOf("Packs")));
        Assert.True(File.Exists(Path.Combine(other, "photo.png")));
        Directory.Delete(other, recursive: true);
    }

    private static IEnumerable<string> FilesIn(string folder) =>
        Directory
            .GetFiles(folder, "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
            .Order(StringComparer.Ordinal);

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

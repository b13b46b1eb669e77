namespace Zor.Core.Tests;

/// <summary>Logs and reports may be sent to strangers, so they must not hold private details.</summary>
[Collection(ProcessWide.Name)]
public sealed class PrivateDetailsTests : IDisposable
{
    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("GET https://anna:s3cret@packs.test:8443/a/b.json?token=abc#x: 404", "GET https://packs.test:8443/a/b.json: 404")]
    [InlineData("see 'http://packs.test?key=1', twice: http://a@b.test", "see 'http://packs.test', twice: http://b.test")]
    [InlineData("https://anna:s3/cr@et@packs.test/a.json: 404", "https://packs.test/a.json: 404")]
    [InlineData("https://packs.test/home/anna/@page is no folder", "https://packs.test/home/anna/@page is no folder")]
    [InlineData("Could not find file '/home/anna/.local/share/Zor24/spath'.", "Could not find file '~/.local/share/Zor24/spath'.")]
    [InlineData("""at C:\Users\Anna\Zor24\log.txt and D:\\Users\\Anna""", """at ~\Zor24\log.txt and ~""")]
    [InlineData("file:///Users/anna/a.png", "file://~/a.png")]
    [InlineData("3:1 after 90 minutes, ratio 4/5, /homework/anna", "3:1 after 90 minutes, ratio 4/5, /homework/anna")]
    public void LoginsQueriesAndHomesAreLeftOut(string text, string hidden) => Assert.Equal(hidden, PrivateDetails.Hide(text));

    [Fact]
    public void NeitherLogNorReportNamesTheUser()
    {
        string home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        const string address = "https://anna:s3cret@packs.test/a.json?token=t0ken";
        using (new LogFile(folder.Root, AppState.Clock))
            Debug.LogException(new IOException($"{home}/a.json came from {address}"));
        new ErrorReports(folder.Root, AppState.Clock).Write(address, home + "/b", home + "/c", null, $"Folder: {home}");
        string[] written = [.. Directory.GetFiles(folder.Root, "*.txt", SearchOption.AllDirectories).Select(File.ReadAllText)];
        Assert.Equal(2, written.Length);
        foreach (string text in written)
        {
            Assert.Contains("https://packs.test/a.json", text, StringComparison.Ordinal);
            Assert.Contains("~", text, StringComparison.Ordinal);
            foreach (string secret in new[] { "s3cret", "t0ken", "anna", home + "/" })
                Assert.DoesNotContain(secret, text, StringComparison.Ordinal);
        }
    }
}

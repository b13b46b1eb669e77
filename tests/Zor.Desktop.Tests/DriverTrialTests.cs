namespace Zor.Desktop.Tests;

/// <summary>A graphics driver that hangs or ends the game can't be caught, so each start notes how far it came.</summary>
public sealed class DriverTrialTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-driver-").FullName;

    private string Path => System.IO.Path.Combine(folder, "window.trial");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("", 0, false)]
    [InlineData("lost", 0, false)]
    [InlineData("lost, lost", 0, true)]
    [InlineData("lost, drawn, lost", 0, false)]
    [InlineData("lost, lost, none", 29, true)]
    [InlineData("lost, lost", 31, false)]
    [InlineData("lost, lost", 31, false, "drawn", false)]
    [InlineData("lost, lost", 31, false, "lost", true)]
    public void AfterTwoStartsWithoutAPictureTheGameDoesWithoutTheCardForAMonth(
        string starts,
        int daysLater,
        bool isWithout,
        string next = "",
        bool isThenWithout = false
    )
    {
        Start(starts);
        if (File.Exists(Path))
            File.SetLastWriteTimeUtc(Path, AppState.Clock.GetUtcNow().UtcDateTime.AddDays(-daysLater));
        Assert.Equal(isWithout, new DriverTrial(Path).HasFailed);
        if (next == "")
            return;
        Start(next);
        Assert.Equal(isThenWithout, new DriverTrial(Path).HasFailed);
    }

    private void Start(string starts)
    {
        foreach (string end in starts.Split(", ", StringSplitOptions.RemoveEmptyEntries))
        {
            var trial = new DriverTrial(Path);
            if (end != "none")
                trial.Begin();
            if (end != "lost")
                trial.End();
        }
    }
}

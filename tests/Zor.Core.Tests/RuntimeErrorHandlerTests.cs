namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public sealed class RuntimeErrorHandlerTests : IDisposable
{
    private readonly TempFolder folder = new();
    private readonly RuntimeErrorHandler handler;
    private readonly AskedPanel panel = new();

    private readonly TextWriter console = Console.Error;

    public RuntimeErrorHandlerTests()
    {
        Console.SetError(TextWriter.Null);
        handler = new RuntimeErrorHandler(folder.Root, AppState.Clock) { Panel = panel };
    }

    private string[] Reports =>
        Directory.Exists(folder["reports"]) ? Directory.GetFiles(folder["reports"]).Order(StringComparer.Ordinal).ToArray() : [];

    public void Dispose()
    {
        handler.Disable();
        AppState.StopGameContinue = false;
        Console.SetError(console);
        folder.Dispose();
    }

    [Fact]
    public void ReportsAnErrorOnceWithTheLatestHundredMessages()
    {
        for (int i = 0; i < 150; i++)
            handler.LogCallback(LogType.Log, $"message {i}", "");
        handler.LogCallback(LogType.Warning, "a warning", "");
        handler.LogCallback(LogType.Exception, "it broke", "at A.B()");
        handler.LogCallback(LogType.Exception, "it broke", "at A.B()");

        string report = File.ReadAllText(Assert.Single(Reports));
        Assert.Contains("Message: it broke", report);
        Assert.Contains("at A.B()", report);
        string[] extract = File.ReadAllLines(folder["outputlog.txt"]);
        Assert.Equal(100, extract.Length);
        Assert.Equal(("Log - message 51", "Exception - it broke"), (extract[0], extract[^1]));
        Assert.Contains(extract[0], report);
        Assert.Equal(0, panel.Asked);
    }

    [Fact]
    public void AReportSaysWhichCareerWasOpenWhereItCanBeRead()
    {
        handler.Facts = () => ["Club: Elland Vale"];
        handler.LogCallback(LogType.Error, "first", "");
        handler.Facts = () => throw new InvalidOperationException("half a world");
        handler.LogCallback(LogType.Error, "second", "");
        Assert.Contains("\nClub: Elland Vale\n", File.ReadAllText(Reports[0]));
        Assert.Contains("half a world", File.ReadAllText(Reports[1]));
    }

    [Fact]
    public void ASixthErrorIsReportedOnlyInForceMode()
    {
        for (int i = 0; i < 9; i++)
            handler.LogCallback(LogType.Error, $"error {i}", "");
        Assert.Equal(5, Reports.Length);
        handler.ConfigureForZorBot();
        handler.LogCallback(LogType.Error, "error 9", "");
        Assert.Equal((6, 1), (Reports.Length, panel.Asked));
        handler.LogCallback(LogType.Error, "MISSING TRANSLATION x", "");
        Assert.Equal((7, 1), (Reports.Length, panel.Asked));
    }

    [Theory]
    [InlineData("Disk full.", "")]
    [InlineData("x", "at Avalonia.Visual.InvalidateVisual()")]
    [InlineData("seam", "of two")]
    public void AnIgnoredErrorIsNotReportedButStillStopsTheBot(string condition, string stack)
    {
        handler.ServerSettings = new ServerErrorSettings(["", "seam,of"], [], ForceErrorModal: false);
        handler.ConfigureForZorBot();
        handler.LogCallback(LogType.Error, condition, stack);
        Assert.Empty(Reports);
        Assert.True(AppState.StopGameContinue);
        handler.LogCallback(LogType.Error, "another", "");
        Assert.Single(Reports);
    }

    [Fact]
    public void AQuestionAboutASaveWaitsForTheMainScreens()
    {
        handler.ServerSettings = new ServerErrorSettings([], ["Save Game Failed", "asked at once"], ForceErrorModal: false);
        handler.LogCallback(LogType.Error, "Save Game Failed: disk", "");
        Assert.Equal((0, 0, true), (panel.Asked, Reports.Length, handler.LaunchErrorModalOnLoad));
        panel.Comment = "I pressed save";
        handler.ShowErrorModalOnLoadIfRequired();
        handler.ShowErrorModalOnLoadIfRequired();
        Assert.Equal(1, panel.Asked);
        string report = File.ReadAllText(Assert.Single(Reports));
        Assert.Contains("Comment: I pressed save", report);
        Assert.Contains("Message: Save Game Failed: disk", report);
        handler.LogCallback(LogType.Error, "asked at once", "");
        Assert.Equal((2, 2, "asked at once"), (panel.Asked, Reports.Length, panel.Fault));
    }

    [Fact]
    public void WhatLedToAnErrorIsReportedHoweverLongTheCommentTakes()
    {
        handler.ServerSettings = new ServerErrorSettings([], ["asked"], ForceErrorModal: false);
        panel.IsSlow = true;
        handler.LogCallback(LogType.Log, "what led to it", "");
        handler.LogCallback(LogType.Error, "asked", "");
        for (int i = 0; i < 100; i++)
            handler.LogCallback(LogType.Log, "meanwhile", "");
        panel.Send!("at last");
        string report = File.ReadAllText(Assert.Single(Reports));
        Assert.Contains("what led to it", report);
        Assert.DoesNotContain("meanwhile", report);
    }

    [Fact]
    public void AnErrorWhileReportingEndsInTheLogOnly()
    {
        File.WriteAllText(folder["reports"], "in the way");
        using var log = new LogFile(folder.Root, AppState.Clock);
        handler.Enable();
        Debug.LogError("first");
        Debug.LogError("second");
        log.Dispose();
        string[] entries = File.ReadAllLines(folder["log.txt"]).Where(line => !line.StartsWith(' ')).ToArray();
        Assert.Equal(4, entries.Length);
        Assert.Equal(2, entries.Count(line => line.Contains("The report could not be written")));
        Assert.DoesNotContain("could not be written", File.ReadAllText(folder["outputlog.txt"]));
    }

    [Fact]
    public void OnlyTheNewestTwentyReportsStay()
    {
        var reports = new ErrorReports(folder.Root, AppState.Clock);
        reports.Write("error 0", "", "", null);
        string own = Path.Combine(Path.GetDirectoryName(Reports[0])!, "1999 in football.txt");
        File.WriteAllText(own, "mine");
        for (int i = 1; i < 25; i++)
            reports.Write($"error {i}", "", "", null);
        // Files of the user's are no reports.
        Assert.True(File.Exists(own));
        File.Delete(own);
        Assert.Equal(20, Reports.Length);
        Assert.Contains("error 5\n", File.ReadAllText(Reports[0]));
        Assert.Contains("error 24\n", File.ReadAllText(Reports[^1]));
    }

    [Fact]
    public async Task WorkThatNobodyWaitsForLogsItsFailure()
    {
        handler.Enable();
        await Background.Run(() => throw new InvalidOperationException("lost and found"));
        await Background.Run(async () =>
        {
            await Task.Yield();
            throw new OperationCanceledException();
        });
        Assert.Contains("lost and found", File.ReadAllText(Assert.Single(Reports)));
    }

    private sealed class AskedPanel : IErrorPanel
    {
        public int Asked { get; private set; }

        public string? Fault { get; private set; }

        public string? Comment { get; set; }

        public bool IsSlow { get; set; }

        public Action<string>? Send { get; private set; }

        public void HideLoading() { }

        public void Ask(string fault, Action<string> send, Action cancel)
        {
            Asked++;
            Fault = fault;
            Send = send;
            if (IsSlow)
                return;
            if (Comment != null)
                send(Comment);
            else
                cancel();
        }
    }
}

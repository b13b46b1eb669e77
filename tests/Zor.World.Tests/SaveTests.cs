using System.Globalization;

namespace Zor.World.Tests;

/// <summary>Careers in their slots: saved, loaded, damaged, thrown away.</summary>
[Collection(ProcessWide.Name)]
public sealed class SaveTests : IClassFixture<FewCountries>, IDisposable
{
    private const int Seed = 7;
    private const int Slot = 2;

    private readonly List<string> toasts = [];
    private Game game;

    public SaveTests(FewCountries world)
    {
        Assert.NotNull(world);
        var shell = new HeadlessShell();
        shell.ToastShown += toasts.Add;
        Shell.Current = shell;
        foreach (string file in Directory.GetFiles(DataFolder.Root))
            if (Path.GetFileName(file) is "spath" or "dlist" || Path.GetFileName(file).StartsWith("Zor24_", StringComparison.Ordinal))
                File.Delete(file);
        game = FewCountries.Load();
        Game.Rand.SetSeed(Seed);
        game.ChosenCountries = [Association.EnglandID, Association.NetherlandsID];
        game.InitialiseAll(CareerRun.FirstClubOf(Association.EnglandID), Seed, gameLoading: false);
    }

    public void Dispose()
    {
        Save.CurrentSlot = -1;
        Save.LastSelectedSaveSlot = -1;
        Save.LoadGameFailure = false;
        Shell.Current = new HeadlessShell();
    }

    /// <summary>Within a week of matches, and between two seasons.</summary>
    [Theory]
    [InlineData("2023-08-20", "2023-10-01")]
    [InlineData("2024-06-15", "2024-09-01")]
    public void ALoadedCareerGoesOnAsIfItHadNeverBeenClosed(string saved, string end)
    {
        new ContinueRun(game).To(Date(saved));
        Save.SaveData(Slot, showAnimation: true, firstSave: true);
        new ContinueRun(game).To(Date(end));
        string unbroken = CareerFingerprint.Of(game);

        Assert.True(Save.LoadData(Slot));
        Assert.NotSame(game, Game.GetInstance());
        game = Game.GetInstance();
        Assert.Equal((Date(saved), Slot), (game.CurrentDate, Save.CurrentSlot));
        Save.CurrentSlot = -1;
        new ContinueRun(game).To(Date(end));
        Assert.Equal(unbroken, CareerFingerprint.Of(game));
    }

    private static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}

using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The system ends the game without asking the user.</summary>
public sealed class LastSaveTests : IDisposable
{
    private const int Slot = 1;

    private readonly CareerWindow window = new();
    private readonly UI hub = CareerWindow.Begin();

    private static DateTime? Saved => Save.LoadMetaData(Slot)?.GameDate;

    private Control Question => window.Test.Modals.FindModal("ConfirmModal")!;

    private string Asked => Question.Node<RichText>("BottomPanel/ModalText").Text!;

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public async Task ACareerIsSavedAfterTheHourThatIsWorkedOn()
    {
        var game = Game.GetInstance();
        LastSave.Make();
        Assert.Empty(Directory.GetFiles(DataFolder.Root, "Zor24_save_*"));

        Save.CurrentSlot = Slot;
        var start = game.CurrentDate;
        bool hasBegun = false;
        var days = hub.Work(() =>
        {
            hasBegun = true;
            game.Continue();
        });
        while (!hasBegun)
            window.Test.Settle();
        LastSave.Make();
        Assert.Equal((game.CurrentDate, game.LastHourWorked), (Saved, game.CurrentDate));
        Assert.InRange((game.CurrentDate - start).TotalHours, 0, Game.MaxHoursToProgress - 1);
        Assert.False(ModalController.Instance.IsModalDisplayed);
        await days;
    }

    /// <summary>Whenever the system ends the game, the slot holds the good save as soon as the button is pressed.</summary>
    [AvaloniaFact]
    public void GoingBackToTheGoodSaveCanBeBrokenOff()
    {
        Save.CurrentSlot = Slot;
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        var good = Game.GetInstance().CurrentDate;
        Save.KeepGoodSave();
        Game.GetInstance().CurrentDate = good.AddDays(9);
        Save.SaveData();
        byte[] copy = File.ReadAllBytes(Directory.GetFiles(Directory.GetDirectories(DataFolder.Root, "*_good")[0], "Zor24_save_*")[0]);

        ModalController.Instance.ShowAutomatedErrorModal(_ => { }, () => { });
        window.Test.Settle();
        ((Button)window.Test.Window.FindShown("BackBtn")!).Press();
        window.Test.Settle();
        Assert.Contains(TimeDateHelpers.FullDate(good.AddDays(9)), Asked, StringComparison.Ordinal);
        Question.Node<Button>("BottomPanel/Panel/ConfirmBtn").Press();
        Assert.Null(UI.Current);
        for (int moment = 0; UI.Current == null && moment < 10_000; moment++)
        {
            LastSave.Make();
            Assert.Equal(copy, File.ReadAllBytes(Save.GetGameFilePath(Slot)));
            Assert.NotEmpty(Directory.GetDirectories(DataFolder.Root, "*_good"));
            window.Test.Settle();
        }
        Assert.Equal((good, Slot), (Game.GetInstance().CurrentDate, Save.CurrentSlot));
        Assert.Empty(Directory.GetDirectories(DataFolder.Root, "*_good"));
    }

    [AvaloniaFact]
    public void InTheMiddleOfAMatchTheSaveBeforeItStaysAndAMatchThatIsHeldNeedsNoFrames()
    {
        Save.CurrentSlot = Slot;
        for (int presses = 0; hub.g_currentscreen != Constants.MATCH_SCREEN && presses < 20; presses++)
            window.Continue(hub);
        var match = window.Test.Stage.FindDescendantOfType<MatchPage>()!.Controller!;
        window.Test.Pass(1);
        Assert.True(Routines.Current.IsBusy);

        match.PauseGame();
        for (int frame = 0; frame < 120 && Routines.Current.IsBusy; frame++)
            window.Test.Pass(1 / 30.0);
        Assert.False(Routines.Current.IsBusy);
        string file = Save.GetGameFilePath(Slot);
        byte[] before = File.ReadAllBytes(file);
        LastSave.Make();
        Assert.Equal(Game.GetInstance().CurrentDate, Saved);
        Assert.Equal(before, File.ReadAllBytes(file));

        match.UnPauseGame();
        window.Test.Pass(.1);
        Assert.True(Routines.Current.IsBusy);

        ModalController.Instance.ConfirmCloseApp();
        Assert.Contains(Translation.GetText("match-is-lost"), Asked, StringComparison.Ordinal);
        // A folder in its place can't be replaced by a file, on any system.
        File.Delete(file);
        Directory.CreateDirectory(file);
        Save.SaveData();
        window.Test.Settle();
        ModalController.Instance.ConfirmCloseApp();
        Assert.Contains(Translation.GetText("unsaved-is-lost"), Asked, StringComparison.Ordinal);
    }
}

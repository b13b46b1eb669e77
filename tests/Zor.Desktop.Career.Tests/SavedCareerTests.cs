using System.Security.Cryptography;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>Careers on the title page and in the list of save slots.</summary>
public sealed class SavedCareerTests : IDisposable
{
    private const int Slot = 1;

    private readonly CareerWindow career = new();

    public void Dispose() => career.Dispose();

    [AvaloniaFact]
    public void ADamagedCareerIsNamedAndItsPlaceIsNotFree()
    {
        CareerWindow.Begin();
        string club = Game.CurrentUserClubData!.Name;
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        byte[] content = File.ReadAllBytes(Save.GetGameFilePath(Slot));
        content[content.Length / 2] ^= 1;
        File.WriteAllBytes(Save.GetGameFilePath(Slot), content);

        career.Test.Stage.Page.Show(new LandingPage());
        career.Test.Settle();
        Assert.Contains(club, TestWindow.TextsOf(career.Test.Stage.Page));
        Assert.Contains(SaveLoadScreen.Tell(SaveFault.Damaged), TestWindow.TextsOf(career.Test.Stage.Page));

        SaveLoadScreen.ShowLoad();
        career.Test.Settle();
        Assert.Contains(SaveLoadScreen.Tell(SaveFault.Damaged), TestWindow.TextsOf(career.Test.Window.FindShown("SaveSlots")!));
        Assert.Null(career.Test.Window.FindShown("BtnLoad"));
        career.Test.Modals.CloseAllModals();

        int chosen = -1;
        SaveLoadScreen.ShowNew(slot => chosen = slot, isOwnClub: false);
        career.Test.Settle();
        ((Button)career.Test.Window.FindShown(Slot + "/BtnSave")!).Press();
        career.Test.Settle();
        Assert.Equal(-1, chosen);
        ((Button)career.Test.Window.FindShown("ConfirmBtn")!).Press();
        career.Test.Settle();
        Assert.Equal(Slot, chosen);
    }

    /// <summary>The file can be read, but the career in it makes no sense.</summary>
    [AvaloniaFact]
    public void ACareerThatMakesNoSenseGoesBackToItsCopy()
    {
        CareerWindow.Begin();
        var day = Game.GetInstance().CurrentDate;
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        Save.CurrentSlot = Slot;
        Save.KeepGoodSave();
        FillWithNonsense(Save.GetGameFilePath(Slot));
        Assert.Null(Save.FaultOf(Slot));

        LeaveCareer.ExitGame();
        SavedCareer.Open(Slot);
        Wait(() => career.Test.Window.FindShown("ConfirmBtn") != null);
        ((Button)career.Test.Window.FindShown("ConfirmBtn")!).Press();
        Wait(() => UI.Current != null);
        Assert.Equal((Slot, day), (Save.CurrentSlot, Game.GetInstance().CurrentDate));
    }

    /// <summary>The history may still be on its way, and a log-out must not make a new one final.</summary>
    [AvaloniaFact]
    public void ACareerWithoutItsHistoryIsOnlySavedWhenTheUserGoesOn()
    {
        CareerWindow.Begin();
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        File.Delete(Save.GetDatabaseFilePath(Slot));
        LeaveCareer.ExitGame();
        SavedCareer.Open(Slot);
        Wait(() => career.Test.Modals.IsModalDisplayed);
        LastSave.Make();
        Assert.False(File.Exists(Save.GetDatabaseFilePath(Slot)));
        ((Button)career.Test.Window.FindShown("CancelBtn")!).Press();
        LastSave.Make();
        Assert.True(File.Exists(Save.GetDatabaseFilePath(Slot)));
    }

    private void Wait(Func<bool> done)
    {
        var end = DateTime.UtcNow.AddMinutes(1);
        while (!done() && DateTime.UtcNow < end)
            career.Test.Settle();
        Assert.True(done());
    }

    private static void FillWithNonsense(string path)
    {
        byte[] file = File.ReadAllBytes(path);
        var record = file.AsSpan(file.AsSpan().IndexOf("\u0004game"u8) + "\u0004game"u8.Length);
        var content = record.Slice(sizeof(int) + SHA256.HashSizeInBytes, BitConverter.ToInt32(record));
        content[(content.Length / 2)..].Fill(0xFF);
        SHA256.HashData(content, record[sizeof(int)..]);
        File.WriteAllBytes(path, file);
    }
}

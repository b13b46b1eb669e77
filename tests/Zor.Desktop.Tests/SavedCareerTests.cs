using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>Careers on the title page and in the list of places.</summary>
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
        Assert.Contains(club, Shown(career.Test.Stage.Page));
        Assert.Contains(SaveLoadScreen.Tell(SaveFault.Damaged), Shown(career.Test.Stage.Page));

        SaveLoadScreen.ShowLoad();
        career.Test.Settle();
        Assert.Contains(SaveLoadScreen.Tell(SaveFault.Damaged), Shown(career.Test.Window.FindShown("SaveSlots")!));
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

    private static IEnumerable<string?> Shown(Control part) =>
        part.GetVisualDescendants().OfType<TextBlock>().Where(text => text.IsEffectivelyVisible).Select(text => text.Text);
}

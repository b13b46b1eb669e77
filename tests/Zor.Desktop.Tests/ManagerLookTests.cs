using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The user chooses his looks, and every page shows them from then on.</summary>
public sealed class ManagerLookTests : IDisposable
{
    private const int Slot = 3;

    private readonly CareerWindow window = new();

    public void Dispose()
    {
        UserManagerProfileData.Forget();
        Save.CurrentSlot = Save.LastSelectedSaveSlot = -1;
        window.Dispose();
    }

    [AvaloniaFact]
    public void WithoutARoomInThreeDimensionsAManagerIsAlsoReadAboutBeforeHeIsChosen()
    {
        CareerWindow.Begin();
        bool isChosen = false;
        ManagerSelectModal.Open(() => isChosen = true);
        Press($"{ManagerType.TacticalManager}", "BackBtn", $"{ManagerType.SuitManager}");
        Assert.False(isChosen);
        Press("SelectBtn");
        Assert.True(isChosen);

        void Press(params string[] ids)
        {
            foreach (string id in ids)
            {
                window.Test.Settle();
                ((Button)window.Test.Stage.FindShown(id)!).Press();
            }
        }
    }

    [AvaloniaFact]
    public void TheCareerKeepsWhatTheUserPutsOn()
    {
        var hub = CareerWindow.Begin();
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        Save.CurrentSlot = Slot;
        hub.ChangeScreen(Constants.MANAGER_CREATION_SCREEN);
        Choose(CustomisationType.Accessory, $"{HeadAssetID.CapBaseballRed}", $"{ShoulderAssetID.ScarfSingleBlue}");
        // Another page in between costs nothing.
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        hub.ChangeScreen(Constants.MANAGER_CREATION_SCREEN);
        Choose(CustomisationType.Accessory);
        // Escape closes the choices, and then asks before it drops them.
        Escape();
        for (int tries = 0; tries < 2; tries++)
        {
            Escape();
            Assert.True(window.Test.Modals.IsModalDisplayed);
            Escape();
            Assert.Equal((false, Constants.MANAGER_CREATION_SCREEN), (window.Test.Modals.IsModalDisplayed, hub.g_currentscreen));
        }
        // Whoever leaves the game or the career reads it, too.
        foreach (var leave in new Action[] { () => window.Test.Modals.ConfirmCloseApp(), LeaveCareer.Confirm })
        {
            leave();
            string? said = window.Test.Modals.Top!.Node<RichText>("BottomPanel/ModalText").Text;
            Assert.StartsWith(Translation.GetText("create-club-lose-changes"), said, StringComparison.Ordinal);
            Escape();
        }
        // A hat would hide the new haircut, so it is taken off.
        Choose(CustomisationType.Hair, $"{HairAssetID.Hair_M_Mohawk}");
        Choose(CustomisationType.Torso, $"{TorsoAssetID.TracksuitZippedRed}");
        Assert.Equal(HairAssetID.None, Game.GetInstance().managerCreationSaveData.HairID);

        // The second press of a double click comes while the career is being saved.
        var confirm = (Button)hub.Frame.FindShown("ConfirmBtn")!;
        using var pressedTwice = new ManualResetEventSlim();
        int saves = 0;
        Save.OnSaveSuccess += Count;
        confirm.Press();
        window.Test.Settle();
        confirm.Press();
        pressedTwice.Set();
        do window.Test.Settle();
        while (hub.IsBusy);
        window.Test.Settle();
        Save.OnSaveSuccess -= Count;
        Assert.Equal((1, false, Constants.MANAGER_SCREEN), (saves, hub.IsBusy, hub.g_currentscreen));
        var seen = hub
            .Frame.GetVisualDescendants()
            .OfType<Picture>()
            .Select(picture => (picture.Recipe as FaceRecipe)?.Own)
            .OfType<ManagerLook>();
        Assert.Equal(ManagerLook.Of(Game.GetInstance().managerCreationSaveData), Assert.Single(seen.Distinct()));

        Assert.True(Save.LoadData(Slot));
        var kept = Game.GetInstance().managerCreationSaveData;
        Assert.Equal(
            (HeadAssetID.None, HairAssetID.Hair_M_Mohawk, ShoulderAssetID.ScarfSingleBlue, TorsoAssetID.TracksuitZippedRed),
            (kept.HeadID, kept.HairID, kept.ShoulderID, kept.TorsoID)
        );

        void Count()
        {
            saves++;
            pressedTwice.Wait();
        }

        void Escape() => window.Test.Press(PhysicalKey.Escape);

        void Choose(CustomisationType part, params string[] items)
        {
            Press($"{part}");
            foreach (string item in items)
                Press(item);
        }

        void Press(string id)
        {
            ((Button)hub.Frame.FindShown(id)!).Press();
            window.Test.Settle();
        }
    }
}

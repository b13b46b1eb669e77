using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public sealed class FacilityPageTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void ADoubleClickBuildsNothing()
    {
        var hub = CareerWindow.Begin();
        window.Test.Stage.SecondPress.LongestDoubleClick = TimeSpan.FromMinutes(1);
        Game.GetInstance().CurrentManagedClub.Balance = 50_000_000;
        hub.ChangeScreen(Constants.TRAINING_UPGRADES_SCREEN);
        window.Test.Settle();
        var build = hub.Frame.Node<Button>("UpgradePanel/UpgradeBtn");
        var right = build.TranslatePoint(new Point(build.Bounds.Width * .75, build.Bounds.Height / 2), window.Test.Window)!.Value;
        window.Test.Click(right);
        var confirm = hub.Frame.Node<Button>("UpgradePanel/Confirm");
        Assert.True(new Rect(confirm.Bounds.Size).Contains(window.Test.Window.TranslatePoint(right, confirm)!.Value));
        window.Test.Click(right);
        Assert.Empty(Game.GetInstance().FacilityManager.FacilityUnlocksInProgress);
    }

    [AvaloniaFact]
    public void TheUserFindsABuildingOnTheMapAndBuildsOnIt()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var user = game.CurrentManagedClub;
        user.Balance = 50_000_000;
        hub.ChangeScreen(Constants.FACILITIES_OVERVIEW_SCREEN);
        Press("Training");
        Assert.Equal(Constants.TRAINING_UPGRADES_SCREEN, hub.g_currentscreen);
        Press("UpgradePanel/UpgradeBtn");
        Assert.Equal(50_000_000, user.Balance);
        Press("UpgradePanel/Confirm");

        var works = Assert.Single(game.FacilityManager.FacilityUnlocksInProgress);
        Assert.Equal((Facility.Training, 4), (works.FacilityID, works.Level));
        Assert.Equal(50_000_000 - user.currentBalanceSheet().OtherOutgoings, user.Balance);
        Assert.Null(hub.Frame.TryNode("UpgradePanel/UpgradeBtn"));

        // Without money the button can't be pressed.
        user.Balance = 0;
        CustomerDataController.CustomerDataHolder.Userdata.Credits = 0;
        hub.ChangeScreen(Constants.SCOUT_UPGRADES_SCREEN);
        window.Test.Settle();
        Assert.False(hub.Frame.Node<Button>("UpgradePanel/UpgradeBtn").IsEnabled);

        // He is offered the pack that covers the price, and the one that gives most for a credit.
        CustomerDataController.CustomerDataHolder.Userdata.Credits = 1000;
        Press("UpgradePanel/MoneyFromShop");
        var packs = CustomerDataController.CustomerDataHolder.Metadata.InGameItems.Cash.Keys;
        PressInDialog(packs.First(id => window.Test.Modals.Top!.FindShown(id) != null));
        PressInDialog("ConfirmBtn");
        window.Test.Modals.CloseAllModals();
        window.Test.Settle();
        Assert.True(hub.Frame.Node<Button>("UpgradePanel/UpgradeBtn").IsEnabled);

        void PressInDialog(string id)
        {
            ((Button)window.Test.Modals.Top!.FindShown(id)!).Press();
            window.Test.Settle();
        }

        void Press(string id)
        {
            window.Test.Settle();
            hub.Frame.Node<Button>(id).Press();
            window.Test.Settle();
        }
    }

    /// <summary>Each name stands beside the ground of its building, from whichever side the site is seen.</summary>
    [AvaloniaFact]
    public void APressOnTheGroundOfABuildingMeansThatBuilding()
    {
        CareerWindow.Begin();
        var site = new SiteScene(SiteMap.Site(), GroundLook.Of(Game.GetCurrentUserClubID()));
        for (int turn = 0; turn < 4; turn++)
        {
            foreach (var section in SitePlan.Sections)
            {
                var (name, isAbove) = site.NameOf(section)!.Value;
                var beside = Enumerable
                    .Range(0, 20)
                    .Select(step => site.SectionAt(new Point(name.X, name.Y + (isAbove ? step : -step) * .01)));
                Assert.Contains(section, beside.Select(found => found ?? SiteSection.Overview));
            }
            site.Turn(90);
            site.Jump();
        }
        Assert.Null(site.SectionAt(new Point(0, 1)));
    }
}

using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class DeveloperTests
{
    [AvaloniaFact]
    public void APressGivesMoneyAndMakesPlayersIllAndTheCareerKnowsIt()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        hub.ChangeScreen(Constants.DEBUG_TOOLS_PANEL);
        double balance = game.CurrentManagedClub.Balance;
        Assert.False(game.IsChangedByDeveloper);

        Press("Clubs", "Give it to the club");
        Assert.Equal(balance + 10_000_000, game.CurrentManagedClub.Balance);
        Assert.True(game.IsChangedByDeveloper);

        Press("Events", "Start it");
        Assert.Contains(game.eventSystemController.PooledEvents, running => running.EventID == (int)EventTypes.SquadIllness);

        void Press(string tab, string button)
        {
            window.Test.Settle();
            var tabs = hub.Frame.Node<Tabs>("Tabs");
            tabs.SelectedIndex = DebugTools.TabNames.ToList().IndexOf(tab);
            window.Test.Settle();
            hub.Frame.GetVisualDescendants().OfType<Button>().Single(one => one.Content as string == button).Press();
            window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void EveryPageOpensAgain()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.DEBUG_TOOLS_PANEL);
        window.Test.Settle();
        var tabs = hub.Frame.Node<Tabs>("Tabs");
        int count = DebugTools.TabNames.Count();
        for (int i = 0; i <= 2 * count; i++)
        {
            tabs.SelectedIndex = i % count;
            window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void TheMemoryHoldsEveryPlayerAndItsLargestThingsFirst()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();

        var contents = MemoryContents.Take();

        Assert.InRange(contents.Classes[nameof(PlayerData)].Count, Game.GetInstance().g_PlayerData.Count, int.MaxValue);
        Assert.True(contents.Largest.Zip(contents.Largest.Skip(1)).All(pair => pair.First.Bytes >= pair.Second.Bytes));
    }
}

using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

/// <summary>The user finds players through his scouts.</summary>
public sealed class ScoutPagesTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void AScoutIsSentToACountryAndItsPlayersStandInTheReports()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        game.g_scoutManager.g_ScoutingSearch.Clear();
        hub.ChangeScreen(Constants.SCOUT_SCREEN);
        Press("Assign");
        Press("SearchBtn");
        Assert.True(ModalController.Instance.IsModalDisplayed);
        Press(nameof(PlayerPosition.MC));
        Press(CountryData.GetCode(Association.NetherlandsID));
        Press("SearchBtn");
        Assert.False(ModalController.Instance.IsModalDisplayed);
        var sent = Assert.Single(game.g_scoutManager.g_ScoutingSearch);
        Assert.Equal((int)PlayerPosition.MC, sent.positions);

        game.CurrentDate = World.Scouting.DueDate(sent).AddHours(8);
        Assert.True(World.Scouting.Process());
        Assert.NotEmpty(sent.results);
        hub.ChangeScreen(Constants.SCOUT_REPORTS_SCREEN);
        Assert.Empty(World.Scouting.GetUnviewedScoutReports());
        Press("OpenProfile");
        Assert.Equal(Constants.PLAYER_PROFILE_SCREEN, hub.g_currentscreen);
        hub.ChangeScreen(Constants.SCOUT_REPORTS_SCREEN);
        for (int left = sent.results.Count; left > 0; left--)
            Press("DeleteReport");
        Assert.Empty(World.Scouting.GetReportedPlayers());
    }

    private void Press(string id)
    {
        window.Test.Settle();
        ((Button)Node.Find(id)!).Press();
        window.Test.Settle();
    }
}

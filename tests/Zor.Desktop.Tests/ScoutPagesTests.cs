using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;
using Avalonia.VisualTree;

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
        ModalController.Instance.Top!.GetVisualDescendants().OfType<ChoiceBox>().First().Choose(1);
        Press("Any");
        Press(CountryData.GetCode(Association.NetherlandsID));
        Press("SearchBtn");
        Assert.True(ModalController.Instance.IsModalDisplayed, "A style of play without a position counts as a wish.");
        Press(nameof(PlayerPosition.MC));
        Press("SearchBtn");
        Assert.False(ModalController.Instance.IsModalDisplayed);
        var sent = Assert.Single(game.g_scoutManager.g_ScoutingSearch);
        Assert.Equal(((int)PlayerPosition.MC, 0), (sent.positions, sent.roleID));
        // His days would be lost, so he is only called back after a question.
        Press("Recall");
        Assert.Equal([sent], game.g_scoutManager.g_ScoutingSearch);
        Press("CancelBtn");

        var inVain = World.Scouting.GetAvailableScout()!;
        inVain.CreateCountryScoutReport(new ScoutingOptions { nationality = -1 });
        game.CurrentDate = World.Scouting.DueDate(sent).AddHours(8);
        Assert.True(World.Scouting.Process());
        Assert.NotEmpty(sent.results);
        hub.ChangeScreen(Constants.SCOUT_REPORTS_SCREEN);
        string told = Translation.GetText("scout-found-nobody", ("Scout", inVain.Name));
        window.Test.Settle();
        Assert.Contains(TestWindow.TextsOf(window.Test.Window), text => text?.EndsWith(told, StringComparison.Ordinal) == true);
        Assert.Empty(World.Scouting.GetUnviewedScoutReports());
        Press("OpenProfile");
        Assert.Equal(Constants.PLAYER_PROFILE_SCREEN, hub.g_currentscreen);
        hub.ChangeScreen(Constants.SCOUT_REPORTS_SCREEN);
        for (int left = sent.results.Count; left > 0; left--)
            Press("DeleteReport");
        Assert.Empty(World.Scouting.GetReportedPlayers());
    }

    /// <summary>Some clubs list a talent whom they would not sell.</summary>
    [AvaloniaFact]
    public void OnlyWhoIsReallyForSaleIsMarkedAsListed()
    {
        CareerWindow.Begin();
        var others = Game.GetInstance()
            .g_ClubData.Values.Where(club => !Game.IsUserClub(club.ID))
            .SelectMany(club => club.squad.playerData)
            .Where(player => player is { IsOnLoan: false, IsOnLoanList: false } && player.AbsenceFromNextMatch(GameMode.Club) == null)
            .ToList();
        foreach (bool isTalent in new[] { true, false })
        {
            var player = others.Find(player => player.RatingQuick is > 81 and < 87 && player.Age <= 23 == isTalent)!;
            player.ClubData!.transferlist.Add(player.Id);
            Assert.Equal(!isTalent, PlayerTags.Of(player).Any(tag => tag.Status == PlayerStatus.TransferListed));
        }
    }

    [AvaloniaFact]
    public void AFilterStillSaysWhatItAsksForWhenNobodyFitsAnyMore()
    {
        CareerWindow.Begin();
        var filter = new ScoutReportFilter { maxValue = 1234, position = (int)PlayerPosition.GK };
        var field = Game.CurrentUserClubData!.squad.playerData.FindAll(player => !player.IsGoalKeeper);
        var boxes = new ScoutReportFilters(filter, field, () => { }).GetLogicalDescendants().OfType<ChoiceBox>();
        Assert.Equal(filter.Count, boxes.Count(box => box.SelectedIndex > 0));
    }

    private void Press(string id)
    {
        window.Test.Settle();
        ((Button)Node.Find(id)!).Press();
        window.Test.Settle();
    }
}

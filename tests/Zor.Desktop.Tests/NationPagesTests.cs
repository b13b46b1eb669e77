using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The user manages a country beside his club, and switches between them by buttons.</summary>
public sealed class NationPagesTests : IDisposable
{
    private readonly CareerWindow window = new();
    private readonly UI hub = CareerWindow.Begin();

    public NationPagesTests() => window.Test.Settle();

    private static InternationalController Countries => InternationalController.Instance;

    private static ModalController Dialogs => ModalController.Instance;

    private static string Team => ((TextBlock)UI.Current!.Frame.FindShown("ClubButton/TeamName")!).Text!;

    public void Dispose()
    {
        Shell.Mode = GameMode.Club;
        window.Dispose();
    }

    [AvaloniaFact]
    public void HeTakesACountryGoesToAndFroAndResigns()
    {
        string club = Team;
        TakeCountry();
        string country = Game.GetInstance().CurrentManagedInternationalTeam!.Name;
        Assert.Equal((Constants.INTERNATIONAL_OVERVIEW_SCREEN, country), (hub.g_currentscreen, Team));
        // The money of his club.
        Assert.NotNull(hub.Frame.FindShown("Cash"));
        Press("SwitchMode");
        Assert.Equal((Constants.CLUB_OVERVIEW_SCREEN, club), (hub.g_currentscreen, Team));
        Press("SwitchMode");
        // A page of the club switches back to the club.
        hub.ChangeScreen(Constants.SQUAD_LIST_SCREEN);
        window.Test.Settle();
        Assert.Equal(club, Team);

        hub.ChangeScreen(Constants.INTERNATIONAL_MANAGER_SCREEN);
        window.Test.Settle();
        Press("ResignButton");
        Confirm();
        Assert.Equal((Constants.CLUB_OVERVIEW_SCREEN, club, (short)0), (hub.g_currentscreen, Team, Countries.CurrentManagedAssociationId));
    }

    [AvaloniaFact]
    public void ACountryWithoutAManagerThatWantsHimIsOnlyAmongTheOffers()
    {
        var managers = Countries.ManagerController;
        List<InternationalTeam> offers = [.. managers.CurrentJobOffers, managers.CurrentPremiumJobOffer];
        offers.ForEach(team => team.ManagerID = -1);
        Press("SwitchMode");
        var rows = hub.Frame.GetVisualDescendants().OfType<Button>().Select(AutomationProperties.GetName).ToList();
        Assert.All(offers, team => Assert.Single(rows, team.Name));
    }

    [AvaloniaFact]
    public void TheCalendarWaitsUntilTheSquadIsComplete()
    {
        TakeCountry();
        Countries.RequestSquadConfirmation();
        hub.ChangeScreen(Constants.INTERNATIONAL_SQUAD_SCREEN);
        window.Test.Settle();
        Press("RemoveBtn");
        var today = Game.GetInstance().CurrentDate;
        var press = hub.ContinueButtonClick();
        while (!press.IsCompleted || hub.IsBusy)
            window.Test.Settle();
        window.Test.Settle();
        var dialog = Dialogs.FindModal("InternationalSquadSelectionModal")!;
        Assert.False(dialog.Node<Button>("BottomPanel/ConfirmBtn").IsEnabled);
        dialog.Node<Button>("BottomPanel/AutoPick").Press();
        window.Test.Settle();
        dialog.Node<Button>("BottomPanel/ConfirmBtn").Press();
        window.Test.Settle();
        Assert.Equal(
            (today, false, 25),
            (
                Game.GetInstance().CurrentDate,
                Countries.ManagedAssociation.RequiresSquadSelection || Dialogs.IsModalDisplayed,
                Countries.ManagedAssociation.Data!.Squad.Count
            )
        );
    }

    /// <summary>
    /// Reading a message may show his other team. When he goes on, the window shows the team that he has chosen, or his country while that
    /// needs him first.
    /// </summary>
    [AvaloniaTheory]
    [InlineData(GameMode.International, true, GameMode.International)]
    [InlineData(GameMode.International, false, GameMode.Club)]
    [InlineData(GameMode.Club, true, GameMode.International)]
    [InlineData(GameMode.Club, false, GameMode.Club)]
    public void TheWindowComesBackToTheTeamThatHeHasChosen(GameMode chosen, bool isSquadDue, GameMode expected)
    {
        TakeCountry();
        hub.SwitchMode(chosen);
        if (isSquadDue)
            Countries.RequestSquadConfirmation();
        hub.ChangeScreen(Constants.MANAGER_SCREEN);
        window.Test.Settle();
        Assert.Equal(chosen, Shell.Mode);
        hub.Frame.EndNotices();
        Assert.Null(hub.Frame.FindShown("Turned"));
        hub.Interrupt(chosen == GameMode.Club ? Constants.INTERNATIONAL_INBOX_SCREEN : Constants.INBOX_SCREEN);
        window.Test.Settle();
        Assert.Equal(1 - chosen, Shell.Mode);
        Assert.Equal($"Now: {Looks.Own().Name}", ((TextBlock)hub.Frame.FindShown("Turned")!).Text);
        GameMode? goesOnWith = null;
        hub.OnContinueClick += () => goesOnWith = Shell.Mode;
        var press = hub.ContinueButtonClick();
        while (!press.IsCompleted || hub.IsBusy)
            window.Test.Settle();
        Assert.Equal(expected, goesOnWith);
    }

    /// <summary>The country, when it waits for its squad or plays first.</summary>
    [AvaloniaTheory]
    [InlineData(true, Constants.INTERNATIONAL_OVERVIEW_SCREEN)]
    [InlineData(false, Constants.CLUB_OVERVIEW_SCREEN)]
    public void ACareerOpensAtTheTeamThatNeedsHimNext(bool isSquadDue, int expected)
    {
        TakeCountry();
        if (isSquadDue)
            Countries.RequestSquadConfirmation();
        UI.Close();
        Assert.Equal(expected, OpenCareer.Show().g_currentscreen);
    }

    /// <summary>In summer, the calendar knows none of the club's next matches.</summary>
    [AvaloniaTheory]
    [InlineData(6, Constants.INTERNATIONAL_OVERVIEW_SCREEN)]
    [InlineData(9, Constants.CLUB_OVERVIEW_SCREEN)]
    public void ACountryThatPlaysOnlyAfterTheClubsNextSeasonHasBegunCanWait(int month, int expected)
    {
        TakeCountry();
        Game.GetInstance().CurrentDate = new DateTime(2025, 6, 1, 6, 0, 0);
        var schedule = Game.GetInstance().g_season.Schedule;
        var match = new Fixture
        {
            MatchType = (int)GameMode.International,
            competitiontype = (int)CompetitionType.InternationalFriendly,
            CompetitionID = -1,
            Time = new DateTime(2025, month, 8, 20, 0, 0),
        };
        short country = Countries.CurrentManagedAssociationId;
        match.SetTeams(country, Game.GetInstance().g_InternationalTeam.Values.First(team => team.AssociationID != country).AssociationID);
        schedule.AddFixture(match, match.Time);
        schedule.UnplayedScheduleDateForCustomer = match.Time;
        UI.Close();
        Assert.Equal(expected, OpenCareer.Show().g_currentscreen);
    }

    /// <summary>The page fills the window and hides the head, which names the team elsewhere.</summary>
    [AvaloniaFact]
    public void TheSeasonOfHisClubSaysWhoseItIsToWhoIsWithHisCountry()
    {
        TakeCountry();
        var season = new EndOfSeasonData(Game.GetInstance().ManagedClubProfile, Season.GetCurrentSeasonID(), null, [], 0);
        hub.Interrupt(Constants.END_OF_SEASON_SCREEN, season);
        window.Test.Settle();
        Assert.Equal($"Now: {Game.CurrentUserClubData!.Name}", ((TextBlock)hub.Frame.FindShown("Turned")!).Text);
    }

    /// <summary>Whichever of his two teams is shown at the moment.</summary>
    [AvaloniaFact]
    public void ATitleIsThatOfTheTeamThatHasWonIt()
    {
        string club = Game.CurrentUserClubData!.Name;
        TakeCountry();
        string country = Game.GetInstance().CurrentManagedInternationalTeam!.Name;
        Assert.StartsWith(country, Celebrate(CompetitionType.International, CompetitionID.Euros));
        Assert.StartsWith(club, Celebrate(CompetitionType.Continental, CompetitionID.UefaChampionsLeague));

        string Celebrate(CompetitionType type, CompetitionID competition)
        {
            CompetitionWinnersModal.Open(new CompetitionWin(type, (int)competition, 0));
            window.Test.Settle();
            string words = Dialogs.Top!.Node("BottomPanel").Node<TextBlock>("Name").Text!;
            Dialogs.CloseModal();
            window.Test.Settle();
            return words;
        }
    }

    private void TakeCountry()
    {
        Press("SwitchMode");
        Press("PickTeam");
        Dialogs.Top!.Node<Button>("BottomPanel/TakeControlBtn").Press();
        Confirm();
        while (hub.IsBusy)
            window.Test.Settle();
        window.Test.Settle();
    }

    private void Press(string id)
    {
        ((Button)hub.Frame.FindShown(id)!).Press();
        window.Test.Settle();
    }

    private void Confirm()
    {
        Dialogs.Top!.Node<Button>("BottomPanel/Panel/ConfirmBtn").Press();
        window.Test.Settle();
    }
}

using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public sealed class CreateClubTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void AClubIsDesignedFoundedAndLaterRedesigned()
    {
        Wait(CreateClubScreen.Open());
        Press("ConfirmBtn");
        Assert.True(Has("ClubName"), "A club without a name got on.");

        Type("ClubName", "FC Fenwold");
        Assert.Equal(("FCF", "FC Fenwold Stadium"), (Text("AbbrClubName"), Text("StadiumName")));
        Type("AbbrClubName", "QX1");
        // In a window of another size the page is drawn anew, and he goes on typing in the same field.
        foreach (
            var (field, begun, more, rest) in new[] { ("StadiumName", "Heron", "ry ", "Park"), ("ClubName", "Fen", "wold ", " Rangers ") }
        )
        {
            Type(field, begun);
            foreach (var (width, words) in new[] { (1280, more), (1920, rest) })
            {
                window.Test.Window.Width = width;
                window.Test.Settle();
                window.Test.Window.KeyTextInput(words);
            }
        }
        Assert.Equal("Fenwold  Rangers ", Text("ClubName"));
        Assert.Equal(("QX1", "Heronry Park"), (Text("AbbrClubName"), Text("StadiumName")));

        Press("ConfirmBtn", nameof(MotifStyleAssetID.Anchor), "ConfirmBtn", "Hoops", "D3202E", "ConfirmBtn", "D3202E", "ConfirmBtn");
        Assert.False(Has("League32"), "Both kits are red.");
        // In a smaller window he is still at the same step.
        window.Test.Window.Width = 1280;
        window.Test.Settle();
        Press("FFFFFF", "ConfirmBtn", "League32", "ConfirmBtn", "BtnSave");
        while (UI.Current is not { IsBusy: false })
            window.Test.Settle();

        var club = Game.CurrentUserClubData!;
        Assert.Equal(
            ("Fenwold Rangers", "Heronry Park", 32),
            (club.Name, StadiumData.GetName(club.StadiumDataID), Club.GetLeagueDataId(club.ID))
        );
        Assert.Equal((ClubKitStyle.Hoops, "D3202E"), (Club.GetKitStyle(club.KitID), club.HomeColour1));

        // Changes that the user tries out but does not confirm are dropped.
        Press("EditClub", "Badge", "FFE14D");
        // Who saves the career and leaves the game does not keep them either.
        string? said = window.Test.Modals.ConfirmCloseApp().Node<RichText>("BottomPanel/ModalText").Text;
        Assert.Contains("Your changes will be lost", said);
        Press("CancelBtn", "BackBtn", "ConfirmBtn");
        string before = Badge();
        Press("EditClub", "Badge", "FFE14D", "ConfirmBtn");
        Assert.NotEqual(before, Badge());
        Assert.Equal(Constants.CLUB_OVERVIEW_SCREEN, UI.GetInstance().g_currentscreen);
        // There is no board yet that could trust him.
        Assert.DoesNotContain(Translation.GetText("board-confidence"), TestWindow.TextsOf(UI.GetInstance().Frame));
        Assert.DoesNotContain(Tutorials.Of(Constants.BOARD_SCREEN)!.Pages, page => page.Text.Name == "tut-definition-C2-b");
    }

    [AvaloniaFact]
    public void TheCrossInTheCornerAsksBeforeItThrowsANewClubAway()
    {
        var game = new GameWindow(new Border());
        bool closed = false;
        game.Closed += (_, _) => closed = true;
        game.Show();
        Wait(CreateClubScreen.Open());
        var stage = (Stage)game.Content!;
        ((TextBox)stage.FindShown("ClubName")!).Text = "Fenwold Rovers";
        window.Test.Settle();
        game.Close();
        Assert.False(closed);
        Assert.NotNull(stage.ModalController.Top);
        // A club that was founded is a career, which asks by itself, and one that nobody has begun is no loss.
        stage.ModalController.CloseModal();
        stage.Page.Show(new Border());
        game.Close();
        Assert.True(closed);
    }

    /// <summary>The disk may be full. Here, a folder stands where the game wants to put a file.</summary>
    [AvaloniaFact]
    public void WhoCannotBeginIsToldAndCanTryAgain()
    {
        string taken = DataFolder.PathOf(SQLiteDataService.StaticDatabaseFilename);
        Directory.CreateDirectory(taken);
        Wait(CreateClubScreen.Open());
        Assert.Empty(window.Test.Stage.Busy.Children);
        Press("ConfirmBtn");
        Assert.False(window.Test.Modals.IsModalDisplayed);
        Directory.Delete(taken);
        Wait(CreateClubScreen.Open());
        Assert.True(Has("ClubName"));
    }

    /// <summary>In the new season the club may already stand where its investor wanted it.</summary>
    [AvaloniaFact]
    public void BesideAnAimOfLastSeasonStandsThePlaceOfThatSeason()
    {
        CareerWindow.Begin();
        var club = Game.CurrentUserClubData!;
        string season = Season.GetCurrentSeasonID();
        var table = club.League.ClubIDs.Where(id => id != club.ID).ToList();
        table.Insert(8, club.ID);
        Season.CreateOrGetSeasonLog(club.AssociationID, Season.GetPreviousSeasonID(season)).Leagues[0].AllLeaguePositions = table;
        var aim = new CompClubObjective
        {
            SubType = ClubObjectiveSubType.FinishTopPercent,
            CompID = club.LeagueID,
            PositionRequired = 6,
            EndSeasonID = Season.GetStartYear(season),
            Failed = true,
        };
        var shown = new ObjectiveView(aim);
        Assert.Equal(
            (Helpers.GetOrdinalString(9, false), Translation.GetText("objective-missed-before")),
            (shown.Now, shown.Deadline().Text)
        );
    }

    [AvaloniaFact]
    public void ACareerThatIsOverGoesOnWhenThereIsMoneyAgain()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        game.IsCreateClubSave = true;
        (game.CaCGameOverManager.InWarningState, game.CaCGameOverManager.Deadline) = (true, game.CurrentDate);
        game.CurrentManagedClub.Balance = -1;

        var today = game.CurrentDate;
        window.Continue(hub);
        Assert.Equal((today, true), (game.CurrentDate, Has("GameOverModal")));
        // He can still go back to what he has saved, but is asked first.
        Press("ExitBtn", "CancelBtn");
        Assert.Same(game, Game.instance);
        // The shop, where he can get the money, opens over the dialog. The less the club owes, the less it costs to save it.
        game.CurrentManagedClub.Balance = -50_000_000;
        window.Test.Settle();
        string? dear = Price();
        game.CurrentManagedClub.Balance = -1;
        window.Test.Settle();
        Assert.NotEqual(dear, Price());
        Press("CashProduct");
        game.CurrentManagedClub.Balance = 1;
        window.Test.Settle();
        Assert.False(window.Test.Modals.IsModalDisplayed);
        window.Continue(hub);
        Assert.NotEqual(today, game.CurrentDate);

        string? Price() => ((Button)window.Test.Stage.FindShown("CashProduct")!).Content as string;
    }

    private static string Badge() => Game.GetInstance().CurrentManagedClub.CacData.BadgeData.BadgePrimCol;

    private void Wait(Task task)
    {
        while (!task.IsCompleted)
            window.Test.Settle();
        window.Test.Settle();
    }

    private bool Has(string id) => window.Test.Stage.FindShown(id) != null;

    private string? Text(string id) => ((TextBox)window.Test.Stage.FindShown(id)!).Text;

    private void Type(string id, string text)
    {
        var field = (TextBox)window.Test.Stage.FindShown(id)!;
        field.Focus();
        field.SelectAll();
        window.Test.Window.KeyTextInput(text);
        window.Test.Settle();
    }

    private void Press(params string[] ids)
    {
        foreach (string id in ids)
        {
            switch (window.Test.Modals.Top?.FindShown(id) ?? window.Test.Stage.FindShown(id))
            {
                case Tab tab:
                    ((Tabs)tab.Parent!).SelectedItem = tab;
                    break;
                case Button button:
                    button.Press();
                    break;
                default:
                    Assert.Fail($"There is no {id}.");
                    break;
            }
            window.Test.Settle();
        }
    }
}

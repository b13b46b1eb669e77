using System.Diagnostics;
using System.Runtime.CompilerServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class CareerTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void ContinueLeadsFromTheFirstDayThroughTheFirstMatch()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var first = FixtureListHelpers.GetNextFixtureForTeam(game.CurrentManagedClubId, GameMode.Club)!.fixture;

        List<int> seen = [];
        bool hasStayedAtHome = false;
        List<int> backFromReport = [];
        for (int presses = 0; presses < 60 && !(first.IsPlayed && IsBetweenMatches(hub.g_currentscreen)); presses++)
        {
            // After the first friendly the club is invited to tournaments.
            hasStayedAtHome |= window.Continue(hub);
            if (seen.LastOrDefault() != hub.g_currentscreen)
                seen.Add(hub.g_currentscreen);
            if (hub.g_currentscreen == Constants.MATCH_REPORT_SCREEN && backFromReport.Count == 0)
                backFromReport.AddRange(game.App.screenStack.Select(page => (int)page.ScreenID));
        }

        Assert.True(first.IsPlayed);
        Assert.True(hasStayedAtHome);
        Assert.Equal("19 14 34 209 35 19", Pages(seen));
        // The way back from the report skips the pages of the match that is over.
        Assert.Equal("35", Pages(backFromReport));

        // A message or the week's training may stop the user before he reaches his club's page.
        static bool IsBetweenMatches(int screen) =>
            screen is Constants.CLUB_OVERVIEW_SCREEN or Constants.INBOX_SCREEN or Constants.TRAINING_DRILLS_SCREEN;
        static string Pages(List<int> screens) => string.Join(' ', screens.Where(screen => !IsBetweenMatches(screen)));
    }

    /// <summary>Who saves and quits while the dialog is open has learned nothing yet, and sees it again.</summary>
    [AvaloniaFact]
    public void AManagerLearnsFromAMatchWhenHeGoesOn()
    {
        var hub = CareerWindow.Begin();
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        int before = profile.ManagerXP;
        LevelUpScreen.PlayedFix = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        hub.TeachManager();
        hub.TeachManager();
        Assert.Equal((1, false, before), (window.Test.Modals.numModals, LevelUpScreen.AwardedXP, profile.ManagerXP));
        window.Test.Settle();
        ((Button)window.Test.Modals.Top!.FindShown("ContinueButton")!).Press();
        Assert.True(LevelUpScreen.AwardedXP && profile.ManagerXP > before);

        // If the game ends now, what the new level brings waits for him.
        ModalController.Instance.CloseAllModals();
        OpenCareer.Show();
        window.Test.Settle();
        ((Button)window.Test.Modals.Top!.FindShown("RewardsContinueButton")!).Press();
        window.Test.Settle();
        Assert.False(UserManagerProfileController.CanLevelUp());
    }

    /// <summary>The mouse gives the focus to whatever it presses. Only who has gone there by keys presses it with Space, too.</summary>
    [AvaloniaFact]
    public void SpaceMeansContinueWhateverTheMouseHasPressed()
    {
        var hub = CareerWindow.Begin();
        int presses = 0;
        hub.Frame.Node<Button>("ContinueBtn").OnPress(() => presses++);
        List<string> deaf = [];
        foreach (int screen in new int[] { Constants.SQUAD_LIST_SCREEN, Constants.TACTICS_SCREEN, Constants.TRAINING_DRILLS_SCREEN })
        {
            Open(screen);
            foreach (var kind in Pressed().Select(part => part.GetType()).Distinct().ToList())
            {
                Open(screen);
                window.Test.Click(Pressed().Last(part => part.GetType() == kind));
                int before = presses;
                window.Test.Press(PhysicalKey.Space);
                if (presses == before)
                    deaf.Add($"{screen} {kind.Name}");
            }
        }
        Assert.Equal("", string.Join(", ", deaf));

        void Open(int screen)
        {
            hub.ChangeScreen(screen, forceRedraw: true);
            window.Test.Settle();
        }

        IEnumerable<Control> Pressed() =>
            hub
                .Frame.GetVisualDescendants()
                .OfType<Control>()
                .Where(part =>
                    part
                        is { Focusable: true, IsEffectivelyVisible: true, IsEffectivelyEnabled: true }
                            and not (Button or TextBox or ComboBox)
                );
    }

    [AvaloniaFact]
    public void WhoeverBeginsToPlayTodayIsTakenToHisFirstMatch()
    {
        Settings.DeleteKey(CareerBuild.Landed);
        CustomerDataController.CustomerDataHolder.Userdata.RegistrationDate = CustomerDataController.ServerTime.ToTimestamp();
        WorldLoader.Load();
        var choice = new ClubChoice();
        choice.SelectContinent(0);
        CareerBuild.Start(choice);
        window.Test.Settle();
        ((Button)window.Test.Modals.Top!.FindShown("BtnSave")!).Press();
        var clock = Stopwatch.StartNew();
        while (UI.Current is not { IsBusy: false, g_currentscreen: Constants.TACTICS_SCREEN })
        {
            Assert.True(clock.Elapsed.TotalSeconds < 60);
            window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void KeysAloneLeadThroughTheFirstDays()
    {
        TutorialController.ClearTutorialHistory();
        TutorialController.AreOn = true;
        var hub = CareerWindow.Begin();
        window.Test.Pass(.5);
        // The first page has a tutorial, which is closed by the keyboard like all others.
        while (ModalController.Instance.IsModalDisplayed)
            Press(PhysicalKey.Enter);
        Press(PhysicalKey.ArrowRight);
        for (int i = 0; i < 10 && !Node.Find("SideBar/squad")!.IsFocused; i++)
            Press(PhysicalKey.ArrowDown);
        Press(PhysicalKey.Enter);
        Assert.Equal(Constants.SQUAD_LIST_SCREEN, hub.g_currentscreen);
        Press(PhysicalKey.Escape);
        var first = Game.GetInstance().CurrentDate;
        Press(PhysicalKey.Space);
        Assert.True(Game.GetInstance().CurrentDate > first);

        void Press(PhysicalKey key)
        {
            window.Test.Press(key);
            do window.Test.Pass(.5);
            while (hub.IsBusy);
        }
    }

    /// <summary>The reward and the calendar both change the manager's profile, and saving the account reads all of it.</summary>
    [AvaloniaFact]
    public void TheAccountAnswersWhenTheCalendarStandsStill()
    {
        var hub = CareerWindow.Begin();
        string events = "";
        var days = hub.Work(() =>
        {
            CustomerDataController.GiveChallengeReward("title", credits => events += $", {credits} credits");
            // Long enough for a reward that does not wait for the calendar.
            Dispatcher.UIThread.Invoke(() => { }, DispatcherPriority.ContextIdle);
            events += "days";
        });
        while (!days.IsCompleted)
            window.Test.Settle();
        window.Test.Settle();
        Assert.Equal($"days, {CustomerDataController.CustomerDataHolder.Metadata.ObjectiveCredits} credits", events);
    }

    [AvaloniaTheory]
    [InlineData(Constants.LEAGUE_TABLE_SCREEN)]
    [InlineData(Constants.SCHEDULE_GRID_SCREEN)]
    public void BackLeadsToTheWeekOrMonthThatTheUserHadTurnedTo(int screen)
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(screen);
        window.Test.Settle();
        Shown().Turned = 1;
        List().Offset = new Vector(0, double.MaxValue);
        window.Test.Settle();
        var end = List().Offset;
        hub.OpenClub(Game.CurrentUserClubData!.League.ClubIDs.First(club => club != Game.GetCurrentUserClubID()));
        window.Test.Settle();
        hub.BackButton();
        window.Test.Settle();
        Assert.Equal((1, end), (Shown().Turned, List().Offset));

        ITurned Shown() => hub.Frame.GetVisualDescendants().OfType<ITurned>().Single();

        ScrollViewer List() => hub.Frame.GetVisualDescendants().OfType<ScrollViewer>().MaxBy(view => view.Extent.Height)!;
    }

    /// <summary>The table has fewer headings in a narrow window.</summary>
    [AvaloniaFact]
    public void TheKeysStayInTheirRowWhenTheWindowIsResized()
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.LEAGUE_TABLE_SCREEN);
        window.Test.Settle();
        hub.Frame.GetVisualDescendants().OfType<Table>().First().FocusFirst();
        window.Test.Press(PhysicalKey.ArrowDown);
        window.Test.Window.Width = 1280;
        window.Test.Settle();
        var row = Assert.IsType<RowItem>(window.Test.Window.FocusManager!.GetFocusedElement());
        Assert.Equal(1, ItemsControl.ItemsControlFromItemContainer(row)!.IndexFromContainer(row));
    }

    /// <summary>The search looks at a few players in each frame, and the calendar adds players to the world.</summary>
    [AvaloniaFact]
    public void ASearchRestsWhileTheDaysPass()
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.SEARCH_SCREEN);
        window.Test.Settle();
        ((Button)hub.Frame.FindShown("GK")!).Press();
        ((Button)hub.Frame.FindShown("SearchBtn")!).Press();
        var days = hub.Work(() =>
        {
            Dispatcher.UIThread.Invoke(() => Routines.Current.Frame(.1));
            var everybody = Game.GetInstance().g_PlayerData;
            everybody[everybody.Keys.Max() + 1] = everybody.Values.First();
        });
        while (!days.IsCompleted)
            window.Test.Settle();
        Assert.True(days.IsCompletedSuccessfully, $"{days.Exception}");
        var page = hub.Frame.GetVisualDescendants().OfType<PlayerSearchPage>().Single();
        for (int frames = 0; frames < 1000 && page.Choice is not (SearchTab.Found, _, _, _); frames++)
            window.Test.Pass(1 / 30.0);
        Assert.True(page.Choice is (SearchTab.Found, _, List<PlayerData> { Count: > 0 }, _));
    }

    /// <summary>A static field that refers to a career, or to one of its pages, keeps the whole world in memory.</summary>
    [AvaloniaFact]
    public void ACareerThatIsLeftIsLetGo()
    {
        var career = LookAndLeave();
        for (int tries = 0; tries < 50 && career.IsAlive; tries++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            window.Test.Pass(.1);
        }
        Assert.False(career.IsAlive);

        // In a method of its own, since a local variable would keep the career in memory as well.
        [MethodImpl(MethodImplOptions.NoInlining)]
        WeakReference LookAndLeave()
        {
            var hub = CareerWindow.Begin();
            foreach (int screen in Enumerable.Range(1, 300).Where(hub.Registry.Has))
            {
                hub.ChangeScreen(screen);
                window.Test.Settle();
            }
            var open = new WeakReference(Game.instance);
            LeaveCareer.ExitGame();
            return open;
        }
    }

    /// <summary>
    /// Pages stay as long as the career is open. A page that refers to a single control it has shown keeps all of them, pictures included.
    /// </summary>
    [AvaloniaFact]
    public void PagesThatAreLeftLetGoOfWhatTheyHaveShown()
    {
        var shown = LookAtAll();
        for (int tries = 0; tries < 50 && Kept() != ""; tries++)
        {
            GC.Collect();
            GC.WaitForPendingFinalizers();
            window.Test.Pass(.1);
        }
        Assert.Equal("", Kept());

        // The squad's tables are used again, and the tactics board remembers what the user has chosen on it.
        string Kept() =>
            string.Join(
                ' ',
                shown
                    .Where(page => page.Screen is not (Constants.SQUAD_LIST_SCREEN or Constants.TACTICS_SCREEN) && page.Content.IsAlive)
                    .Select(page => page.Screen)
            );

        [MethodImpl(MethodImplOptions.NoInlining)]
        List<(int Screen, WeakReference Content)> LookAtAll()
        {
            var hub = CareerWindow.Begin();
            List<(int, WeakReference)> seen = [];
            foreach (int screen in Enumerable.Range(1, 300).Where(hub.Registry.Has).Where(screen => hub.Registry.PageFor(screen) == screen))
            {
                hub.ChangeScreen(screen);
                window.Test.Settle();
                if (hub.Frame.GetVisualDescendants().OfType<GamePage>().Single() is { Children: [var content, ..] })
                    seen.Add((screen, new WeakReference(content)));
            }
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            window.Test.Settle();
            return seen;
        }
    }

    [AvaloniaFact]
    public void LookingAtEveryPageAndTabChangesNothing()
    {
        var hub = CareerWindow.Begin();
        // The next academy players come today, but not before their hour.
        Game.GetInstance().g_youthManager.NextYouthIntakeDate = Game.GetInstance().CurrentDate;
        window.Test.Settle();
        string before = State();

        List<string> changing = [];
        foreach (int screen in Enumerable.Range(1, 300).Where(hub.Registry.Has).Where(screen => hub.Registry.PageFor(screen) == screen))
        {
            hub.ChangeScreen(screen);
            window.Test.Settle();
            // A press on a tab may replace the other tabs.
            for (int at = 0; Strips().ElementAtOrDefault(at) is { } strip; at++)
            for (int tab = 0; tab < strip.ItemCount; tab++)
            {
                strip.SelectedIndex = tab;
                window.Test.Settle();
            }
            string after = State();
            if (after != before)
                changing.Add($"{screen}");
            before = after;
        }

        Assert.Empty(changing);

        List<Tabs> Strips() =>
            hub.Frame.GetVisualDescendants().OfType<Tabs>().Where(tabs => !tabs.GetVisualAncestors().OfType<TopBar>().Any()).ToList();

        static string State() => $"{CareerFingerprint.Of(Game.GetInstance())} {Game.GetInstance().Random.GetSeed()} {Game.Rand.GetSeed()}";
    }
}

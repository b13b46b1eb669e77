using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class FrameTests : IDisposable
{
    private const int Home = Constants.CLUB_OVERVIEW_SCREEN,
        Squad = Constants.SQUAD_LIST_SCREEN,
        Table = Constants.LEAGUE_TABLE_SCREEN,
        Preview = Constants.MATCH_PREVIEW_SCREEEN,
        OtherClub = Constants.UNMANAGED_OVERVIEW_SCREEN,
        Player = Constants.PLAYER_PROFILE_SCREEN,
        Missing = Constants.SHOP_HOME_SCREEN;

    private readonly TestWindow window;
    private readonly UI hub;

    public FrameTests()
    {
        Game.instance = new Game();
        window = new TestWindow();
        hub = new UI(new ScreenRegistry(typeof(Plain)));
        window.Stage.Page.Show(hub.Frame);
    }

    public void Dispose()
    {
        UI.Close();
        Game.instance = null;
        window.Dispose();
    }

    [AvaloniaFact]
    public void ResultsCanBeReadWhileTheCareerIsSaved()
    {
        var cover = new CalendarCover();
        cover.Begin("");
        cover.ShowMatches(new PassingDay("", IsPlayed: true, Seconds: 2, []));
        cover.End();
        cover.Begin("");
        cover.End();
        window.Pass(1);
        Assert.True(cover.IsVisible);
        window.Pass(1.5);
        Assert.False(cover.IsVisible);
    }

    // Pages opened one after the other, "b" for a step back; then the page that is shown, and the pages left to go back to.
    [AvaloniaTheory]
    [InlineData("4 9 77", 77, "4 9 77")]
    [InlineData("4 9 77 b", 9, "4 9")]
    [InlineData("4 9 77 b 34", 34, "4 9 34")]
    [InlineData("4 9 9 9", 9, "4 9")]
    [InlineData("4 9 77 4", 4, "4")]
    [InlineData("4 9 8", 4, "4 9")]
    [InlineData("4 9 b b", 4, "4")]
    public void BackLeadsThroughThePagesThatWereSeen(string steps, int shown, string left)
    {
        foreach (string step in steps.Split(' '))
        {
            if (step == "b")
                window.Press(PhysicalKey.Escape);
            else
                hub.ChangeScreen(int.Parse(step));
            window.Pass(.5);
        }

        Assert.Equal(shown, hub.g_currentscreen);
        Assert.Equal(left, string.Join(' ', Game.GetInstance().App.screenStack.Select(entry => entry.ScreenID)));
    }

    /// <summary>A tutorial leaves the ways to other pages open, but not while it lies over a question.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATutorialOverAQuestionKeepsTheUserThere(bool isAsked)
    {
        hub.ChangeScreen(Home);
        if (isAsked)
            window.Modals.ShowConfirmModal("", "", () => { });
        window.Modals.ShowTutorialModal([new("One", TutorialPosition.MiddleCentre)], "Bids", overAnotherModal: isAsked);
        window.Pass(1);
        window.Click(hub.Frame.Node("ContinueBtn"));
        Assert.Equal(isAsked ? 2 : 0, window.Modals.numModals);
    }

    [AvaloniaTheory]
    [InlineData(true, Squad)]
    [InlineData(false, Table)]
    public void TheRailWithItsWordsGoesByEscapeAndWithThePage(bool byEscape, int shown)
    {
        hub.ChangeScreen(Squad);
        hub.Frame.ToggleSideBar();
        if (byEscape)
            window.Press(PhysicalKey.Escape);
        else
            hub.ChangeScreen(Table);
        Assert.Null(hub.Frame.FindDescendantOfType<SideBarSheet>());
        Assert.Equal(shown, hub.g_currentscreen);
    }

    [AvaloniaFact]
    public void EscapeTakesBackWhatWasTypedBeforeItLeavesThePage()
    {
        hub.ChangeScreen(Home);
        hub.ChangeScreen(Squad);
        window.Pass(.5);
        var search = hub.Frame.FindDescendantOfType<TextBox>()!;
        search.Focus();
        search.Text = "Rovers";
        window.Press(PhysicalKey.Escape);
        Assert.Equal(("", Squad), (search.Text, hub.g_currentscreen));
        window.Press(PhysicalKey.Escape);
        Assert.Equal(Home, hub.g_currentscreen);
    }

    [AvaloniaFact]
    public void TheCrossInTheCornerAsksBeforeItClosesACareer()
    {
        var game = new GameWindow(new Border());
        bool closed = false;
        game.Closed += (_, _) => closed = true;
        game.Show();
        game.Close();
        Assert.False(closed);
        // After "Cancel" it asks again.
        ((Stage)game.Content!).ModalController.CloseModal();
        game.Close();
        // The second half of a double click.
        game.Close();
        Assert.False(closed);
        Thread.Sleep(1100);
        game.Close();
        Assert.True(closed);
    }

    [AvaloniaFact]
    public void NothingIsDrawnAfterACareerWasLeftInASmallWindow()
    {
        window.Window.Width = 1280;
        window.Settle();
        hub.ChangeScreen(Home);
        window.Pass(.5);
        int before = Plain.Drawn;
        UI.Close();
        window.Stage.Page.Show(new Border());
        window.Pass(1);
        Assert.Equal(before, Plain.Drawn);
    }

    [AvaloniaFact]
    public void BackBringsThePageWithWhatItWasAbout()
    {
        hub.ChangeScreen(Home);
        hub.ChangeScreen(Table, "second division");
        hub.ChangeScreen(Squad);

        hub.BackButton();

        Assert.Equal("second division", Plain.Last);
    }

    [AvaloniaTheory]
    [InlineData(1920)]
    [InlineData(1280)]
    public void BackReturnsToTheSameTabAndRow(double width)
    {
        window.Window.Width = width;
        window.Settle();
        var pages = new UI(new ScreenRegistry(typeof(Plain), typeof(Long)));
        window.Stage.Page.Show(pages.Frame);
        pages.ChangeScreen(Home);
        pages.ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN);
        window.Pass(.5);
        pages.Frame.FindDescendantOfType<Long>()!.FindDescendantOfType<Tabs>()!.SelectedIndex = 1;
        window.Pass(.5);
        var before = Long.Shown!;
        before.SortBy("Number", falling: true);
        before.ScrollTo(before.Order[500]);
        window.Pass(.5);
        double offset = OffsetOf(before);
        Assert.True(offset > 0);
        pages.ChangeScreen(OtherClub, "Rovers");
        window.Pass(.5);

        pages.BackButton();
        window.Pass(.5);

        Assert.NotSame(before, Long.Shown);
        Assert.Equal((offset, before.Order[0]), (OffsetOf(Long.Shown!), Long.Shown!.Order[0]));

        static double OffsetOf(Control table) => table.GetVisualDescendants().OfType<ScrollViewer>().First().Offset.Y;
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoResizesTheWindowOrSavesStaysOnHisTab(bool saves)
    {
        var pages = new UI(new ScreenRegistry(typeof(Long)));
        window.Stage.Page.Show(pages.Frame);
        pages.ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN);
        window.Pass(.5);
        pages.Frame.FindDescendantOfType<Long>()!.FindDescendantOfType<Tabs>()!.SelectedIndex = 1;
        window.Pass(.5);
        var before = Long.Shown;

        if (saves)
            for (var save = pages.Work(() => { }, "saving"); !save.IsCompleted; )
                window.Settle();
        else
            window.Window.Width = 1280;
        window.Pass(.5);

        Assert.NotSame(before, Long.Shown);
        Assert.Equal(1, pages.Frame.FindDescendantOfType<Long>()!.FindDescendantOfType<Tabs>()!.SelectedIndex);
    }

    [AvaloniaFact]
    public void WhoGoesByKeysComesBackToTheSameRow()
    {
        var pages = new UI(new ScreenRegistry(typeof(Plain), typeof(Long)));
        window.Stage.Page.Show(pages.Frame);
        pages.ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN);
        window.Pass(.5);
        pages.Frame.FindDescendantOfType<Long>()!.FindDescendantOfType<Tabs>()!.SelectedIndex = 1;
        window.Pass(.5);
        Long.Shown!.FocusFirst();
        window.Press(PhysicalKey.ArrowDown);
        window.Press(PhysicalKey.ArrowDown);
        pages.ChangeScreen(OtherClub, "Rovers");
        window.Pass(.5);

        window.Press(PhysicalKey.Escape);
        window.Pass(.5);
        window.Press(PhysicalKey.ArrowDown);

        Assert.Equal("1003", (window.Window.FocusManager!.GetFocusedElement() as ListBoxItem)?.DataContext);
    }

    [AvaloniaFact]
    public void AListOverAPageIsThereAgainWhenTheUserComesBackFromOneOfItsPlayers()
    {
        hub.ChangeScreen(Home);
        hub.ChangeScreen(Table);
        ModalController.Instance.ShowPlayerStatModal(StatsViews.Goals, []);
        var list = ModalController.Instance.Top;

        Links.Player(7);
        window.Pass(.5);
        Assert.Equal((Player, null), (hub.g_currentscreen, ModalController.Instance.Top));

        hub.BackButton();
        window.Pass(.5);
        Assert.Equal((Table, list), (hub.g_currentscreen, ModalController.Instance.Top));
    }

    /// <summary>A trackpad reports its moves in small steps.</summary>
    [AvaloniaFact]
    public void ASidewaysMoveOrControlAndTabLeadToTheNextTab()
    {
        var pages = new UI(new ScreenRegistry(typeof(Plain), typeof(Long)));
        window.Stage.Page.Show(pages.Frame);
        pages.ChangeScreen(Table);
        List<int> shown = [];
        foreach (double piece in (double[])[-.5, .5])
        {
            for (int pieces = 0; pieces < 10; pieces++)
                window.Window.MouseWheel(new Point(900, 30), new Vector(piece, 0));
            window.Pass(.5);
            shown.Add(pages.g_currentscreen);
        }
        window.Press(PhysicalKey.Tab, RawInputModifiers.Control);
        shown.Add(pages.g_currentscreen);
        window.Press(PhysicalKey.Tab, RawInputModifiers.Control | RawInputModifiers.Shift);
        shown.Add(pages.g_currentscreen);
        Assert.Equal([Constants.LEAGUE_HISTORY_SCREEN, Table, Constants.LEAGUE_HISTORY_SCREEN, Table], shown);
    }

    [AvaloniaFact]
    public void AClubInTheRowOfAPlayerLeadsToTheClub()
    {
        hub.ChangeScreen(Home);
        List<string> rowsPressed = [];
        var table = new Table<string>([
            Columns.Text<string>("Name", "Squad-Name", 200, name => name),
            Columns.Of<string, ClubCell>(
                "Club",
                "Squad-Club",
                200,
                (cell, _) => cell.Show(new ClubLook(7, "Rovers", "#ffffff", "#000000")),
                make: () => new ClubCell { IsLink = true }
            ),
        ])
        {
            Items = ["Smith"],
        };
        table.OnRowPress<string>(rowsPressed.Add);
        window.Stage.Page.Show(table);
        window.Pass(1);

        window.Click(table.GetVisualDescendants().OfType<ClubCell>().Single());
        Assert.Equal((OtherClub, 0), (hub.g_currentscreen, rowsPressed.Count));

        window.Click(table.GetVisualDescendants().OfType<TextBlock>().Single(text => text.Text == "Smith"));
        Assert.Equal(["Smith"], rowsPressed);
    }

    [AvaloniaFact]
    public void BackLeadsThroughEveryClubThatWasLookedAt()
    {
        hub.ChangeScreen(Home);
        hub.ChangeScreen(OtherClub, "Rovers", forceRedraw: true);
        hub.ChangeScreen(OtherClub, "United", forceRedraw: true);
        hub.ChangeScreen(OtherClub, "United", forceRedraw: true);
        hub.ChangeScreen(Squad);

        List<object?> seen = [];
        for (int steps = 0; steps < 3; steps++)
        {
            hub.BackButton();
            seen.Add(Plain.Last);
        }
        Assert.Equal(["United", "Rovers", null], seen);
    }

    [AvaloniaFact]
    public void NothingTouchesTheWorldWhileAWorkerHasIt()
    {
        hub.ChangeScreen(Home);
        using var isDone = new ManualResetEventSlim();
        var work = hub.Work(() => isDone.Wait());

        // An action that fails does not hold up the others.
        hub.WhenFree(() => throw new InvalidOperationException());
        hub.ChangeScreen(Squad);
        window.Press(PhysicalKey.Escape);
        Assert.Equal(Home, hub.g_currentscreen);

        isDone.Set();
        while (!work.IsCompleted)
            window.Settle();
        Assert.Equal(Squad, hub.g_currentscreen);
    }

    [AvaloniaFact]
    public void OnlyWhatExistsCanBeOpened()
    {
        hub.ChangeScreen(Home);
        window.Settle();
        Assert.NotNull(hub.Frame.FindShown("SideBar/squad"));
        Assert.Null(hub.Frame.FindShown("SideBar/finances"));

        var button = new Button();
        hub.Link(button, Missing, hides: true);
        Assert.False(button.IsVisible);
        hub.Link(button, Preview, hides: true);
        Assert.True(button.IsVisible);
    }

    [AvaloniaTheory]
    [InlineData(FlowPosition.Off, Home, false, 20, "Continue", "Match: Saturday 17:00")]
    [InlineData(FlowPosition.Off, Home, false, 27, "Continue", "Match: Sunday")]
    [InlineData(FlowPosition.Off, Home, false, 200, "Continue", "Match: Sun 22 Nov 05:00")]
    [InlineData(FlowPosition.Off, Home, false, 9600, "Continue", "Match: 18 Dec 2027 21:00")]
    [InlineData(FlowPosition.Off, Home, false, -20, "Continue", "until there’s news")]
    [InlineData(FlowPosition.Off, Home, false, 160, "Continue", "Match: Fri 20 Nov 13:00")]
    [InlineData(FlowPosition.Off, Home, false, 20, "Continue", "Name the squad: Sat", 12)]
    [InlineData(FlowPosition.Off, Home, true, 20, "Respond", "A message is waiting")]
    [InlineData(FlowPosition.Tactics, Constants.TACTICS_SCREEN, true, 0, "Continue", "to the preview")]
    [InlineData(FlowPosition.Tactics, Home, false, 0, "Continue", "to the tactics")]
    [InlineData(FlowPosition.TypeSelectA, Home, false, 0, "Continue", "to the preview")]
    [InlineData(FlowPosition.TypeSelectA, Preview, false, 0, "Continue", "to the match")]
    [InlineData(FlowPosition.Fixtures, Home, false, 0, "Continue", "to today’s matches")]
    [InlineData(FlowPosition.Fixtures, Constants.MATCHDAY_RESULTS_SCREEN, false, 0, "Continue", "to the tactics")]
    [InlineData(FlowPosition.Fixtures, Home, false, 20, "Continue", "to the other results")]
    [InlineData(FlowPosition.BringUptodate, Home, false, 0, "Continue", "to the other results")]
    public void ContinueSaysWhereItLeads(
        FlowPosition flow,
        int screen,
        bool isAnswerWanted,
        int hoursToMatch,
        string text,
        string next,
        int? hoursToSquad = null
    )
    {
        var now = new DateTime(2026, 11, 13, 21, 0, 0);

        var squadDue = hoursToSquad is { } hours ? now.AddHours(hours) : (DateTime?)null;
        Assert.Equal(
            new ContinueState(text, next),
            ContinueState.Of(flow, screen, isAnswerWanted, now, now.AddHours(hoursToMatch), squadDue: squadDue)
        );
    }

    [AvaloniaTheory]
    [InlineData(FlowPosition.Off, 20, null, "Ashford: Sat 17:00")]
    [InlineData(FlowPosition.Off, 160, null, "Ashford: Fri 20 Nov")]
    [InlineData(FlowPosition.Off, 200, null, "Ashford: Sun 22 Nov")]
    [InlineData(FlowPosition.Off, 20, 12, "Squad: Serbia")]
    [InlineData(FlowPosition.Fixtures, 0, null, "Match: Ashford")]
    public void WhoLeadsTwoTeamsReadsWhichIsMeant(FlowPosition flow, int hoursToMatch, int? hoursToSquad, string next)
    {
        var now = new DateTime(2026, 11, 13, 21, 0, 0);
        DateTime? squadDue = hoursToSquad is { } hours ? now.AddHours(hours) : null;
        var state = ContinueState.Of(flow, Home, false, now, now.AddHours(hoursToMatch), squadDue: squadDue, teams: ("Ashford", "Serbia"));
        Assert.Equal(next, state.Next);
    }

    [Screen(Constants.LEAGUE_HISTORY_SCREEN)]
    private sealed class Long : GamePage
    {
        private static readonly string[] rows = [.. Enumerable.Range(1000, 1000).Select(number => $"{number}")];

        public static Table<string>? Shown { get; private set; }

        /// <summary>The table is on the second tab.</summary>
        protected override Control Draw(bool compact)
        {
            var tabs = new Tabs
            {
                ItemsSource = new[] { "Few", "Many" },
                SelectedIndex = 0,
                [DockPanel.DockProperty] = Dock.Top,
            };
            var body = new Decorator();
            tabs.SelectionChanged += (_, _) =>
                body.Child = Shown = new Table<string>([Columns.Text<string>("Number", "Squad-Number", 80, row => row)]) { Items = rows };
            return new DockPanel { Children = { tabs, body } };
        }
    }

    [
        Screen(Home),
        Screen(Squad),
        Screen(Table),
        Screen(Preview, IsFullWindow = true),
        Screen(OtherClub, IsAboutOne = true),
        Screen(Player, IsAboutOne = true),
        Screen(Constants.TRANSFER_PLAYER_SEARCH_SCREEN)
    ]
    private sealed class Plain : GamePage
    {
        public static object? Last { get; private set; }

        public static int Drawn { get; private set; }

        protected override Control Draw(bool compact)
        {
            Last = Subject;
            Drawn++;
            return new Panel();
        }
    }
}

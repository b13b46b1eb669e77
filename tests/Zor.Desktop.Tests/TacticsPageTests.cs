using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using ME;

namespace Zor.Desktop.Tests;

public sealed class TacticsPageTests : IDisposable
{
    private readonly CareerWindow window = new();

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void TheUsersOwnWayToPlayComesBackAfterAReadyMadeOne()
    {
        var hub = CareerWindow.Begin();
        var inst = TacticsController.MainSceneTactics.inst!;
        Open(Constants.TACTICS_SCREEN);
        inst.width.value = 3;
        TacticsController.KeepOwnWay();

        ShowPresets();
        Press("strat-holdball");
        Assert.Equal(1, inst.width.value);
        Open(Constants.TRAINING_SCREEN);
        Open(Constants.TACTICS_SCREEN);
        ShowPresets();
        Assert.Contains("chosen", hub.Frame.Node<Button>("strat-holdball").Classes);
        Press("strat-custom");

        Assert.Equal(3, inst.width.value);

        void Open(int screen)
        {
            hub.ChangeScreen(screen);
            window.Test.Settle();
        }

        void ShowPresets()
        {
            hub.Frame.Node<Tabs>("InstructionTabs").SelectedIndex = 4;
            window.Test.Settle();
        }

        void Press(string id)
        {
            hub.Frame.Node<Button>(id).Press();
            window.Test.Settle();
        }
    }

    /// <summary>Two saved ones may differ in their instructions only, and one that nobody has saved must not be gone after a look.</summary>
    [AvaloniaFact]
    public void EveryFormationInTheListCanBeChosen()
    {
        var hub = CareerWindow.Begin();
        var inst = TacticsController.MainSceneTactics.inst!;
        foreach (int slot in CustomFormationController.CustomFormationIDs)
        {
            inst.width.value = (byte)(slot - FormationData.CustomFormationID1 + 1);
            CustomFormationController.Keep(slot);
        }
        // One of the formations that only the assistant chooses.
        TacticsController.SetFormationID(2);
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        window.Test.Settle();
        int count = Formations().Choices.Count;
        for (int index = count - 1; index >= 0; index--)
        {
            Formations().Choose(index);
            window.Test.Settle();
            Assert.Equal((count, index), (Formations().Choices.Count, Formations().SelectedIndex));
        }

        ChoiceBox Formations() => hub.Frame.Node<ChoiceBox>("FormationButton");
    }

    /// <summary>The page is drawn anew for each formation. Without the focus, Space would then let the days pass.</summary>
    [AvaloniaFact]
    public void WhoeverChoosesAFormationByKeysCanChooseTheNextRightAway()
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        window.Test.Settle();
        var first = Box();
        first.Focus(NavigationMethod.Tab);
        foreach (var key in new[] { PhysicalKey.Space, PhysicalKey.ArrowDown, PhysicalKey.Enter })
        {
            window.Test.Press(key);
            window.Test.Settle();
        }
        Assert.NotSame(first, Box());
        Assert.True(Box().IsRinged());

        ComboBox Box() => hub.Frame.Node("FormationButton").GetVisualDescendants().OfType<ComboBox>().Single();
    }

    [AvaloniaFact]
    public void ASavedFormationIsOnlyReplacedAfterAQuestion()
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        int place = CustomFormationController.CustomFormationIDs[0];
        Press("SaveFormation");
        Press($"Save{place}");
        var first = Kept();
        Press($"Save{place}");
        Press("CancelBtn");
        Assert.Same(first, Kept());
        Press($"Save{place}");
        Press("ConfirmBtn");
        Assert.NotSame(first, Kept());

        FormationPosData[] Kept() => Game.GetInstance().ManagedClubProfile.CustomFormations[place].Formation;

        void Press(string id)
        {
            window.Test.Settle();
            ((Button)window.Test.Stage.FindShown(id)!).Press();
            while (hub.IsBusy)
                window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void WhoLeavesRightAfterABoostCanGiveAnotherLater()
    {
        var hub = CareerWindow.Begin();
        CustomerDataController.CustomerDataHolder.Userdata.Boosts = 5;
        var (first, second) = (TacticsController.Current.lineUp[1], TacticsController.Current.lineUp[2]);
        foreach (int tired in new[] { first, second })
            Game.playerData(tired).FindStatusInfo()!.Fitness = 50;
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        window.Test.Settle();
        hub.Frame.Node<Button>("BoostsButton").Press();
        Press(1);
        hub.ChangeScreen(Constants.SQUAD_LIST_SCREEN);
        window.Test.Pass(1);
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        // A press chooses a player, until the user asks for boosts again.
        Press(2);
        Assert.Equal(50, Game.playerData(second).FindStatusInfo()!.Fitness);
        hub.Frame.Node<Button>("BoostsButton").Press();
        Press(2);
        Assert.Equal((60, 60), (Game.playerData(first).FindStatusInfo()!.Fitness, Game.playerData(second).FindStatusInfo()!.Fitness));

        void Press(int place)
        {
            window.Test.Settle();
            window.Test.Click(hub.Frame.GetVisualDescendants().OfType<PlayerToken>().ElementAt(place));
        }
    }

    [AvaloniaFact]
    public void NamesakesOnTheBoardHaveTheirInitials()
    {
        var hub = CareerWindow.Begin();
        var (first, second) = (Game.playerData(TacticsController.Current.lineUp[0]), Game.playerData(TacticsController.Current.lineUp[1]));
        (first.Forename, first.Surname) = ("Ann", "Other");
        (second.Forename, second.Surname) = ("Bob", "Other");
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        window.Test.Settle();

        var names = hub
            .Frame.GetVisualDescendants()
            .OfType<PlayerToken>()
            .SelectMany(man => man.GetVisualDescendants())
            .OfType<TextBlock>();
        Assert.Equal(["A. Other", "B. Other"], names.Select(name => name.Text).Where(name => name?.EndsWith("Other") == true).Order());
    }

    /// <summary>The page of the line-up does not list him.</summary>
    /// <summary>Somebody is missing before every other match, so nobody should have to look for another button.</summary>
    [AvaloniaFact]
    public void ContinueReplacesWhoCannotPlayAndThenLeadsToTheMatch()
    {
        var hub = CareerWindow.Begin();
        var game = Game.GetInstance();
        var match = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        (game.CurrentDate, game.g_matchday_nextfix, game.Matchday.FlowPosition) = (match.Time, match, FlowPosition.Fixtures);
        Assert.True(TacticsController.SwapPlayer(14, 15));
        int hurt = TacticsController.MainSceneTactics.lineUp[5];
        game.g_injuredPlayers.AddPlayerInjury(hurt, game.CurrentDate, game.CurrentDate.AddDays(20), 100);
        // The day's matches come first.
        Press();
        window.Test.Stage.SecondPress.LongestDoubleClick = TimeSpan.FromMinutes(1);
        Press();
        Assert.Equal((Constants.TACTICS_SCREEN, Translation.GetText("replace")), (hub.g_currentscreen, hub.ContinueState.Next));
        var replace = hub.Frame.FindShown("ReplaceAbsent")!;
        // The focus of the keyboard opens the tooltip.
        Assert.True(replace.IsRinged());
        Assert.Contains(Game.playerData(hurt).InjuryName, (string)ToolTip.GetTip(replace)!, StringComparison.Ordinal);
        // Whoever has pressed twice in one go has not read yet who is missing.
        Press();
        Assert.Contains(hurt, TacticsController.MainSceneTactics.lineUp);
        window.Test.Stage.SecondPress.LongestDoubleClick = TimeSpan.Zero;
        Press();
        Press();
        Assert.Equal(Constants.TACTICS_SCREEN, hub.g_currentscreen);
        Assert.DoesNotContain(hurt, TacticsController.MainSceneTactics.lineUp);
        Press();
        Assert.Equal(Constants.MATCH_PREVIEW_SCREEEN, hub.g_currentscreen);

        void Press()
        {
            hub.Frame.Node<Button>("ContinueBtn").Press();
            while (hub.IsBusy)
                window.Test.Settle();
            window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void TheNewsOfOneMatchDoesNotCoverTheNext()
    {
        var hub = CareerWindow.Begin();
        var first = Begin();
        first.PlayToEnd();
        hub.ChangeScreen(Constants.MATCH_SCREEN, first);
        window.Test.Pass(.2);
        Assert.NotNull(hub.Frame.FindShown("ToReport"));

        hub.ChangeScreen(Constants.MATCH_SCREEN, Begin());
        window.Test.Pass(.2);

        Assert.Null(hub.Frame.FindShown("ToReport"));
        Assert.NotNull(hub.Frame.FindShown("TacticsBtn"));
    }

    [AvaloniaFact]
    public void SpaceStopsTheMatchWhicheverButtonHasTheFocus()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (!match.AreTacticsOpen)
            match.Update(.25);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        hub.Frame.FindShown("TacticsBtn")!.Focus(NavigationMethod.Tab);
        window.Test.Press(PhysicalKey.Space);
        Assert.True(match.IsMatchPaused);
        window.Test.Press(PhysicalKey.Space);
        Assert.False(match.IsMatchPaused);
        window.Test.Press(PhysicalKey.Enter);
        Assert.NotNull(hub.Frame.FindShown("ConfirmTactics"));
    }

    [AvaloniaFact]
    public void NobodyCanChangeHisSideDuringASubstitution()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (!cMatch.isSubState(match.match.Shown.engineState))
        {
            match.Update(.25);
            match.EndBreak();
        }
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        Assert.False(hub.Frame.Node<Button>("TacticsBtn").IsEnabled);
        match.Assistant.Window!.OpenTactics(null);
        window.Test.Pass(.2);
        Assert.Null(hub.Frame.FindShown("ConfirmTactics"));
    }

    [AvaloniaFact]
    public void ASideIsToldAtOnceToPlayAReadyMadeWay()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (!match.AreTacticsOpen)
            match.Update(.25);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        hub.Frame.Node<Button>("TacticsBtn").Press();
        window.Test.Pass(.2);
        ((Button)hub.Frame.FindShown("strat-holdball")!).Press();
        window.Test.Pass(.2);
        Assert.False(TacticsController.MatchTactics!.HasChanges);
        // What he changes afterwards is his own affair until he confirms it.
        TacticsController.Current.inst!.mentality.value = 5;
        window.Test.Press(PhysicalKey.Escape);
        var told = match.match.getTeamTactics(match.homeAway, false).inst!;
        Assert.Equal((1, false), (told.tempoid.value, told.mentality.value == 5));
    }

    [AvaloniaFact]
    public void TheTacticsOpenByThemselvesAtHalfTimeAndLeadToTheSecondHalf()
    {
        var hub = CareerWindow.Begin();
        var match = ShowHalfTime(hub);
        int[] lineUp = TacticsController.Current.lineUp;
        int bench = Array.FindIndex(lineUp, Team.Starters, id => id > 0 && !Game.playerData(id).IsGoalKeeper);
        TacticsController.SwapPlayer(Team.Starters - 1, bench);
        window.Test.Press(PhysicalKey.Space);
        // The change comes when the break has been shown, which can take half a second.
        window.Test.Pass(1);
        Assert.Null(hub.Frame.FindShown("ConfirmTactics"));
        Assert.Equal(MatchBreak.None, match.Break);
        Assert.Equal(1, match.match.squads[(int)match.homeAway].numSubsMade);
    }

    [AvaloniaFact]
    public void WhoTakesHisOrdersBackAtHalfTimeIsAskedAgain()
    {
        var hub = CareerWindow.Begin();
        var match = ShowHalfTime(hub);
        ((Button)hub.Frame.FindShown("strat-holdball")!).Press();
        window.Test.Pass(.2);
        ((Button)hub.Frame.FindShown("CancelTactics")!).Press();
        window.Test.Pass(.2);
        Assert.Null(hub.Frame.FindShown("ConfirmTactics"));
        Assert.Equal(MatchBreak.HalfTime, match.Break);
    }

    [AvaloniaFact]
    public void NobodyOffersTacticsInAShootOut()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (match.Assistant.Advice.Shown is not { HasPrimaryAction: true })
            Pass();
        match.debug.debugTriggerShootout = true;
        while (!match.AreTacticsOver)
            Pass();
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);

        Assert.True(match.AreTacticsOver);
        Assert.False(hub.Frame.Node<Button>("TacticsBtn").IsEnabled);
        Assert.Null(hub.Frame.FindShown("AdviceAction"));

        void Pass()
        {
            match.Update(.25);
            match.EndBreak();
        }
    }

    [AvaloniaFact]
    public void WhoComesOnInAWrongPlaceIsMarkedForIt()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (!match.AreTacticsOpen)
            match.Update(.25);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        hub.Frame.Node<Button>("TacticsBtn").Press();
        int[] lineUp = TacticsController.Current.lineUp;
        var (place, bench) = (
            from starter in Enumerable.Range(1, Team.Starters - 1)
            from substitute in Enumerable.Range(Team.Starters, lineUp.Length - Team.Starters)
            let player = Game.playerData(lineUp[substitute])
            where !player.IsGoalKeeper && TacticsController.GetOutOfPosition(player, starter) > 0
            select (starter, substitute)
        ).First();
        TacticsController.SwapPlayer(place, bench);
        hub.Frame.GetVisualDescendants().OfType<TacticsBoard>().Single().Draw(compact: false);
        window.Test.Settle();

        var man = hub.Frame.GetVisualDescendants().OfType<PlayerToken>().Single(man => man.Player?.Id == lineUp[place]);
        Assert.Equal(["ArrowUpBold", "AlertOutline"], man.Player!.Tags.Select(tag => tag.Icon));
    }

    /// <summary>A match goes on while the window is hidden, unless the user has chosen that it waits.</summary>
    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void AMatchWaitsWhileItsUserIsElsewhere(bool waits)
    {
        var hub = CareerWindow.Begin();
        MatchSettings.WaitsForUser = waits;
        var match = Begin(45 * 60);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        Assert.False(match.IsMatchPaused);

        window.Test.Window.Hide();
        window.Test.Pass(.2);
        Assert.False(window.Test.Window.IsActive);
        Assert.Equal(waits, match.IsMatchPaused);
        window.Test.Window.Show();
        window.Test.Pass(.2);
        Assert.Equal(waits, match.IsMatchPaused);
    }

    [AvaloniaFact]
    public void WhoWasSentOffCanTakeNoSetPieces()
    {
        var hub = CareerWindow.Begin();
        ShowSendingOff(hub);
        var side = TacticsController.Current;
        int place = Array.FindIndex(side.lineUp, TacticsController.IsSentOff);
        side.inst!.penaltytaker.value = (byte)place;

        hub.Frame.Node<Tabs>("InstructionTabs").SelectedIndex = 0;
        window.Test.Settle();

        string name = Game.playerData(side.lineUp[place]).Surname;
        // The player sent off may have been the taker of several kicks.
        var takers = hub
            .Frame.GetVisualDescendants()
            .OfType<ChoiceBox>()
            .Where(box => box.GetVisualDescendants().OfType<TextBlock>().Any(text => text.Text == $"{name} is sent off"))
            .ToList();
        Assert.NotEmpty(takers);
        Assert.DoesNotContain(takers.SelectMany(box => box.Choices), choice => choice.Text.StartsWith(name, StringComparison.Ordinal));
    }

    [AvaloniaFact]
    public void WhoLeavesTheTacticsAfterASendingOffIsAskedAgain()
    {
        var hub = CareerWindow.Begin();
        var match = ShowSendingOff(hub);
        Assert.NotNull(hub.Frame.FindShown("ConfirmTactics"));
        window.Test.Press(PhysicalKey.Escape);
        window.Test.Pass(.2);
        Assert.Null(hub.Frame.FindShown("ConfirmTactics"));
        Assert.Equal((MatchBreak.SendingOff, true), (match.Break, match.IsMatchPaused));
        window.Test.Press(PhysicalKey.Enter);
        Assert.NotNull(hub.Frame.FindShown("ConfirmTactics"));
    }

    [AvaloniaFact]
    public void TheAssistantsButtonOpensTheSideWithHisChange()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (match.Assistant.Advice.Shown is not { warningContent: ShoutContent.RatingComparison } || !match.AreTacticsOpen)
        {
            match.Update(.25);
            match.EndBreak();
        }
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        match.PauseGame();
        window.Test.Pass(.2);
        Assert.NotNull(hub.Frame.FindShown("Advice"));

        ((Button)hub.Frame.FindShown("AdviceAction")!).Press();
        window.Test.Settle();

        Assert.NotNull(hub.Frame.FindShown("ConfirmTactics"));
        ((Button)hub.Frame.FindShown("ShowOpponent")!).Press();
        window.Test.Settle();
        ((Button)hub.Frame.FindShown("CancelTactics")!).Press();
        window.Test.Pass(.2);
        Assert.Null(hub.Frame.FindShown("ConfirmTactics"));
        Assert.False(match.IsMatchPaused);
    }

    [AvaloniaFact]
    public void TheMatchWaitsForWhoReadsTheHandbook()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        match.Skip();
        window.Test.Pass(1);
        float before = match.ShownTime;
        Assert.True(before > 0);
        window.Test.Press(PhysicalKey.F1);
        window.Test.Pass(1);
        Assert.Equal(before, match.ShownTime);
        window.Test.Press(PhysicalKey.Escape);
        window.Test.Pass(1);
        Assert.True(match.ShownTime > before);
    }

    [AvaloniaFact]
    public void WhatIsTypedIntoATextMovesNoMatch()
    {
        var hub = CareerWindow.Begin();
        var match = Begin(45 * 60);
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        var field = new TextBox();
        window.Test.Stage.Toasts.Children.Add(field);
        window.Test.Settle();
        match.PauseGame();
        var before = (true, match.SpeedLevel);
        field.Focus();
        window.Test.Press(PhysicalKey.Space);
        Assert.Equal(before, (match.IsMatchPaused, match.SpeedLevel));
        window.Test.Press(PhysicalKey.Digit5);
        Assert.Equal(before, (match.IsMatchPaused, match.SpeedLevel));

        window.Test.Window.FocusManager!.Focus(null);
        window.Test.Press(PhysicalKey.Digit5);
        Assert.Equal((false, 4), (match.IsMatchPaused, match.SpeedLevel));
    }

    /// <summary>Commentary on a goal comes when the goal is shown, without the lines of the minutes before.</summary>
    [AvaloniaFact]
    public void NothingIsReadWhileQuickPlayGoesByUnseen()
    {
        CareerWindow.Begin();
        var match = Begin(45 * 60);
        match.SetHighlightMode(SeController.HIGHLIGHT_NONE);
        var watched = new WatchedMatch(match);
        var bar = new CommentaryBar(watched, compact: false);
        int read = 0;
        while (!match.HasFinishedMatch)
        {
            match.Update(1 / 30d);
            match.EndBreak();
            bar.Refresh(1 / 30d, 1000);
            if (watched.Told.Shown is not { } line)
                continue;
            Assert.False(match.InFastMode);
            Assert.InRange(MatchResultWriter.Minute(match.Clock) - line.time, 0, 1);
            read++;
        }
        Assert.True(read > 0);
    }

    /// <summary>A goal in the very second that a minute is over.</summary>
    [AvaloniaFact]
    public void AGoalIsToldInTheMinuteThatStandsBesideItsScorer()
    {
        CareerWindow.Begin();
        var match = Begin(45 * 60);
        while (match.Clock < 60 || match.Clock % 60 is 0 or > .9f)
            match.Update(.1);
        match.matchStats.registerGoal(TeamID.HOME, TeamID.HOME, 9, (int)goalTypes.OPEN_PLAY, MathF.Floor(match.time), TeamID.HOME, 0, null);
        Assert.Equal(MatchStory.Of(match).Last(entry => entry.Kind == MatchEventType.Goal).Time, match.MinuteOf(match.time));
    }

    [AvaloniaFact]
    public void AnOwnGoalStandsBelowTheSideOfItsScorer()
    {
        CareerWindow.Begin();
        var match = Begin();
        match.matchStats.registerGoal(TeamID.AWAY, TeamID.HOME, 5, (int)goalTypes.OWN_GOAL, 600, TeamID.HOME, 0, null);
        string scorer = Game.playerData(match.IdOf(TeamID.HOME, 5)).GetSurname(true).Replace(' ', '\u00A0');
        Assert.StartsWith(scorer, MatchStory.Scorers(match, TeamID.HOME));
        Assert.Equal("", MatchStory.Scorers(match, TeamID.AWAY));
    }

    private SeController ShowHalfTime(UI hub)
    {
        var match = Begin(45 * 60);
        while (match.Break != MatchBreak.HalfTime)
        {
            match.EndBreak();
            match.Update(.25);
        }
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        return match;
    }

    /// <summary>Shows a match that waits for the user, who has lost a man.</summary>
    private SeController ShowSendingOff(UI hub)
    {
        var match = Begin(45 * 60);
        match.debug.debugForceFouls[(int)match.homeAway] = DebugFouls.Red;
        while (match.Break != MatchBreak.SendingOff)
        {
            match.EndBreak();
            match.Update(.25);
        }
        hub.ChangeScreen(Constants.MATCH_SCREEN, match);
        window.Test.Pass(.2);
        return match;
    }

    private static SeController Begin(int half = 60)
    {
        var game = Game.GetInstance();
        var fixture = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        fixture.PreFixture(fixture.Time);
        var setup = new cMatchSetup();
        (setup.periods.halfTime, setup.periods.fullTime) = (half, 2 * half);
        return new(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, 7, game.g_tm[0], game.g_tm[1]), setup);
    }
}

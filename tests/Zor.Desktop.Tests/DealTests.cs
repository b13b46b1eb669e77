using System.Globalization;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The user deals with players on the first day of a career.</summary>
public sealed class DealTests : IDisposable
{
    private readonly CareerWindow career = new();
    private readonly UI hub;

    public DealTests()
    {
        var game = WorldLoader.Load();
        game.ChosenCountries = [Association.EnglandID];
        game.InitialiseAll(LeagueData.GetLeague(1, Association.EnglandID, false)!.ClubIDs[0], seed: 7, gameLoading: false);
        hub = OpenCareer.Show();
        Settle();
    }

    private static ManagedClub User => Game.CurrentUserClub!;

    private static TransferBidManager Bids => TransfersController.GetInstance().TransferBidManager;

    private TestWindow Window => career.Test;

    public void Dispose() => career.Dispose();

    [AvaloniaFact]
    public void APlayerIsBoughtWithTheKeyboardAlone()
    {
        Window.Stage.SecondPress.LongestDoubleClick = TimeSpan.Zero;
        var player = OneToBuy();
        Open(player);
        Find<Button>(nameof(PlayerActions.MakeTransferBid)).Press();
        Settle();
        Type(player.RequiredTransferBidAmount(true) * 2);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.True(User.messages.Exists(message => message.TemplateID == MessageID.Transfer_Contract_Negotiations));
        Window.Press(PhysicalKey.Enter);
        Settle();
        Type(player.GetLeastWageOfUser(5) * 2);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.Equal(User.ClubID, player.ClubId);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.Equal((Constants.SQUAD_LIST_SCREEN, false), (hub.g_currentscreen, Window.Modals.IsModalDisplayed));
    }

    [AvaloniaFact]
    public void WhoeverHasSignedIsShownInTheListInWhichHeStands()
    {
        Window.Stage.SecondPress.LongestDoubleClick = TimeSpan.Zero;
        var player = User.Club.squad.playerData.MinBy(player => player.Rating)!;
        foreach (var list in new[] { SquadTab.ReserveTeam, SquadTab.FirstTeam })
        {
            player.IsFirstTeam = list == SquadTab.FirstTeam;
            ContractResultModal.Open(player, TalksResult.Signed);
            Settle();
            Window.Press(PhysicalKey.Enter);
            Settle();
            Assert.Equal(((int)list, player.Id), (Find<Tabs>("SquadButtons").SelectedIndex, Shown()));
        }
        // Back leads to the list and the player that the user had chosen there since.
        var other = User.Club.squad.playerData.MaxBy(player => player.Rating)!;
        Table().Selected = Table().Items.Cast<PlayerView>().First(player => player.Id == other.Id);
        Settle();
        Open(other);
        hub.BackButton();
        Settle();
        Assert.Equal(other.Id, Shown());

        int? Shown() => Table().Selected?.Id;

        PlayerTable Table() => hub.Frame.GetVisualDescendants().OfType<PlayerTable>().Single();
    }

    [AvaloniaFact]
    public void WhoeverOnlyLooksAtAPriceLeavesTheCareerAsItWas()
    {
        Open(OneToBuy());
        int before = NextDraw();
        Find<Button>(nameof(PlayerActions.MakeTransferBid)).Press();
        Settle();
        Assert.Equal((true, before), (Window.Modals.IsModalDisplayed, NextDraw()));

        static int NextDraw()
        {
            int draw = 0;
            UI.Undisturbed(() => draw = Game.GetInstance().Random.GetRand());
            return draw;
        }
    }

    /// <summary>His birthday is still to come, so he is not yet as old as on the day on which he retires.</summary>
    [AvaloniaFact]
    public void WhoeverWantsAManWhoIsAboutToRetireReadsItBeforeHePays()
    {
        var player = Game.GetInstance()
            .g_PlayerData.Values.First(other =>
                other is { HasClub: true, IsAtUserClub: false, YearsToRetirement: 0, CanMakeTransferBidFor: CanTransferBid.Allowed }
            );
        CustomerDataController.SetCreditAmount(10_000, "");
        Open(player);
        Find<Button>(nameof(PlayerActions.MakeTransferBid)).Press();
        Settle();
        Type(player.Value);
        string refusal = Translation.GetText("bid-refused-retiring", ("Player Name", player.GetSurname(false)));
        Assert.Equal((refusal, false), (Find<TextBlock>("Action").Text, Find<Button>("SubmitBid").IsEnabled));
        Find<Button>("BuyNow").Press();
        Settle();
        string question = Window.Modals.Top!.Node<RichText>("BottomPanel/ModalText").Text!;
        Assert.Contains(Translation.GetText("player-report-old-retire-soon"), question, StringComparison.Ordinal);
    }

    /// <summary>The clubs would agree, and the agent would be paid, for nothing.</summary>
    [AvaloniaFact]
    public void NobodyBidsForAPlayerWhoWouldNotSign()
    {
        Game.CurrentUserClubData!.transferTier = (byte)(TransfersController.GetInstance().TransferTierList.list.Count - 1);
        var player = Game.GetInstance()
            .g_PlayerData.Values.First(other =>
                other is { HasClub: true, IsAtUserClub: false, IsTooOldToSell: false, CanMakeTransferBidFor: CanTransferBid.Allowed }
                && !TransferLists.WouldJoin(other)
                && !other.ClubData!.AreBitterRivals(User.ClubID)
            );
        TransferBidsModal.Open(player);
        Type(player.Value);
        string refusal = Translation.GetText(
            "msg-transfer-contract-rejected-title",
            ("Player Name", player.GetSurname(false)),
            ("Club From Name", Game.CurrentUserClubData!.Name)
        );
        Assert.Equal((refusal, false), (Find<TextBlock>("Action").Text, Find<Button>("SubmitBid").IsEnabled));
    }

    /// <summary>There is a bid before the talks, which says it, only for players who have a club.</summary>
    [AvaloniaFact]
    public void WhoSignsAFreeAgentHasReadWhenHeCanSellHim()
    {
        var player = Game.GetInstance()
            .g_PlayerData.Values.First(other =>
                other is { IsFreeAgent: true, SignsNowhere: false }
                && other.RatingForClub(User.ClubID) >= PlayerData.PlayerTalkToClubRequiredScore
            );
        PlayerProfileHelpers.OfferContract(player);
        Settle();
        string said = Find<TextBlock>("Note").Text!;
        Type(player.GetLeastWageOfUser(5) * 2);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.Equal(User.ClubID, player.ClubId);
        Assert.Contains(TimeDateHelpers.Write(player.CanMoveAgainOn, "d MMMM yyyy"), said, StringComparison.Ordinal);
    }

    [AvaloniaFact]
    public void ABidThatWasAcceptedIsNotWithdrawnAtASinglePress()
    {
        var player = OneToBuy();
        new LiveBidController(player).Submit(player.RequiredTransferBidAmount(true) * 2);
        Open(player);
        Find<Button>(nameof(PlayerActions.WithdrawBid)).Press();
        Settle();
        Assert.True(PlayerActionRules.CanTalk(player));
        Find<Button>("ConfirmBtn").Press();
        Settle();
        Assert.Equal((false, false), (Bids.HasUnprocessedBid(player.Id), Window.Modals.IsModalDisplayed));
    }

    /// <summary>A slip on Escape costs nobody his bid, and what he has paid the agent.</summary>
    [AvaloniaFact]
    public void WhoHasMadeABidIsAskedBeforeHeLeavesTheAuction()
    {
        var player = OneToBuy();
        TransferBidsModal.Open(player);
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.False(Window.Modals.IsModalDisplayed);

        TransferBidsModal.Open(player);
        var auction = Window.Modals.Top;
        // Enough for the club to talk, but not to win at once.
        foreach (char digit in $"{(int)(player.RequiredTransferBidAmount(true) * 0.8)}")
            Window.Press(PhysicalKey.Digit0 + (digit - '0'));
        Find<Button>("SubmitBid").Press();
        Settle();
        // So he is when he leaves the game, since no career remembers an auction.
        Save.CurrentSlot = 1;
        string? said = Window.Modals.ConfirmCloseApp().Node<RichText>("BottomPanel/ModalText").Text;
        Assert.StartsWith(Translation.GetText("bid-is-lost"), said, StringComparison.Ordinal);
        Window.Modals.CloseModal();
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.Equal(2, Window.Modals.numModals);
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.Same(auction, Window.Modals.Top);
        Window.Press(PhysicalKey.Escape);
        Settle();
        Find<Button>("ConfirmBtn").Press();
        Settle();
        Assert.False(Window.Modals.IsModalDisplayed);
    }

    [AvaloniaFact]
    public void BidsAreAnsweredFromTheMessageAndLeavingIsAnAnswerToo()
    {
        var (player, rival) = OpenBids();
        Assert.NotNull(Node.Find("DemandMore"));
        // Enter accepts no bid while none has been chosen.
        Window.Window.FocusManager!.Focus(null);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.NotNull(Node.Find("Answer"));
        // Nor does a single press on a bid accept it.
        Find<Button>($"Accept{rival.ID}").Press();
        Settle();
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.Equal((1, true), (Window.Modals.numModals, Bids.HasUnprocessedBid(player.Id)));
        Node.Find("DemandMore")!.Focus();
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.Equal(2, Window.Modals.numModals);
        Find<Button>("ConfirmBtn").Press();
        Settle();
        Assert.False(Window.Modals.IsModalDisplayed);
        Assert.False(Bids.PlayerHasTransferBid(player.Id));
    }

    [AvaloniaFact]
    public void TimeForBetterBidsStandsStillBehindTheHandbookAndEscapeLeavesThemWhenItIsUp()
    {
        OpenBids();
        Window.Press(PhysicalKey.F1);
        Window.Pass(16);
        Assert.Equal((2, true), (Window.Modals.numModals, Find<Button>("DemandMore").IsEnabled));
        Window.Press(PhysicalKey.Escape);
        Window.Pass(16);
        Assert.False(Find<Button>("DemandMore").IsEnabled);
        Window.Press(PhysicalKey.Escape);
        Settle();
        Assert.Equal(2, Window.Modals.numModals);
    }

    [AvaloniaFact]
    public void WhoeverAsksForBetterBidsKnowsHowLongTheClubsWillWaitThen()
    {
        OpenBids();
        Assert.Contains(" 5 seconds", Find<TextBlock>("TimeToAsk").Text);
        Find<Button>("DemandMore").Press();
        Settle();
        Assert.Equal(Translation.GetText("time-to-ask"), Find<TextBlock>("TimeToAsk").Text);
        Assert.Equal("5 s", Find<TextBlock>("Seconds").Text);
    }

    [AvaloniaFact]
    public void WhoeverAsksForMoreReadsWhetherAnybodyOffersMore()
    {
        OpenBids();
        // The only club has nobody to outbid.
        Find<Button>("DemandMore").Press();
        Settle();
        Assert.StartsWith("Nobody has offered more.", Find<TextBlock>("Action").Text);
    }

    [AvaloniaFact]
    public void ATalkNamesTheSameWageAsThePageBehindIt()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(player => !player.IsOnLoan);
        player.Contract.Wage = 115_400;
        Open(player);
        Assert.Contains("£115K", Texts(hub.Frame));
        TransferBidsReceivedModal.Open(player);
        Settle();
        Assert.Contains("£115K", Texts(Window.Modals.Top!));

        static IEnumerable<string?> Texts(Control place) => place.GetVisualDescendants().OfType<TextBlock>().Select(text => text.Text);
    }

    /// <summary>A player who would not come names no wage, and one who ends his career does not dream of the user's club.</summary>
    [AvaloniaFact]
    public void WhatIsSaidOfAPlayerHoldsTogether()
    {
        var others = Game.GetInstance()
            .g_PlayerData.Values.Where(player => player is { HasClub: true, PendingTransferExists: false } && !PlayerViews.IsOurs(player));
        foreach (var player in others.Where(player => player.Id % 20 == 0))
        {
            var lines = KeyPoints.Of(player);
            bool wouldCome = player.RatingForClub(User.ClubID) >= PlayerData.PlayerTalkToClubRequiredScore;
            Assert.Equal(!player.SignsNowhere, lines.Contains(KeyPoints.Outlook(player, User.ClubID)));
            Assert.Equal(
                !player.SignsNowhere && wouldCome,
                lines.Exists(line => line.StartsWith("He would sign for", StringComparison.Ordinal))
            );
        }
        // One of the user's own names no wage while his contract is as long as it can be.
        var own = Game.CurrentUserClubData!.squad.playerData.Find(player => player.CanExtendContract && player.WillPlayerRenewContract())!;
        own.Contract.ExpiryDate = own.Contract.ExpiryDate.AddYears(9);
        Assert.DoesNotContain(KeyPoints.Of(own), line => line.StartsWith("He would sign for", StringComparison.Ordinal));
    }

    /// <summary>He still belongs to the user's club, which does not ask whether he would come, or what he costs.</summary>
    [AvaloniaFact]
    public void WhomTheUserHasLentIsSpokenOfAsHisOwn()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(other =>
            other is { IsOnLoan: false, SignsNowhere: false, WillRetireSoon: false }
        );
        player.Contract.SetExpiryDate(1);
        var before = KeyPoints.Of(player);
        short borrower = Game.CurrentUserClubData!.League.ClubIDs.First(club => club != User.ClubID);
        new LoanReturn
        {
            PlayerId = player.Id,
            ClubBidFromId = borrower,
            ClubBidToId = User.ClubID,
        }.ActionLoan();
        player.LoanParentClubId = User.ClubID;
        string lent = Translation.GetText(
            "tranreport-onloan-player",
            ("Player Name", player.GetSurname(false)),
            ("Club Name", Club.GetName(User.ClubID, false, false))
        );
        Assert.Equal([.. before.Take(3), lent], KeyPoints.Of(player).Take(4));
        Assert.DoesNotContain(KeyPoints.Of(player), line => line.Contains("sell", StringComparison.Ordinal));
    }

    [AvaloniaFact]
    public void ABidIsTakenOnceTheUserIsSure()
    {
        var (player, rival) = OpenBids();
        Find<Button>($"Accept{rival.ID}").Press();
        Settle();
        Window.Press(PhysicalKey.Enter);
        Settle();
        // No dialog is left to answer, and the player and the club talk from tomorrow on.
        Assert.Equal((1, null), (Window.Modals.numModals, Node.Find("Answer")));
        Assert.Equal(eBidStatus.Accepted, Bids.GetTransferBid(rival.ID, player.Id)?.Processed);
    }

    /// <summary>Only the buyer's transfer window counts, and the user may be unable to replace the player.</summary>
    [AvaloniaFact]
    public void WhoeverSellsReadsWhenThePlayerGoes()
    {
        var (_, rival) = OpenBids();
        var ours = Game.CurrentUserClubData!.Association;
        rival.AssociationID = Game.GetInstance().g_ClubData.Values.First(club => club.AssociationID != ours.ID).AssociationID;
        rival.Association.TransferWindowDates!.EndDate = ours.TransferWindowDates!.EndDate = DateTime.MaxValue;
        Assert.DoesNotContain("transfer window", Question(), StringComparison.Ordinal);
        ours.TransferWindowDates.EndDate = DateTime.MinValue;
        Assert.Contains("he would go at once", Question(), StringComparison.Ordinal);
        rival.Association.TransferWindowDates.EndDate = DateTime.MinValue;
        Assert.EndsWith("when the transfer window opens.", Question());

        string Question()
        {
            Find<Button>($"Accept{rival.ID}").Press();
            Settle();
            string text = Find<RichText>("ModalText").Text!;
            Window.Press(PhysicalKey.Escape);
            Settle();
            return text;
        }
    }

    [AvaloniaFact]
    public void WhoTriesTheKeysOfATutorialHasNotBidYet()
    {
        Open(OneToBuy());
        Find<Button>(nameof(PlayerActions.MakeTransferBid)).Press();
        TutorialController.Show(Tutorials.LiveBidsSend);
        ((TutorialHolderPanel)Window.Modals.Top!).ShowStep(Tutorials.LiveBidsSend.Pages.Length - 1);
        Settle();
        Window.Click(Find<Button>("Num9"));
        Window.Press(PhysicalKey.Digit8);
        Window.Press(PhysicalKey.Enter);
        Settle();
        // A bid would have been too low, and the pad empty again.
        Assert.Equal((1, 98), (Window.Modals.numModals, Find<NumPad>("NumPad").enteredValue));
    }

    [AvaloniaFact]
    public void BidsAreSentAwayFromWithinTheirTutorialToo()
    {
        var (player, _) = OpenBids();
        TutorialController.Show(Tutorials.LiveBidsReceive);
        ((TutorialHolderPanel)Window.Modals.Top!).ShowStep(Tutorials.LiveBidsReceive.Pages.Length - 1);
        Settle();
        Window.Click(Find<Button>("EndAuction"));
        Settle();
        Find<Button>("ConfirmBtn").Press();
        Settle();
        Assert.Equal((false, false), (Bids.PlayerHasTransferBid(player.Id), Window.Modals.IsModalDisplayed));
    }

    [AvaloniaFact]
    public void WhoeverIsPromisedAContractSitsDownToTalksAtOnce()
    {
        var asked = ReadWishForWage();
        Assert.Null(hub.Frame.FindShown("Obstacle"));
        PromiseContract();
        Assert.Equal((Constants.PLAYER_PROFILE_SCREEN, true), (hub.g_currentscreen, Window.Modals.IsModalDisplayed));
        Assert.Equal(1, asked.CurrentNodeID);
    }

    [AvaloniaFact]
    public void AClubWithoutMoneyReadsBeforeItPromisesAContractThatItCannotPayForOne()
    {
        User.Balance = -1;
        ReadWishForWage();
        string obstacle = ((TextBlock)hub.Frame.FindShown("Obstacle")!).Text!;
        PromiseContract();
        Assert.Equal(obstacle, Find<TextBlock>("Note").Text);
    }

    [AvaloniaFact]
    public void WhoeverComesUpIsOfferedThePlaceOfTheWeakestManWhoDoesNotPlay()
    {
        var squad = Game.CurrentUserClubData!.squad.playerData;
        var waiting = squad
            .Where(player => !player.IsGoalKeeper && !User.currentTactics.lineUp.Contains(player.Id))
            .MinBy(player => player.Id)!;
        waiting.IsFirstTeam = false;
        foreach (var player in squad.Where(player => player != waiting))
            player.SetFirstTeam();
        int[] lineUp = [.. User.currentTactics.lineUp];
        var weakest = squad
            .Where(player => player is { IsFirstTeam: true, IsGoalKeeper: false } && !lineUp.Contains(player.Id))
            .Min(player => player.DisplayRating);

        Player.MoveToFirstTeamNewPlayer(waiting.Id);
        Settle();
        Find<Button>("SelectBtn").Press();
        Settle();
        var sent = squad.Where(player => !player.IsFirstTeam && player.DisplayRating == weakest);
        Assert.Equal((true, false, true), (waiting.IsFirstTeam, Window.Modals.IsModalDisplayed, sent.Any()));
        Assert.Equal(lineUp, User.currentTactics.lineUp);
    }

    [AvaloniaFact]
    public void AfterARefusalTheNextFigureCountsAndTheContractGrows()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(other =>
            other is { IsOnLoan: false, Age: > 22 and < 30, Contract.YearsLeft: 1 } && other.WillPlayerRenewContract()
        );
        var before = player.Contract.ExpiryDate;
        User.Balance = 50_000_000;
        Open(player);
        Window.Click(Find<Button>(nameof(PlayerActions.OfferNewContract)));
        Settle();
        int wage = player.GetLeastWageOfUser(5);
        Type(wage * 4 / 5);
        Window.Click(Find<Button>("SubmitBtn"));
        while (Find<Button>("Minus").IsEnabled)
            Window.Click(Find<Button>("Minus"));
        string lastDay = Find<TextBlock>("LastDay").Text!;
        Type(wage * 2);
        Window.Press(PhysicalKey.Enter);
        Settle();
        Assert.Equal(
            (wage * 2, before.AddYears(1), lastDay),
            (player.Contract.Wage, player.Contract.ExpiryDate, TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate))
        );
    }

    [AvaloniaTheory]
    [InlineData(365, true)]
    [InlineData(366, false)]
    public void WhoeverOffersANewcomerForLoanReadsFromWhenOnClubsAskForHim(int days, bool haveToWait)
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(other =>
            other is { IsOnLoan: false, IsOnLoanList: false, SignsNowhere: false, Contract.AllowsLoan: true }
        );
        // Many sign in the last hour of a window.
        player.LastTransferDate = Game.GetInstance().CurrentDate.Date.AddDays(-days).AddHours(23);
        PlayerProfileHelpers.Do(PlayerActions.AddToLoanList, player);
        Settle();
        Assert.True(player.IsOnLoanList);
        string day = TimeDateHelpers.Write(Game.GetInstance().CurrentDate.AddDays(1), "d MMMM yyyy");
        Assert.Equal(
            haveToWait,
            TestWindow.TextsOf(Window.Stage.Toasts).Any(text => text?.Contains(day, StringComparison.Ordinal) == true)
        );
    }

    [AvaloniaFact]
    public void ThePageOfAListedPlayerSaysWhyNobodyBids()
    {
        const string why = "Clubs rarely make offers while the squad has fewer than 25 players.";
        var squad = Game.CurrentUserClubData!.squad;
        var player = squad.playerData.First(other => other is { IsOnLoan: false, SignsNowhere: false, WillRetireSoon: false });
        Assert.True(player.AddToTransferList());
        Assert.DoesNotContain(why, KeyPoints.Of(player));
        foreach (int other in squad.players.Where(other => other != player.Id).Take(squad.Count - 24).ToList())
            squad.RemovePlayer(other, eSquadAction.Ignore);
        Assert.Contains(why, KeyPoints.Of(player));
    }

    /// <summary>His next contract must outlast the present one, so it cannot be of any length.</summary>
    [AvaloniaFact]
    public void APlayerSignsForWhatHisPageSays()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(other =>
            other is { IsOnLoan: false, Age: > 22 and < 30 } && other.WillPlayerRenewContract()
        );
        player.Contract.SetExpiryDate(PlayerContract.MaxContractLength - 1);
        string said = KeyPoints.Of(player)[^1];
        Open(player);
        Find<Button>(nameof(PlayerActions.OfferNewContract)).Press();
        Settle();
        string wage = MonetaryHelpers.GetLongValueText(player.GetLeastWageOfUser(PlayerContract.MaxContractLength), true);
        Assert.StartsWith($"He would sign for about {wage} a week", said);
        Assert.EndsWith(" for a contract of 5 seasons.", said);
        Assert.Contains("5 seasons", TestWindow.TextsOf(Find<Control>("Length")));
        // After the last match, the season that is over no longer counts.
        Game.GetInstance().g_season.CountriesBetweenSeasons.Add(Game.CurrentUserClubAssociationID);
        Assert.EndsWith(" for a contract of 4 seasons.", KeyPoints.Of(player)[^1]);
    }

    /// <summary>A player whose club sells and who would come, and the money for him.</summary>
    private static PlayerData OneToBuy()
    {
        User.Balance = 50_000_000;
        return Game.GetInstance()
            .g_PlayerData.Values.First(other =>
                other is { HasClub: true, CanMakeTransferBidFor: CanTransferBid.Allowed }
                && other.Value is > 1_000_000 and < 5_000_000
                && !other.IsAtUserClub
                && other.RatingForClub(User.ClubID) >= PlayerData.PlayerTalkToClubRequiredScore
            );
    }

    /// <summary>A club bids for one of the user's players, and the user opens the talks from its message.</summary>
    private (PlayerData Player, Club Rival) OpenBids()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.Find(other =>
            other is { IsGoalKeeper: false, IsOnLoan: false, IsTransferBanned: false }
        )!;
        var rival = Game.GetInstance().g_ClubData.Values.First(club => club.ID != User.ClubID && club.TransferBudget > player.Value * 2);
        Assert.True(Bids.PlaceTransferBid(rival.ID, player, player.Value));
        // There may be bids for other players before this one.
        var offer = User.messages.Find(message =>
            message.TemplateID == MessageID.Transfer_Bid_Recieved && message.Player.PlayerId == player.Id
        )!;
        hub.ChangeScreen(Constants.INBOX_SCREEN, offer.Id);
        Settle();
        Find<Button>(nameof(MessageButtonType.Respond_To_Offer)).Press();
        Settle();
        return (player, rival);
    }

    /// <summary>The user opens the letter of a player who wants to earn more.</summary>
    private RandomGameEvent ReadWishForWage()
    {
        var asked = Game.CurrentUserClubData!.squad.playerData.Select(player =>
                EventSystemFactory.Start(EventTypes.ConcernContractWage, player.Id)
            )
            .First(started => started != null)!;
        hub.ChangeScreen(Constants.INBOX_SCREEN, asked.EventMessageID);
        Settle();
        return asked;
    }

    private void PromiseContract()
    {
        Window.Click(hub.Frame.FindShown("Answer1")!);
        Window.Click(hub.Frame.FindShown("Confirm")!);
        Settle();
    }

    private static T Find<T>(string id)
        where T : Control => (T)Node.Find(id)!;

    private void Open(PlayerData player)
    {
        hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        Settle();
    }

    private void Type(int amount)
    {
        foreach (char digit in amount.ToString(CultureInfo.InvariantCulture))
            Window.Press(PhysicalKey.Digit0 + (digit - '0'));
    }

    private void Settle() => Window.Pass(.5);
}

using System.Globalization;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>A new user plays for a month, earns credits, buys everything that there is, and restarts the game in between.</summary>
public sealed class MonthOfPlayTests : IDisposable
{
    private const int Savings = 30_000;

    private readonly TimeProvider before = AppState.Clock;
    private readonly SettableClock clock = new();
    private readonly CareerWindow career = new();
    private UI hub;

    /// <summary>What the user should have, going by the prices that he was shown.</summary>
    private int credits = 100 + Savings,
        boosts = 5;

    private double injected;
    private int matchesBoosted,
        goals;

    public MonthOfPlayTests()
    {
        // The account's time never runs back.
        clock.Now = new DateTime(CustomerDataController.ServerTime.Year + 1, 1, 1, 10, 0, 0, DateTimeKind.Utc);
        AppState.Clock = clock;
        UserManagerProfileData.LoadUserManagerProfile();
        // A new user is asked for this before his first career, or else when he reaches a new level.
        UserManagerProfileController.SetUserManagerType(ManagerType.TrainingManager);
        // This reward opens by itself whenever the home page has time for it.
        User.GivenRewards.Add(CustomerDataController.NewUserReward);
        // Players and clubs cost more than a month brings.
        CustomerDataController.AddCredits(Savings, "saved");
        Save.CurrentSlot = 0;
        hub = CareerWindow.Begin();
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 0);
        Settle();
    }

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    /// <summary>The account stores objectives by name, and purchases by codes without spaces.</summary>
    private static int GoalsReached => User.GivenRewards.Count(reward => reward.Contains(' '));

    private static MetaDataContainer Prices => CustomerDataController.CustomerDataHolder.Metadata;

    private static ManagedClub Club => Game.GetInstance().CurrentManagedClub;

    private TestWindow Window => career.Test;

    public void Dispose()
    {
        career.Dispose();
        Save.CurrentSlot = -1;
        AppState.Clock = before;
        UserManagerProfileData.Forget();
    }

    [AvaloniaFact]
    public void EveryFigureIsRightAfterAMonth()
    {
        Action[] wishes =
        [
            EnterThePremiumTournament,
            BuyBoosts,
            BuyMoney,
            BoostOneMan,
            BoostTheSquad,
            HurryTheBuilders,
            SignFromTheSpotlight,
            BuyAtOnce,
            BidThroughAnAgent,
            TakeTheOfferOfTheDay,
            AskForOthersInTheSpotlight,
            TakeOverAClub,
        ];
        for (int day = 0; day < 30; day++, clock.Now = clock.Now.AddDays(1))
        {
            Earn();
            if (day % 2 == 0 && day / 2 < wishes.Length)
                wishes[day / 2]();
            Check();
            if (day % 3 == 2)
                PassADay();
            if (day % 12 == 11)
                StartAnew(isSaved: true);
        }
        Assert.Equal(30, User.RegisterdDailyLoginDates.Count);
        Assert.True(matchesBoosted > 0);

        // The computer stops before the career is saved: the boosts that were spent come back.
        Save.SaveData();
        int owned = boosts;
        BoostTheSquad();
        Assert.True(User.Boosts < owned);
        boosts = owned;
        StartAnew(isSaved: false);
    }

    /// <summary>Any action may reach an objective of the board, which pays credits.</summary>
    private void Check()
    {
        credits += (GoalsReached - goals) * Prices.ObjectiveCredits;
        goals = GoalsReached;
        Assert.Equal((credits, boosts, injected), (User.Credits, User.Boosts, Club.BalanceSheet.Sum(sheet => sheet.CashInjection)));
    }

    /// <summary>Starts counting from what the user has now.</summary>
    private void CountAnew() => (credits, boosts, goals) = (User.Credits, User.Boosts, GoalsReached);

    /// <summary>Takes everything that the shop gives for nothing.</summary>
    private void Earn()
    {
        ShopModalController.Open(ShopModalController.ScreenTypes.Front);
        Settle();
        int ready = User.RegisterdDailyLoginDates.Count + 1;
        var (had, hadBoosts) = (User.Credits, User.Boosts);
        Press("FreePackOpen");
        Assert.Contains(Prices.FreePacks, pack => (pack.Credits, pack.Boosts) == (User.Credits - had, User.Boosts - hadBoosts));
        CountAnew();
        Press("ConfirmBtn");
        Press("DailyLogin");
        if (Prices.DailyLoginRewardsDict.TryGetValue($"{ready}", out var reward))
        {
            Press("ClaimButton");
            credits += (int)reward.Credits;
            boosts += (int)reward.Boosts;
        }
        Window.Modals.CloseAllModals();
        Settle();
        // The money in packs and rewards goes to the club at once.
        injected = Club.BalanceSheet.Sum(sheet => sheet.CashInjection);
        Assert.Equal(0, User.CashToAdd);
    }

    /// <summary>The user asks for free invitations first.</summary>
    private void EnterThePremiumTournament()
    {
        PreSeason.GeneratePreSeasonCompetitionOptions();
        PreSeasonCompModal.Open();
        Press("FreeInvitations");
        int premium = PreSeason.preSeasonCompetitionList.FindIndex(offer => offer.isPremium);
        Settle();
        ((Grid)Node.Find("Offers")!).Children[premium].GetVisualDescendants().OfType<Button>().First().Press();
        Pay(PreSeason.PremiumTournamentCoinCost);
        Assert.True(PreSeason.preSeasonSelectedEvent!.isPremium);
    }

    private void BuyBoosts()
    {
        ShopModalController.Open(ShopModalController.ScreenTypes.Boosts);
        Press("zor24_boost_4");
        Pay(Prices.InGameItems.Boosts["zor24_boost_4"].Cost);
        boosts += Prices.InGameItems.Boosts["zor24_boost_4"].Boosts;
    }

    private void BuyMoney()
    {
        var pack = Prices.InGameItems.Cash["zor24_cash_1"];
        injected += Shop.GetCashAmount(pack.Cash);
        ShopModalController.Open(ShopModalController.ScreenTypes.Cash);
        Press("zor24_cash_1");
        Pay(pack.Cost);
    }

    /// <summary>Boosts one player twice; the first time costs nothing.</summary>
    private void BoostOneMan()
    {
        var player = Game.CurrentUserClubData!.squad.playerData.First(man => PlayerBoosts.NeededBy(man, BoostType.Morale) > 1);
        int morale = player.Morale;
        hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        Settle();
        Press("OpenBoosts");
        Press("MoralePlus");
        Press("MoralePlus");
        Press("ApplyBoosts");
        boosts -= 1;
        Assert.Equal(morale + 2, player.Morale);
    }

    private void BoostTheSquad()
    {
        int had = User.Boosts;
        BoostSquadModal.Open(PlayerBoosts.Squad, () => { });
        Settle();
        var tired = PlayerBoosts.Squad.First(man =>
            PlayerBoosts.NeededBy(man, BoostType.Chemistry) > 0 && ModalController.Instance.Top!.FindShown($"BoostAll{man.Id}") != null
        );
        var plan = new BoostPlan();
        plan.AddAll(tired);
        Press($"BoostAll{tired.Id}");
        Press("ConfirmBtn");
        boosts = had - plan.Pending;
    }

    private void HurryTheBuilders()
    {
        Club.Balance += 50_000_000;
        hub.ChangeScreen(Constants.TRAINING_UPGRADES_SCREEN);
        Press("UpgradeBtn");
        Press("Confirm");
        var works = Game.GetInstance().FacilityManager.FacilityUnlocksInProgress[0];
        var opens = works.UnlockDate;
        Press("FreeWeek");
        Assert.Equal(opens.AddDays(-7), works.UnlockDate);
        int cost = Facilities.GetUnlockCost(works.FacilityID);
        Press("Finish");
        Pay(cost);
        Assert.Empty(Game.GetInstance().FacilityManager.FacilityUnlocksInProgress);
    }

    private void SignFromTheSpotlight()
    {
        var player = SpotlightController.GetPlayers(SpotlightRow.Youth)[^1];
        int cost = SpotlightController.GetPlayerCost(player, discount: true);
        ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);
        Press($"Player{player.Id}");
        string question = Window.Modals.Top!.Node<RichText>("BottomPanel/ModalText").Text!;
        Pay(cost);
        Assert.True(player.IsAtUserClub);
        Assert.Contains(MonetaryHelpers.GetValueText(player.Contract.Wage, true), question, StringComparison.Ordinal);
    }

    private void BuyAtOnce()
    {
        var player = OnSale();
        int cost = SpotlightController.GetPlayerCost(player, SpotlightController.IsInSpotlight(player));
        OpenBids(player);
        Press("BuyNow");
        Pay(cost);
        Assert.True(player.IsAtUserClub);
    }

    /// <summary>Looking for a weaker field of rivals costs the agent's fee again.</summary>
    private void BidThroughAnAgent()
    {
        var player = OnSale();
        for (int auction = 0; auction < 2; auction++)
        {
            OpenBids(player);
            foreach (char digit in player.RequiredTransferBidAmount(true).ToString(CultureInfo.InvariantCulture))
                Window.Press(PhysicalKey.Digit0 + (digit - '0'));
            Press("SubmitBid");
            credits -= player.CalculateAgentFee();
            Check();
            Window.Press(PhysicalKey.Escape);
            Settle();
            if (Window.Modals.IsModalDisplayed)
                Press("ConfirmBtn");
            if (player.IsAtUserClub || player.CanMakeTransferBidFor != CanTransferBid.Allowed)
                return;
        }
    }

    private void TakeTheOfferOfTheDay()
    {
        var offer = SpecialOffer.Current!;
        injected += Shop.GetCashAmount(offer.Bundle.Cash);
        ShopModalController.Open(ShopModalController.ScreenTypes.Bundles);
        Press(offer.OfferID);
        Pay(offer.Cost);
        boosts += offer.Bundle.Boosts;
    }

    private void AskForOthersInTheSpotlight()
    {
        var offered = SpotlightController.GetPlayers(SpotlightRow.Main);
        hub.RedrawPage();
        Press($"Spotlight{offered[0].Id}");
        Press("RefreshMain");
        Pay(SpotlightController.RefreshCost);
        Assert.Empty(SpotlightController.GetPlayers(SpotlightRow.Main).Intersect(offered));
    }

    private void TakeOverAClub()
    {
        var club = Game.GetInstance().g_ClubData.Values.First(JobApplicationManager.CanTakeOver);
        hub.ChangeScreen(Constants.UNMANAGED_OVERVIEW_SCREEN, club.ID);
        Settle();
        int price = club.TakeoverPrice;
        Press("TakeOver");
        Pay(price);
        Window.Pass(2);
        Assert.Equal(club.ID, Game.GetCurrentUserClubID());
        hub = UI.Current!;
        injected = 0;
    }

    private static PlayerData OnSale() =>
        Game.GetInstance()
            .g_PlayerData.Values.First(player =>
                player
                    is { HasClub: true, CanMakeTransferBidFor: CanTransferBid.Allowed, IsOnLoan: false, Value: > 1_000_000 and < 5_000_000 }
                && !player.IsAtUserClub
                && player.RatingForClub(Club.ClubID) >= PlayerData.PlayerTalkToClubRequiredScore
            );

    private void OpenBids(PlayerData player)
    {
        Club.Balance += 50_000_000;
        hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id);
        Settle();
        Press(nameof(PlayerActions.MakeTransferBid));
    }

    /// <summary>Confirms the question that names the price.</summary>
    private void Pay(int cost)
    {
        Press("ConfirmBtn");
        credits -= cost;
        Window.Modals.CloseAllModals();
        Settle();
    }

    private void Press(string button)
    {
        Settle();
        if (Node.Find(button) is Button found)
            found.Press();
        else
            Assert.Fail(
                $"There is no {button} on page {hub.g_currentscreen}, which says: {string.Join(" | ", TestWindow.TextsOf(Window.Window))}"
            );
        Settle();
    }

    /// <summary>Continues to the next day, whatever the career asks in between.</summary>
    private void PassADay()
    {
        var game = Game.GetInstance();
        var today = game.CurrentDate.Date;
        for (int press = 0; press < 60 && (game.CurrentDate.Date == today || game.Matchday.FlowPosition != FlowPosition.Off); press++)
        {
            career.Continue(hub);
            if (hub.Frame.FindShown("ButtonBoost0") != null)
                BoostForTheMatch();
        }
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        Settle();
        Window.Modals.CloseAllModals();
        Settle();
        // Matches bring experience, and each level brings a present.
        CountAnew();
    }

    /// <summary>The first boosted player of the day costs nothing.</summary>
    private void BoostForTheMatch()
    {
        int had = User.Boosts,
            cost = MatchdayBoost.IsFree ? 0 : MatchdayBoost.Cost;
        float weaker = StrengthInSight();
        Press("ButtonBoost0");
        float stronger = StrengthInSight();
        Press("ButtonBoost1");
        Assert.Equal(had - cost - MatchdayBoost.Cost, User.Boosts);
        Assert.True(weaker < stronger && stronger < StrengthInSight());
        matchesBoosted++;
    }

    /// <summary>The sum of all ratings that the page before the match shows.</summary>
    private float StrengthInSight() =>
        hub
            .Frame.GetVisualDescendants()
            .OfType<RatingHexagon>()
            .Where(rating => rating.FindAncestorOfType<MatchToken>() != null)
            .Sum(rating => rating.Rating);

    /// <summary>Drops everything in memory, and reads the account and the career as a new process would.</summary>
    private void StartAnew(bool isSaved)
    {
        if (isSaved)
            Save.SaveData();
        string career = CareerFingerprint.Of(Game.GetInstance());
        LeaveCareer.ExitGame();
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.True(Save.LoadData(0));
        Save.CurrentSlot = 0;
        hub = OpenCareer.Show();
        Settle();
        if (isSaved)
            Assert.Equal(career, CareerFingerprint.Of(Game.GetInstance()));
        Check();
    }

    private void Settle()
    {
        do Window.Pass(.2);
        while (UI.Current is { IsBusy: true });
    }

    private sealed class SettableClock : TimeProvider
    {
        public DateTime Now { get; set; }

        public override DateTimeOffset GetUtcNow() => Now;
    }
}

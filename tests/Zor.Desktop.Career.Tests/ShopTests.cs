using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>A new user earns credits, buys, and sees in the bars of the shop what he has.</summary>
public sealed class ShopTests : IDisposable
{
    private readonly TimeProvider before = AppState.Clock;
    private readonly LateClock clock = new();

    public ShopTests()
    {
        AppState.Clock = clock;
        UserManagerProfileData.Forget();
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 0);
    }

    public void Dispose()
    {
        AppState.Clock = before;
        UserManagerProfileData.Forget();
    }

    private sealed class LateClock : TimeProvider
    {
        public TimeSpan Late { get; set; }

        public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Late;
    }

    [AvaloniaFact]
    public void PredictionsStayWhileOneLooksAtAnotherDay()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        PredictorModal.Open();
        window.Test.Settle();
        Predictions()[0].SelectedIndex = 1;
        foreach (string arrow in new[] { "ChevronRight", "ChevronLeft" })
        {
            ((Button)window.Test.Modals.Top!.FindShown(arrow)!).Press();
            window.Test.Settle();
        }
        Assert.Equal([1, -1], Predictions()[..2].Select(choice => choice.SelectedIndex));

        List<Tabs> Predictions() => [.. window.Test.Modals.Top!.GetVisualDescendants().OfType<Tabs>()];
    }

    [AvaloniaFact]
    public void WhoeverWantsToPayForABadgeReadsAtWhichLevelItIsFree()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        CustomerDataController.CustomerDataHolder.Userdata.Credits = 1000;
        BadgePurchase.Buy(ManagerBadge.Professional, () => { });
        window.Test.Settle();
        Assert.Contains("free at manager level 6.", ((RichText)window.Test.Modals.Top!.FindShown("ModalText")!).Text);
    }

    [AvaloniaFact]
    public void TwoPressesPayOnce()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        user.Credits = 100;
        int given = 0;
        for (int press = 0; press < 2; press++)
            CustomerDataController.ConsumeItem(0, 10, "drill", () => given++);
        window.Test.Settle();
        Assert.Equal((1, 90), (given, user.Credits));
    }

    /// <summary>Its button would lead away from what the user cannot see again.</summary>
    [AvaloniaFact]
    public void ATipDoesNotLieOverADrawOrTheLastResults()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        Game.CurrentUserClub!.Balance = 1_000_000_000;
        hub.ChangeScreen(Constants.CUP_DRAW_SCREEN, Association.GetAllCups(Association.EnglandID)[0]);
        Assert.False(IsTipShown());
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        ShowResults();
        Assert.False(IsTipShown());
        hub.Frame.EndNotices();
        window.Test.Pass(10);
        Assert.False(window.Test.Modals.IsModalDisplayed);
        ShowResults();
        Assert.False(IsTipShown());
        window.Test.Pass(10);
        Assert.True(window.Test.Modals.IsModalDisplayed);

        void ShowResults()
        {
            hub.Frame.ShowBusy(true);
            hub.Frame.GetVisualDescendants()
                .OfType<CalendarCover>()
                .Single()
                .ShowMatches(new PassingDay("", IsPlayed: true, Seconds: 9, []));
            hub.Frame.ShowBusy(false);
        }

        bool IsTipShown()
        {
            ContextualShopOffer.Open();
            window.Test.Settle();
            return window.Test.Modals.IsModalDisplayed;
        }
    }

    [AvaloniaFact]
    public void AfterHisFirstMatchAUserIsGivenThingsAndBuysOthers()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        window.Test.Pass(1);
        Assert.False(window.Test.Modals.IsModalDisplayed);

        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 1);
        // He first reads why the calendar has stopped.
        Helpers.ShowToast("The transfer window closes tonight.", ToastKind.Stop);
        GoHome();
        Assert.False(window.Test.Modals.IsModalDisplayed);
        window.Test.Pass(3);
        GoHome();
        Press("ConfirmBtn");
        Assert.Equal((150, 8), (user.Credits, user.Boosts));
        Assert.NotNull(window.Test.Modals.Top!.FindShown("RefreshMain"));
        window.Test.Modals.CloseAllModals();

        GoHome();
        Assert.False(window.Test.Modals.IsModalDisplayed);
        clock.Late = TimeSpan.FromMinutes(6);
        GoHome();
        Press("ClaimButton");
        Assert.Equal((160, 9), (user.Credits, user.Boosts));
        window.Test.Modals.CloseAllModals();

        GoHome();
        Assert.False(window.Test.Modals.IsModalDisplayed);
        ShopModalController.Open(ShopModalController.ScreenTypes.Boosts);
        Press("zor24_boost_3");
        Press("ConfirmBtn");
        Assert.Equal((60, 24), (user.Credits, user.Boosts));
        Press("zor24_boost_4");
        Assert.Equal("You need 190 more credits", window.Test.Modals.Top!.Node<TextBlock>("TopPanel/Text").Text);
        window.Test.Modals.CloseAllModals();

        double balance = Game.GetInstance().CurrentManagedClub.Balance;
        ShopModalController.Open(ShopModalController.ScreenTypes.Cash);
        Press("zor24_cash_1");
        Press("ConfirmBtn");
        Assert.Equal(35, user.Credits);
        Assert.Equal(balance + Shop.GetCashAmount(2_500_000), Game.GetInstance().CurrentManagedClub.Balance);
        window.Test.Modals.CloseAllModals();
        window.Test.Pass(1);
        Assert.Equal(("35", "24"), (Counter("Credits"), Counter("Morale")));

        void GoHome()
        {
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
            window.Test.Pass(1);
        }

        void Press(string button)
        {
            window.Test.Settle();
            ((Button)window.Test.Modals.Top!.FindShown(button)!).Press();
            window.Test.Settle();
        }

        string Counter(string name) => hub.Frame.Node<TextBlock>($"TopBar/CurrencyBar/{name}/Left/Amount").Text!;
    }

    [AvaloniaFact]
    public void AHintAboutMoneyLeadsToItsPack()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        CustomerDataController.CustomerDataHolder.Userdata.Credits = 60;
        var club = Game.GetInstance().CurrentManagedClub;
        double balance = club.Balance;
        ShopPacks.OfferCash("zor24_cash_2");
        window.Test.Settle();
        ((Button)window.Test.Modals.Top!.FindShown("ConfirmBtn")!).Press();
        window.Test.Settle();
        Assert.Equal((10, balance + Shop.GetCashAmount(6_000_000)), (CustomerDataController.Credits, club.Balance));
        Assert.IsType<ShopModalController>(window.Test.Modals.Top);
    }

    [AvaloniaFact]
    public void WhatCannotBeSoldNowCostsNothing()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        ShopModalController.Open(ShopModalController.ScreenTypes.Bundles);
        var shop = window.Test.Modals.Top!;
        // An offer of a day that has ended can't be bought.
        ShopPurchase.Buy("zor24_bundle_former" + SpecialOffer.Ending, 80, shop);
        window.Test.Settle();
        Assert.Same(shop, window.Test.Modals.Top);

        AjaxRequest.Server = new SilentServer();
        try
        {
            ShopPurchase.Buy("zor24_boost_1", 25, shop);
            window.Test.Settle();
        }
        finally
        {
            AjaxRequest.Server = new LocalGameServer();
        }
        Assert.Equal((100, 5), (user.Credits, user.Boosts));
        ((Button)window.Test.Modals.Top!.FindShown("ConfirmBtn")!).Press();
        window.Test.Settle();
        Assert.Equal((75, 8), (user.Credits, user.Boosts));
        Assert.Same(shop, window.Test.Modals.Top);
    }

    private sealed class SilentServer : IGameServer
    {
        public void Post(AjaxRequest.DataTitles kind, string request, int seconds, Action<ServerReply> answered) =>
            Shell.Current.Post(() => answered(new ServerReply(0, "no answer", "")));
    }

    /// <summary>Buying credits is only practised, in a second account with careers and settings of its own.</summary>
    [AvaloniaFact]
    public void PracticeLeavesNoTraceInTheUsualAccount()
    {
        using var window = new CareerWindow();
        string usual = DataFolder.Root;
        Settings.Open(DataFolder.PathOf("settings.json"));
        UserManagerProfileData.LoadUserManagerProfile();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        Assert.Null(OnlineServices.Store);

        PracticeMode.Switch(true);
        OnlineServices.Store!.Buy(
            "zor24_gold_1",
            order =>
            {
                Assert.NotNull(CustomerDataController.BookPurchase("zor24_gold_1", order));
                Assert.Null(CustomerDataController.BookPurchase("zor24_gold_1", order));
            }
        );
        Assert.Equal(100, CustomerDataController.Credits);
        ((Button)window.Test.Modals.Top!.FindShown("ConfirmBtn")!).Press();
        Assert.Equal(200, CustomerDataController.Credits);
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 7);

        PracticeMode.Switch(false);
        Assert.Equal((usual, 100, 0), (DataFolder.Root, CustomerDataController.Credits, Settings.GetInt(Constants.PREFS_GAMES_PLAYED)));
        Assert.Null(OnlineServices.Store);
        Assert.NotSame(user, CustomerDataController.CustomerDataHolder.Userdata);
        Settings.Close();
    }

    /// <summary>The disk may be full. Here, a folder stands where the account belongs.</summary>
    [AvaloniaFact]
    public void PracticeWaitsUntilTheUsualAccountIsOnTheDisk()
    {
        using var window = new CareerWindow();
        Settings.Open(DataFolder.PathOf("settings.json"));
        UserManagerProfileData.LoadUserManagerProfile();
        string account = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
        Directory.CreateDirectory(account);
        CustomerDataController.SetCreditAmount(777, "");
        UserManagerProfileData.SaveUserManagerProfile();
        PracticeMode.Switch(true);
        Assert.Equal((false, 777), (PracticeMode.IsOn, CustomerDataController.Credits));
        Directory.Delete(account);
        PracticeMode.Switch(true);
        Assert.True(PracticeMode.IsOn);
        PracticeMode.Switch(false);
        Assert.Equal(777, CustomerDataController.Credits);
        Settings.Close();
    }

    [AvaloniaFact]
    public void TheDeskOfThePracticeStoreAnswersFromTheHandbook()
    {
        using var window = new CareerWindow();
        Settings.Open(DataFolder.PathOf("settings.json"));
        PracticeMode.Switch(true);
        HelpController.Open();
        window.Test.Settle();
        Write("I want a scout");
        Assert.False(Send.IsEnabled);
        Write("How do I send a scout to a country?");
        Send.Press();
        window.Test.Settle();
        window.Test.Modals.CloseAllModals();
        HelpController.Open();
        window.Test.Settle();
        var answer = window.Test.Modals.Top!.GetVisualDescendants().OfType<RichText>().Single();
        Assert.Contains(Translation.GetText("scouting"), answer.Text);
        ((Button)window.Test.Modals.Top!.FindShown("DoneBtn")!).Press();
        window.Test.Settle();
        Assert.NotNull(window.Test.Modals.Top!.FindShown("NewQuestion"));
        PracticeMode.Switch(false);
        Settings.Close();

        void Write(string words)
        {
            ((TextBox)window.Test.Modals.Top!.FindShown("InputField")!).Text = words;
            window.Test.Settle();
        }
    }

    private static Button Send => (Button)ModalController.Instance.Top!.FindShown("SendButton")!;

    /// <summary>People may edit these files by hand, and the title page must open all the same.</summary>
    [AvaloniaTheory]
    [InlineData("practice", "a file where the folder belongs", false, "practice.bad")]
    [InlineData("practice/remote.json", """{ "PromotionObject": {}, "PromotionObject": {} }""", true, "remote.json.bad")]
    [InlineData("practice/remote.json", """{ "PromotionObject": null }""", true, "remote.json.bad")]
    [InlineData("practice/remote.json", "", true, "remote.json.bad")]
    [InlineData("practice/settings.json", "[7", true, "settings.json.bad")]
    [InlineData("practice/events.jsonl/a", "a folder where a file belongs", true, null)]
    public void NonsenseInThePracticeStoreKeepsNobodyOut(string file, string text, bool hasFolder, string? aside)
    {
        using var window = new CareerWindow();
        string usual = DataFolder.Root;
        Settings.Open(DataFolder.PathOf("settings.json"));
        Settings.SetInt("practicestore", 1);
        if (hasFolder)
            Directory.CreateDirectory(Path.GetDirectoryName(DataFolder.PathOf(file))!);
        File.WriteAllText(DataFolder.PathOf(file), text);
        _ = DamagedFiles.TakeNews().Count();
        try
        {
            PracticeMode.Start();
            window.Test.Stage.Page.Show(new LandingPage());
            window.Test.Settle();
            Assert.Equal(
                aside != null,
                window.Test.Stage.Page.GetVisualDescendants().OfType<TextBlock>().Any(line => line.Text?.Contains(aside ?? ".bad") == true)
            );
        }
        finally
        {
            PracticeMode.Leave();
            Settings.Close();
        }
        Assert.Equal(usual, DataFolder.Root);
    }

    [AvaloniaFact]
    public void TheQuestionAboutAdvertsComesUntilAnAnswerIsKept()
    {
        using var window = new CareerWindow();
        Settings.Open(DataFolder.PathOf("settings.json"));
        string account = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
        UserManagerProfileData.LoadUserManagerProfile();
        OnlineServices.Adverts = new HouseAdverts();
        try
        {
            Ask();
            Press("Terms");
            ModalController.Instance.CloseModal();
            // A folder stands where the file should be written, so it can't be saved.
            Directory.CreateDirectory(account);
            Press("Confirm");
            Assert.False(TermsModal.IsAccepted);

            Directory.Delete(account);
            Ask();
            Press("Confirm");
            Assert.True(TermsModal.IsAccepted);
            Ask();
            Assert.False(ModalController.Instance.IsModalDisplayed);
        }
        finally
        {
            OnlineServices.Adverts = null;
            UserManagerProfileData.Forget();
            Settings.Close();
        }

        void Ask()
        {
            TermsModal.LaunchIfRequired();
            window.Test.Settle();
        }

        void Press(string button)
        {
            ((Button)window.Test.Modals.Top!.FindShown(button)!).Press();
            window.Test.Settle();
        }
    }

    [AvaloniaFact]
    public void APlayerInTheSpotlightComesAtOnce()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        var user = CustomerDataController.CustomerDataHolder.Userdata;
        user.Credits = 100_000;
        // Whoever declines finds the same page, and not another player in the same place.
        ShopModalController.Open(ShopModalController.ScreenTypes.Front);
        window.Test.Settle();
        Press($"Player{SpotlightController.GetPlayers(SpotlightRow.Main)[0].Id}");
        window.Test.Press(Avalonia.Input.PhysicalKey.Escape);
        Assert.Equal(0, window.Test.Modals.Top!.Node<Tabs>("SideBar").SelectedIndex);

        var player = SpotlightController.GetPlayers(SpotlightRow.Youth)[0];
        int cost = SpotlightController.GetPlayerCost(player, discount: true);
        double balance = Game.GetInstance().CurrentManagedClub.Balance;

        ShopModalController.Open(ShopModalController.ScreenTypes.Spotlight);
        window.Test.Settle();
        Press($"Player{player.Id}");
        Press("ConfirmBtn");
        Assert.Equal((Game.GetCurrentUserClubID(), 100_000 - cost), (player.ClubId, user.Credits));
        Assert.Equal(balance, Game.GetInstance().CurrentManagedClub.Balance);
        Assert.IsType<ContractResultModal>(window.Test.Modals.Top);
        Assert.DoesNotContain(player, SpotlightController.GetPlayers(SpotlightRow.Youth));

        void Press(string button)
        {
            ((Button)window.Test.Modals.Top!.FindShown(button)!).Press();
            window.Test.Settle();
        }
    }
}

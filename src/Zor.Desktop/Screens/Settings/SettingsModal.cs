using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's settings, and the buttons that leave the career or the game.</summary>
public class SettingsModal : Border
{
    private static readonly ModalRow Row = new("Modals/SettingsModal", "settings");

    public static void Show() => ModalController.Instance.Show<SettingsModal>(Row).Init();

    /// <summary>Saves the settings at once, in case the computer fails later.</summary>
    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        Settings.Save();
    }

    private void Init()
    {
        Bind("Music", "music", Settings.ToggleMusic, SettingsToggles.DrawMusic);
        Bind("SFX", "sounds", Settings.ToggleSFX, SettingsToggles.DrawSFX);
        Bind("LessMotion", Translation.GetText("less-motion"), Comfort.LessMotion, isOn => Comfort.LessMotion = isOn);
        Bind("FullScreen", Translation.GetText("full-screen"), Comfort.FullScreen, isOn => Comfort.FullScreen = isOn);
        Bind("MatchWaits", Translation.GetText("match-waits"), MatchSettings.WaitsForUser, isOn => MatchSettings.WaitsForUser = isOn);
        ToolTip.SetTip(this.Node("BottomPanel/MatchWaits"), Translation.GetText("match-waits-tip"));
        BindCurrency();
        BindLanguage();
        BindTutorials();
        this.Node<TextBlock>("BottomPanel/TextSize/Title").Text = Translation.GetText("text-size");
        var sizes = this.Node<Tabs>("BottomPanel/TextSize/Sizes");
        foreach (int size in Comfort.TextSizes)
        {
            var tab = new Tab { Content = Written.Percent(size), IsEnabled = Comfort.HasRoom(size) };
            if (!tab.IsEnabled)
                ToolTip.SetTip(tab, Translation.GetText(Comfort.FullScreen ? "text-size-no-room" : "text-size-full-screen"));
            ToolTip.SetShowOnDisabled(tab, true);
            sizes.Items.Add(tab);
        }
        sizes.SelectedIndex = Comfort.TextSizes.ToList().IndexOf(Comfort.TextSize);
        sizes.SelectionChanged += (_, _) => Comfort.TextSize = Comfort.TextSizes[Math.Max(0, sizes.SelectedIndex)];

        this.Node<TextBlock>("BottomPanel/GFX/Title").Text = Translation.GetText("menu-options-graphics");
        var levels = this.Node<Tabs>("BottomPanel/GFX/Levels");
        foreach (string level in SceneController.LevelNames)
            levels.Items.Add(new Tab { Content = level });
        levels.SelectedIndex = (int)SceneController.CurrentQualityLevel;
        levels.SelectionChanged += (_, _) => SceneController.SetQualityLevel((QualityLevel)Math.Max(0, levels.SelectedIndex));

        var name = this.Node<Button>("BottomPanel/UserName/Button");
        this.Node<TextBlock>("BottomPanel/UserName/Title").Text = Translation.GetText("change-name");
        ShowName();
        name.OnPress(() =>
            UserProfileCreateModal.Open(
                startGame: false,
                () =>
                {
                    ShowName();
                    PlayerProfileHelpers.Refresh();
                }
            )
        );
        // A user without a name is asked for it before his first career, so he needs no button here.
        this.Node("BottomPanel/UserName").IsVisible = UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName != "";

        BindPractice();
        BindAdverts();
        BindDataPack();
        Bind("Images", "display-images", Settings.ToggleImages, SettingsToggles.DrawImages);
        ToolTip.SetTip(this.Node("BottomPanel/Images"), Translation.GetText("display-images-tip"));

        Offer("HandbookBtn", Translation.GetText("manager-handbook"), () => ManagerHandbookModal.Open());
        Offer("KeysBtn", Translation.GetText("faq-9-t"), () => ManagerHandbookModal.Open(Handbook.Keys));
        Offer("NewsBtn", Translation.GetText("whats-new"), NewsFeedModal.Open);
        Offer("AboutBtn", Translation.GetText("about-the-game"), () => ManagerHandbookModal.Open(Handbook.About));
        Offer("FeedbackBtn", Translation.GetText("leave-feedback"), FeedbackModal.Open);
        Offer("BugBtn", Translation.GetText("report-a-bug"), BugReportModal.Show);
        Offer("DeskBtn", Translation.GetText("desk-ask"), HelpController.Open);
        this.Node("BottomPanel/Help/DeskBtn").IsVisible = OnlineServices.Desk != null;
        Offer("DataBtn", Translation.GetText("your-data"), UserDataModal.Show);

        string account = OnlineServices.SignIn?.UserID ?? "";
        Offer(
            "CustomerID",
            Translation.GetText("account-number", ("Account", account)),
            () =>
            {
                account.CopyToClipboard();
                Helpers.ShowToast(Translation.GetText("copied", ("Words", account)), ToastKind.Good);
            }
        );
        this.Node("BottomPanel/Help/CustomerID").IsVisible = account != "";

        var save = this.Node<Button>("BottomPanel/Panel/SaveBtn");
        save.Content = Translation.GetText("save-career");
        save.IsVisible = UI.Current != null && Save.SaveSlotLoaded;
        save.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            UI.GetInstance().SaveCareer();
        });
        var leave = this.Node<Button>("BottomPanel/Panel/LeaveBtn");
        leave.Content = Translation.GetText("leave-career");
        leave.IsVisible = UI.Current != null;
        leave.OnPress(LeaveCareer.Confirm);
        var exit = this.Node<Button>("BottomPanel/Panel/ExitBtn");
        exit.Content = Translation.GetText("exit");
        exit.OnPress(() => ModalController.Instance.ConfirmCloseApp());
    }

    private void Offer(string id, string name, Action press)
    {
        var button = this.Node<Button>("BottomPanel/Help/" + id);
        button.Content = name;
        button.OnPress(press);
    }

    /// <summary>Offers the currencies. A choice changes all amounts at once, also on the page behind.</summary>
    private void BindCurrency()
    {
        this.Node<TextBlock>("BottomPanel/Currency/Title").Text = Translation.GetText("currency");
        var choices = this.Node<Tabs>("BottomPanel/Currency/Choices");
        var currencies = Constants.CONST_CURRENCY_SYMBOLS.ToList();
        foreach (var (_, symbol) in currencies)
            choices.Items.Add(new Tab { Content = symbol });
        choices.SelectedIndex = currencies.FindIndex(currency => currency.Value == AppState.CurrencySymbol);
        choices.SelectionChanged += (_, _) => MonetaryHelpers.SetCurrency(currencies[Math.Max(0, choices.SelectedIndex)].Key);
    }

    /// <summary>Offers the languages, but only without an open career, whose texts would stay in the old one.</summary>
    private void BindLanguage()
    {
        this.Node("BottomPanel/Language").IsVisible = UI.Current == null && LanguageModal.Offered.Count > 1;
        this.Node<TextBlock>("BottomPanel/Language/Title").Text = Translation.GetText("language");
        var button = this.Node<Button>("BottomPanel/Language/Button");
        button.Content = Constants.AVAILABLE_LANGUAGES[AppState.CustomerLang];
        button.OnPress(LanguageModal.Open);
    }

    private void BindTutorials()
    {
        Bind("Tutorials", Translation.GetText("tutorials"), TutorialController.AreOn, isOn => TutorialController.AreOn = isOn);
        this.Node<TextBlock>("BottomPanel/TutorialsAgain/Title").Text = Translation.GetText("tutorials-from-start");
        var again = this.Node<Button>("BottomPanel/TutorialsAgain/Button");
        again.Content = Translation.GetText("tutorials-again");
        again.OnPress(() =>
        {
            TutorialController.ClearTutorialHistory();
            this.Node<Switch>("BottomPanel/Tutorials/Button").IsChecked = true;
            Helpers.ShowToast(Translation.GetText("tutorials-return"), ToastKind.Good);
        });
    }

    private void Bind(string part, string name, bool isOn, Action<bool> set)
    {
        var row = this.Node("BottomPanel/" + part);
        row.Node<TextBlock>("Title").Text = name;
        SettingsToggles.Draw(row, isOn);
        var button = row.Node<Switch>("Button");
        AutomationProperties.SetName(button, name);
        button.IsCheckedChanged += (_, _) =>
        {
            SettingsToggles.Draw(row, button.IsChecked == true);
            set(button.IsChecked == true);
        };
    }

    /// <summary>The switch for practice mode, which appears only on the first page.</summary>
    private void BindPractice()
    {
        var row = this.Node("BottomPanel/Practice");
        row.IsVisible = UI.Current == null && !Save.SaveSlotLoaded;
        row.Node<TextBlock>("Title").Text = Translation.GetText("practice-store");
        ToolTip.SetTip(row, Translation.GetText("practice-store-tip"));
        var practice = row.Node<Switch>("Button");
        AutomationProperties.SetName(practice, Translation.GetText("practice-store"));
        SettingsToggles.Draw(row, PracticeMode.IsOn);
        practice.IsCheckedChanged += (_, _) =>
        {
            if (practice.IsChecked == PracticeMode.IsOn)
                return;
            if (PracticeMode.IsOn)
            {
                PracticeMode.Change(isOn: false);
                return;
            }
            // The user is asked first, because the first page will no longer show his careers.
            practice.IsChecked = false;
            ModalController.Instance.ShowConfirmModal(
                Translation.GetText("practice-store"),
                Written.Sentences(Translation.GetText("practice-store-tip"), Translation.GetText("practice-store-careers")),
                () => PracticeMode.Change(isOn: true),
                Translation.GetText("practice-store-enter")
            );
        };
    }

    /// <summary>The switch for personal adverts. The user agrees with one press, and is asked to confirm when he withdraws that.</summary>
    private void BindAdverts()
    {
        var row = this.Node("BottomPanel/TermsOptIn");
        row.IsVisible = OnlineServices.Adverts != null;
        string name = Translation.GetText("targeted-adverts-settings");
        row.Node<TextBlock>("Title").Text = name;
        var button = row.Node<Switch>("Button");
        AutomationProperties.SetName(button, name);
        SettingsToggles.Draw(row, TermsModal.IsAccepted);
        button.IsCheckedChanged += (_, _) =>
        {
            if (button.IsChecked == TermsModal.IsAccepted)
                return;
            if (!TermsModal.IsAccepted)
            {
                Change(true);
                return;
            }
            button.IsChecked = true;
            ModalController.Instance.ShowConfirmModal(
                Translation.GetText("targeted-adverts-non-relevant"),
                Translation.GetText("targeted-adverts-confirm-sentence"),
                () =>
                {
                    ModalController.Instance.CloseModal();
                    Change(false);
                }
            );
        };

        void Change(bool isAccepted)
        {
            TermsModal.SubmitTargetedAdsAccepted(isAccepted);
            SettingsToggles.Draw(row, TermsModal.IsAccepted);
        }
    }

    /// <summary>Offers the data packs, but only without an open career, which keeps the names that it began with.</summary>
    private void BindDataPack()
    {
        var row = this.Node("BottomPanel/DataPack");
        row.IsVisible = UI.Current == null;
        row.Node<TextBlock>("Title").Text = Translation.GetText("names-of-world");
        var button = row.Node<Button>("Button");
        button.Content = DataPackController.GetInstance().GetSelectedDataPackName();
        button.OnPress(() => DataPackModal.Open(() => button.Content = DataPackController.GetInstance().GetSelectedDataPackName()));
    }

    private void ShowName() =>
        this.Node<Button>("BottomPanel/UserName/Button").Content = UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName;

    private void Bind(string part, TextKey key, Action<Control> press, Action<Control> draw)
    {
        var row = this.Node("BottomPanel/" + part);
        row.Node<TextBlock>("Title").Text = Translation.GetText(key);
        draw(row);
        var button = row.Node<Switch>("Button");
        AutomationProperties.SetName(button, Translation.GetText(key));
        button.Click += (_, _) => press(row);
    }
}

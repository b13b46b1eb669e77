using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The first page: the game's name, a picture of a match night, and the buttons that lead into a career.</summary>
public class LandingPage : Panel
{
    private readonly Picture title = new()
    {
        Recipe = new Wordmark(),
        Width = Wordmark.Width,
        Height = Wordmark.Height,
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Top,
    };

    private readonly Picture scene = new();
    private readonly StackPanel ways = new()
    {
        Width = 680,
        HorizontalAlignment = HorizontalAlignment.Left,
        VerticalAlignment = VerticalAlignment.Bottom,
    };
    private readonly StackPanel notes = new()
    {
        Spacing = 8,
        Margin = new Thickness(24),
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Top,
        MaxWidth = 480,
    };
    private readonly StackPanel actions = new() { Orientation = Orientation.Horizontal, Spacing = 8 };

    /// <summary>Offers and news, for users who have played before.</summary>
    private readonly Decorator showcase = new()
    {
        HorizontalAlignment = HorizontalAlignment.Right,
        VerticalAlignment = VerticalAlignment.Bottom,
    };

    private readonly IReadOnlyList<string> languages;

    public LandingPage()
        : this(LanguageModal.Offered) { }

    /// <param name="languages">The codes of the languages that the user can choose from.</param>
    public LandingPage(IReadOnlyList<string> languages)
    {
        this.languages = languages;
        AutomationProperties.SetName(title, "Pitchvane");
        Children.Add(scene);
        Children.Add(title);
        Children.Add(ways);
        Children.Add(notes);
        Children.Add(Version());
        Children.Add(showcase);
        DrawStartScreen();
    }

    public void DrawStartScreen()
    {
        ways.Children.Clear();
        Save.CheckForNewlyDroppedSaveFiles();
        if (Save.GetMostRecentSaveFromAllModes() is (var slot, { } save))
        {
            var look = SlotLooks.Of(slot, save);
            scene.Recipe = look.Id == 0 ? TouchlineScene.Neutral : new TouchlineScene(look.Name, look.Colour1);
            ways.Children.Add(
                Save.FaultOf(slot) is { } fault
                    ? new TitleCard(look.Name, SaveLoadScreen.Tell(fault), Translation.GetText("all-saves"), SaveLoadScreen.ShowLoad, look)
                    : new TitleCard(look.Name, Describe(save), Translation.GetText("continue-career"), () => SavedCareer.Open(slot), look)
            );
            ways.Children.Add(
                new UniformGrid
                {
                    Rows = 1,
                    ColumnSpacing = 12,
                    Margin = new Thickness(0, 12, 0, 0),
                    Children =
                    {
                        Way("Plus", Translation.GetText("new-career"), StartNewCareerGame).Id("CareerModeBtn"),
                        Way("ShieldPlusOutline", Translation.GetText("create-club-title"), FoundClub).Id("CreateClubBtn"),
                        Way("FolderOpenOutline", Translation.GetText("load-career"), SaveLoadScreen.ShowLoad).Id("LoadGameBtn"),
                    },
                }
            );
        }
        else
        {
            scene.Recipe = TouchlineScene.Neutral;
            ways.Children.Add(
                new TitleCard(
                    Translation.GetText("new-career-title"),
                    Translation.GetText("new-career-text"),
                    Translation.GetText("new-career"),
                    StartNewCareerGame
                )
            );
            var found = Way("ShieldPlusOutline", Translation.GetText("create-club-title"), FoundClub).Id("CreateClubBtn");
            found.Margin = new Thickness(0, 12, 0, 0);
            ways.Children.Add(found);
        }
        ways.Children.Add(actions);
        actions.Children.Clear();
        actions.Children.Add(
            Action(
                    "CardAccountDetailsOutline",
                    Translation.GetText("manager-profile"),
                    () => _ = Core.Background.Watch(UserProfileModal.OpenWithWorld())
                )
                .Id("ProfileBtn")
        );
        var unseen = new CountBlob { Count = NewsFeedModal.Unseen };
        var news = Action(
                "NewspaperVariantOutline",
                Translation.GetText("title-news"),
                () =>
                {
                    NewsFeedModal.Open();
                    unseen.Count = 0;
                }
            )
            .Id("NewsBtn");
        ((Panel)news.Content!).Children.Add(unseen);
        actions.Children.Add(news);
        var shop = Action(
                "ShoppingOutline",
                Translation.GetText("shop"),
                () => ShopModalController.Open(ShopModalController.ScreenTypes.Front)
            )
            .Id("ShopBtn");
        ((Panel)shop.Content!).Children.Add(new CountBlob { Word = RemoteConfig.Now.NotificationBadgeConfig.TextAt("ShopMainMenu") });
        actions.Children.Add(shop);
        actions.Children.Add(Action("CogOutline", Translation.GetText("settings"), SettingsModal.Show).Id("SettingsBtn"));
        // The game starts in the computer's language, which may not be the user's.
        if (languages.Count > 1)
            actions.Children.Add(
                Action("Translate", Constants.AVAILABLE_LANGUAGES[AppState.CustomerLang], () => LanguageModal.Open(languages))
                    .Id("LanguageBtn")
            );
        if (PracticeMode.IsOn)
            actions.Children.Add(
                Action("StorefrontOutline", Translation.GetText("practice-store-leave"), () => PracticeMode.Change(isOn: false))
                    .Id("LeavePracticeBtn")
            );
        actions.Children.Add(
            Action("ExitToApp", Translation.GetText("exit"), () => ModalController.Instance.ConfirmCloseApp()).Id("ExitBtn")
        );
        DrawShowcase();
    }

    /// <summary>Also called when the user's account is loaded after the page has been drawn.</summary>
    public void DrawShowcase() => showcase.Child = Showcase.Create(DrawStartScreen);

    /// <summary>Shows a message at a place without buttons.</summary>
    private void Say(string line) =>
        notes.Children.Add(
            new Border
            {
                Background = Paint.Panel,
                CornerRadius = new CornerRadius(6),
                MinHeight = 52,
                Padding = new Thickness(20, 12),
                HorizontalAlignment = HorizontalAlignment.Right,
                Child = new TextBlock
                {
                    Text = line,
                    VerticalAlignment = VerticalAlignment.Center,
                    Classes = { "wrap" },
                },
            }
        );

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        AnalyticsController.LogEvent("visitLandingPage");
        if (Stage.Current is { } stage)
            stage.Back = () => ModalController.Instance.ConfirmCloseApp();
        Dispatcher.UIThread.Post(
            () =>
            {
                // When the user has already closed the window, the messages wait for the next start.
                if (Stage.Current == null)
                    return;
                var news = DamagedFiles.TakeNews().ToList();
                news.ForEach(Say);
                // A user who has lost files reads about that first. All other dialogs wait for the next start.
                if (news.Count > 0)
                    return;
                TermsModal.LaunchIfRequired();
            },
            DispatcherPriority.Background
        );
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        bool compact = Stage.GetCompact(this);
        title.Margin = compact ? new Thickness(64, 48, 0, 0) : new Thickness(96, 72, 0, 0);
        ways.Margin = new Thickness(title.Margin.Left, 0, 0, compact ? 32 : 56);
        showcase.Margin = compact ? new Thickness(0, 0, 24, 44) : new Thickness(0, 0, 56, 56);
        actions.Margin = new Thickness(-16, compact ? 20 : 40, 0, 0);
        return base.MeasureOverride(availableSize);
    }

    /// <summary>The version number, which opens the list of what is new in it.</summary>
    private static Button Version()
    {
        var version = new Button
        {
            Classes = { "quiet", "small" },
            Margin = new Thickness(24, 4),
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Bottom,
            Content = Translation.GetText("version-number", ("Number", Save.buildVersion)),
        }.Id("GameVersion");
        ToolTip.SetTip(version, Translation.GetText("whats-new"));
        version.OnPress(NewsFeedModal.Open);
        return version;
    }

    private static string Describe(SaveMetadata save)
    {
        string date = save.GameDate == default ? "" : TimeDateHelpers.FormatShortDateForVersion(save.GameDate);
        return save.LeaguePosition > 0
            ? $"{date}\n{Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(save.LeaguePosition, false)))}"
            : date;
    }

    private static Button Way(string icon, string name, Action press)
    {
        var button = new Button
        {
            Classes = { "choice" },
            Height = 84,
            CornerRadius = new CornerRadius(8),
            Padding = new Thickness(24, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Left,
            Content = new DockPanel
            {
                HorizontalSpacing = 18,
                Children =
                {
                    new GameIcon { Icon = icon, Size = 26 },
                    new Snug
                    {
                        Child = new TextBlock
                        {
                            Text = name,
                            FontSize = 19,
                            FontWeight = Avalonia.Media.FontWeight.Bold,
                        },
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        };
        button.OnPress(press);
        return button;
    }

    private static void StartNewCareerGame()
    {
        AnalyticsController.LogEvent("startNewGamePressed");
        Begin(ClubPickerScreen.Open);
    }

    private static void FoundClub()
    {
        AnalyticsController.LogEvent("startNewGamePressed");
        Begin(CreateClubScreen.Open);
    }

    /// <summary>
    /// Starts a career. A new user first gives his name, his kind of manager and whose names the world has.
    /// </summary>
    /// <param name="office">The 3D room of the next dialog, which is prepared while he types his name.</param>
    private static void Begin(Func<Task> open, Task<ManagersOffice>? office = null)
    {
        if (UserManagerProfileController.GetUserManagerProfileCurrent().ManagerName == "")
        {
            var scene = Stage.Current!.Scene;
            UserProfileCreateModal.Open(startGame: true, () => Begin(open, office));
            // Posted, so that the dialog appears first instead of waiting for this work.
            Dispatcher.UIThread.Post(
                () =>
                {
                    scene.DrawAhead(ManagersOffice.Empty);
                    office = Core.Background.Ahead(() => new ManagersOffice());
                },
                DispatcherPriority.ContextIdle
            );
        }
        else if (UserManagerProfileController.GetUserManagerProfileCurrent().BaseManagerType == ManagerType.Unselected)
            ManagerSelectModal.Open(
                () => Begin(open),
                () => Stage.Current!.Page.Show(new LandingPage(), from: -1),
                stays: true,
                ahead: office
            );
        else if (DataPackController.GetInstance().ShouldForceDataPackSelection())
            DataPackModal.Open(() => Begin(open), isFirst: true);
        else
            _ = Core.Background.Watch(Enter(open));
    }

    private static async Task Enter(Func<Task> open)
    {
        var pages = Stage.Current!.Page;
        var before = pages.Shown;
        await open();
        // When the world cannot be loaded, nothing has replaced the room of the managers, so the user returns to the first page.
        if (pages.Shown == before && before is not LandingPage)
            pages.Show(new LandingPage());
    }

    private static Button Action(string icon, string name, Action press)
    {
        var button = new Button
        {
            Classes = { "quiet" },
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 8,
                Children =
                {
                    new GameIcon { Icon = icon, Size = 20 },
                    new TextBlock { Text = name },
                },
            },
        };
        button.OnPress(press);
        return button;
    }
}

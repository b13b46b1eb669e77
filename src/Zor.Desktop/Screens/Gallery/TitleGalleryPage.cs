using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The title page, as a new player finds it.</summary>
public sealed class TitleGalleryPage : IGalleryPage
{
    /// <summary>
    /// A slot that does not exist, so that a press in the gallery cannot change the careers of the developer who uses it.
    /// </summary>
    private const int NoSlot = -1;

    private const string Home = "/home/robin/.local/share/Zor24";

    public string Name => "Title";

    public int Order => 203;

    private LandingPage? page;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("later", ShowAgain),
            new("shop", () => ShopModalController.Open(ShopModalController.ScreenTypes.Front)),
            new("profile", UserProfileModal.Open),
            new("settings", SettingsModal.Show),
            new("settings in practice", () => ShopGalleryPage.Practise(SettingsModal.Show)),
            new("languages", () => LanguageModal.Open(Languages)),
            new("news", NewsFeedModal.Open),
            new("enjoyment", EnjoymentModal.Open),
            new("feedback", () => FeedbackModal.Open(Home)),
            new("bug report", BugReportModal.Show),
            new("help", () => HelpController.Show(Asked("How can I send young players out on loan?"))),
            new("your data", () => UserDataModal.Show(Home)),
            new("careers", () => SaveLoadScreen.Show(Careers())),
            new("career that fails", () => SaveLoadScreen.ShowFailure(NoSlot)),
        ];

    private static TicketData Asked(string question) =>
        new() { TicketID = "1", Comments = [Said(question, isUser: true), Said(new PracticeDesk().Answer(question), isUser: false)] };

    private static SupportMessage Said(string words, bool isUser) =>
        new()
        {
            UserComment = isUser,
            Comment = words,
            CommentDate = new DateTime(2024, 3, 16, 18, 30, 0, DateTimeKind.Utc).ToTimestamp(),
        };

    /// <summary>All languages that the game supports, including those without texts so far.</summary>
    private static IReadOnlyList<string> Languages => [.. Constants.AVAILABLE_LANGUAGES.Keys];

    public Control Wide() => page = new LandingPage(Languages);

    /// <summary>Shows the page as a returning player finds it.</summary>
    private void ShowAgain()
    {
        int before = Settings.GetInt(Constants.PREFS_GAMES_PLAYED);
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 1);
        page!.DrawStartScreen();
        Settings.SetInt(Constants.PREFS_GAMES_PLAYED, before);
    }

    /// <summary>A career that can be opened, and one for each reason why it cannot be.</summary>
    private static IEnumerable<SavePlace> Careers()
    {
        var day = new DateTime(2024, 3, 16);
        var copy = new SaveMetadata { GameDate = day.AddDays(-7) };
        var kinds = new (SaveFault? Fault, SaveMetadata? Copy)[]
        {
            (null, null),
            (SaveFault.Damaged, copy),
            (SaveFault.Damaged, null),
            (SaveFault.TooNew, null),
            (SaveFault.OutOfReach, null),
        };
        return kinds.Select(
            (kind, i) =>
                new SavePlace(
                    NoSlot,
                    new SaveMetadata
                    {
                        GameDate = day,
                        SaveDate = day.AddMonths(i),
                        BuildVersion = Save.buildVersion,
                    },
                    SampleClubs.League[i],
                    kind.Fault,
                    kind.Copy
                )
        );
    }
}

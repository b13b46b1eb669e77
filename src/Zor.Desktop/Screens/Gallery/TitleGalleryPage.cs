using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The title page, as a new player finds it.</summary>
public sealed class TitleGalleryPage : IGalleryPage
{
    public string Name => "Title";

    public int Order => 203;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("settings", SettingsModal.Show),
            new("news", NewsFeedModal.Open),
            new("bug report", BugReportModal.Show),
            new("your data", () => UserDataModal.Show("/home/robin/.local/share/Zor24")),
        ];

    public Control Wide() => new LandingPage();
}

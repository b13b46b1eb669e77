using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What is new in each version.</summary>
public static class NewsFeedModal
{
    private const string Seen = "newsfeedlastviewed";

    private const double MostHeight = 420;

    private static readonly ModalRow Row = new("Modals/PlainModal", "whats-new") { Name = "NewsFeedModal" };

    private static string Latest => VersionNews.All[0].Version;

    /// <summary>How many news the user has not seen since an update. A new user has no older version to compare with.</summary>
    public static int Unseen
    {
        get
        {
            if (Settings.GetInt(Constants.PREFS_GAMES_PLAYED) == 0)
                Settings.SetString(Seen, Latest);
            return Settings.GetString(Seen) == Latest ? 0 : 1;
        }
    }

    public static void Open()
    {
        Settings.SetString(Seen, Latest);
        AnalyticsController.LogEvent("socialNewsFeed");
        var modal = ModalController.Instance.Show<Border>(Row);
        var close = Pose.Button(Translation.GetText("close"), ModalController.Instance.CloseModal, "primary").Id("ConfirmBtn");
        close.HorizontalAlignment = HorizontalAlignment.Right;
        modal
            .Node<Panel>("BottomPanel")
            .Children.Add(
                Pose.Column(
                    20,
                    new ScrollViewer { MaxHeight = MostHeight, Content = Pose.Column(24, [.. VersionNews.All.Select(Version)]) },
                    close
                )
            );
        close.Focus();
    }

    private static StackPanel Version(VersionNews news)
    {
        var rows = Pose.Column(
            10,
            Pose.Row(
                12,
                new Border
                {
                    Classes = { "chip" },
                    VerticalAlignment = VerticalAlignment.Center,
                    Child = new TextBlock { Text = news.Version },
                },
                Pose.Text(Translation.GetText(news.Title), "heading")
            )
        );
        foreach (var (icon, text) in news.Points)
        {
            var sign = new GameIcon
            {
                Icon = icon,
                Size = 22,
                Foreground = Paint.T2,
                VerticalAlignment = VerticalAlignment.Top,
            };
            rows.Children.Add(
                new DockPanel
                {
                    HorizontalSpacing = 14,
                    Margin = new Thickness(0, 0, 16, 0),
                    Children = { sign, Pose.Text(Translation.GetText(text), "t2", "wrap") },
                }
            );
        }
        return rows;
    }
}

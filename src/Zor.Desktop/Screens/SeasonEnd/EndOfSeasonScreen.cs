using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Looks back on the user's season over the whole window before the next one begins: how the club has ended up, and below it figures, the board, the money and the winners.</summary>
[Screen(Constants.END_OF_SEASON_SCREEN, IsFullWindow = true)]
public sealed class EndOfSeasonScreen : GamePage
{
    private static readonly (TextKey Name, Func<EndOfSeasonData, bool, Control> Draw)[] Views =
    [
        ("stats", (season, compact) => new SeasonFigures(season, compact)),
        ("board", (season, compact) => new BoardView(ClubBooks.Of(season), compact)),
        ("finances", (season, compact) => new SeasonBooks(season, compact)),
        ("CompetitionWinners", (season, compact) => new SeasonWinners(season, compact)),
        ("msg-team-of-season-title", (season, compact) => new SeasonEleven(season, compact)),
    ];

    private int view;

    protected override void OnOpened() => view = 0;

    protected override Control Draw(bool compact)
    {
        if (Subject is not EndOfSeasonData season)
            return new EmptyNote { Title = Translation.GetText("no-season-review") }.With(Translation.GetText("back"), Hub.BackButton);
        var body = new Decorator { Margin = new Thickness(compact ? 16 : 24, compact ? 12 : 20, compact ? 16 : 24, compact ? 16 : 24) };
        var tabs = Pose.Views(
                body,
                Views.Select(each => Translation.GetText(each.Name)),
                view,
                at => Views[view = at].Draw(season, compact)
            )
            .Id("NavBar");
        tabs.Height = compact ? 44 : 60;
        var band = new Border
        {
            Classes = { "chrome" },
            Padding = new Thickness(10, 0),
            Child = tabs,
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new DockPanel
        {
            Children =
            {
                new SeasonHero(season, compact) { [DockPanel.DockProperty] = Dock.Top },
                band,
                body,
            },
        };
    }
}

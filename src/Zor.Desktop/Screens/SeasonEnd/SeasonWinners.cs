using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Who has won what in a country and on its continent: a shelf of trophies in the colours of the winners.</summary>
public sealed class SeasonWinners : DockPanel
{
    private const int Rows = 2;

    private readonly Decorator shelf = new();
    private readonly EndOfSeasonData season;
    private readonly bool compact;

    public SeasonWinners(EndOfSeasonData season, bool compact)
    {
        (this.season, this.compact) = (season, compact);
        VerticalSpacing = FrameSizes.Of(compact).Gap;
        Children.AddRange([SeasonCountries.Choose(Show), shelf]);
    }

    private void Show(int country)
    {
        var titles = SeasonTitle.Of(country);
        int columns = Math.Max(4, (titles.Count + Rows - 1) / Rows);
        var grid = new UniformGrid
        {
            Columns = columns,
            Rows = Rows,
            RowSpacing = FrameSizes.Of(compact).Gap,
            ColumnSpacing = FrameSizes.Of(compact).Gap,
        };
        foreach (var title in titles)
            grid.Children.Add(Card(title));
        shelf.Child = grid;
    }

    private Button Card(SeasonTitle title)
    {
        var winner = Game.clubData(title.Winner) == null ? null : Looks.Club(title.Winner);
        var club = new DockPanel
        {
            HorizontalSpacing = 8,
            HorizontalAlignment = HorizontalAlignment.Center,
            Children =
            {
                new Picture(winner == null ? null : new BadgeRecipe(winner), 24) { IsVisible = winner != null },
                new TextBlock
                {
                    Classes = { "bold", "name" },
                    Text =
                        winner == null ? Columns.Missing
                        : compact ? Club.GetMediumName(title.Winner)
                        : winner.Name,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
        };
        var words = new StackPanel
        {
            Spacing = compact ? 2 : 6,
            [DockProperty] = Dock.Bottom,
            Children =
            {
                new TextBlock
                {
                    Classes = { "small", "t2", "name" },
                    Text = Helpers.GetCompetitionName((int)title.Type, title.CompetitionID),
                    HorizontalAlignment = HorizontalAlignment.Center,
                },
                club,
                new TextBlock
                {
                    Classes = { "caption" },
                    Text = season.SeasonID,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    IsVisible = !compact,
                },
            },
        };
        var card = new Button
        {
            Classes = { "bare", "card" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Padding = new Thickness(compact ? 8 : 14),
            Background = Game.IsUserClub(title.Winner) ? Paint.ClubWash : null,
            Content = new DockPanel
            {
                VerticalSpacing = compact ? 4 : 10,
                Children =
                {
                    words,
                    new Picture { Recipe = TrophyViews.PictureOf(title.Type, title.CompetitionID, winner) },
                },
            },
        };
        if (winner != null)
            UI.GetInstance().LinkToClub(card, title.Winner);
        return card;
    }
}

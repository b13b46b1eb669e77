using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A season in the history of a competition.</summary>
public class WinnerRow : ItemView<WinnerView>
{
    private readonly TextBlock season = new() { Classes = { "t3" }, VerticalAlignment = VerticalAlignment.Center },
        detail =
            new()
            {
                Classes = { "t2", "name" },
                VerticalAlignment = VerticalAlignment.Center,
                MaxWidth = 240,
            };
    private readonly ClubCell club = new() { BadgeSize = 30, VerticalAlignment = VerticalAlignment.Center };

    public WinnerRow()
    {
        Grid.SetColumn(club, 1);
        Grid.SetColumn(detail, 2);
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("64,*,Auto"),
            ColumnSpacing = 12,
            Children = { season, club, detail },
        };
    }

    protected override void Fill(WinnerView item)
    {
        season.Text = item.Season;
        club.Show(item.Club, item.Club == null ? Translation.GetText("None") : null);
        detail.Text = item.Detail;
    }
}

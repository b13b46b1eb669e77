using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A trophy of a club or country, with how often and when it was won. A press opens the history of the competition.</summary>
public sealed class TitleRow : ItemView<WonTitle>
{
    private const double TrophySize = 40;

    private readonly Picture trophy = new()
    {
        Width = TrophySize,
        Height = TrophySize,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock name = new() { Classes = { "bold", "name" } },
        years = new() { Classes = { "small", "t2", "name" } },
        times =
            new()
            {
                Classes = { "heading" },
                VerticalAlignment = VerticalAlignment.Center,
                [Grid.ColumnProperty] = 2,
            };

    public TitleRow() =>
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            ColumnSpacing = 12,
            Children =
            {
                trophy,
                new StackPanel
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    Children = { name, years },
                    [Grid.ColumnProperty] = 1,
                },
                times,
            },
        };

    /// <summary>A list of all trophies that a club or country has won. Each leads to the history of its competition.</summary>
    public static ItemList<WonTitle, TitleRow> List(IReadOnlyList<WonTitle> titles)
    {
        var list = new ItemList<WonTitle, TitleRow>
        {
            Least = 54,
            Roomy = 72,
            ItemsSource = titles,
        };
        list.OnRowPress<WonTitle>(title => UI.GetInstance().OpenHistory(title.Type, title.CompetitionID));
        return list;
    }

    protected override void Fill(WonTitle item)
    {
        trophy.Recipe = TrophyImageController.GetTrophySprite(item.CompetitionID, item.Type);
        name.Text = item.Name;
        years.Text = Written.List(item.Years);
        ToolTip.SetTip(this, years.Text);
        times.Text = $"{item.Years.Count}×";
    }
}

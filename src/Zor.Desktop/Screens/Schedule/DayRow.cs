using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Shows a line of a day's list.</summary>
public sealed class DayRow : ItemView<DayLine>
{
    private readonly Picture flag = new()
    {
        Width = 24,
        Height = 16,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock competition = new TextBlock
    {
        Classes = { "small", "bold", "t2", "name" },
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("CompType");
    private readonly DockPanel head;
    private readonly ScoreLine match = new();

    public DayRow()
    {
        head = new DockPanel
        {
            Height = 40,
            HorizontalSpacing = 10,
            Children = { flag, competition },
        };
        Child = new Panel { Children = { head, match } };
    }

    protected override void Fill(DayLine item)
    {
        head.IsVisible = item.Fixture is null;
        match.IsVisible = item.Fixture is not null;
        if (item.Fixture is { } fixture)
        {
            match.Show(FixtureViews.Of(fixture, FixtureViews.OwnOf(fixture)));
            return;
        }
        competition.Text = item.Competition;
        flag.Recipe = new FlagRecipe(item.Country);
    }
}

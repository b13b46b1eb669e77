using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Where the money comes from and where it goes: this week, in the season so far, and as it should be in the end.</summary>
public sealed class SharesView : DockPanel
{
    public SharesView(FinanceReport report, bool compact)
    {
        (TextKey Name, BalanceSheet Sheet)[] times =
        [
            ("season-so-far", report.SeasonSheet),
            ("this-week", report.LatestSheet),
            ("season-plan", report.Plan),
        ];
        var sides = new Grid { ColumnDefinitions = new ColumnDefinitions("*,*"), ColumnSpacing = FrameSizes.Of(compact).Gap };
        var choice = new Tabs
        {
            Classes = { "segments" },
            HorizontalAlignment = HorizontalAlignment.Left,
            ItemsSource = times.Select(time => Translation.GetText(time.Name)).ToArray(),
            SelectedIndex = 0,
            [DockProperty] = Dock.Top,
        }.Id("Times");
        choice.SelectionChanged += (_, _) => Show();
        VerticalSpacing = compact ? 8 : 12;
        Children.Add(choice);
        Children.Add(sides);
        Show();

        void Show()
        {
            var sheet = times[choice.SelectedIndex].Sheet;
            var outgoings = SharesPanel.OfOutgoings(sheet, compact);
            Grid.SetColumn(outgoings, 1);
            sides.Children.Clear();
            sides.Children.AddRange([SharesPanel.OfIncome(sheet, compact), outgoings]);
        }
    }
}

using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The latest letters about the user's country; each opens in the inbox.</summary>
public sealed class CountryLetters : Border
{
    private const int InSight = 12;

    public CountryLetters(UI hub, bool compact)
    {
        Node.SetId(this, "Letters");
        Classes.Add("panel");
        ClipToBounds = true;
        var letters = InboxRules.Shown(InboxRules.OfCountry(), MessageFilterType.All);
        var rows = new StackPanel();
        foreach (var letter in letters.Take(InSight))
        {
            var row = new MessageRow(letter, compact);
            row.OnPress(() => hub.ChangeScreen(Constants.INTERNATIONAL_INBOX_SCREEN, letter.Id, forceRedraw: true));
            rows.Children.Add(row);
        }
        var title = Pose.Text(Translation.GetText("inbox"), "panelTitle");
        title.Margin = new Thickness(16, compact ? 8 : 14, 16, 8);
        DockPanel.SetDock(title, Dock.Top);
        Child = new DockPanel
        {
            Children =
            {
                title,
                letters.Count == 0
                    ? new SnugBlock { Child = new EmptyNote { Title = Translation.GetText("int-no-letters") } }
                    : new ScrollViewer { Content = rows },
            },
        };
    }
}

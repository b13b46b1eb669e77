using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The attributes of the user's manager. The button opens the dialog in which he raises them.</summary>
public sealed class AttributesPanel : Border
{
    public AttributesPanel(bool compact, Action changed)
    {
        Classes.Add("panel");
        Padding = compact ? new Thickness(12, 8) : new Thickness(20, 14, 20, 16);
        int points = UserManagerProfileController.GetUserManagerProfileCurrent().AttributePoints;
        var spend = new Button
        {
            Classes = { "small" },
            VerticalAlignment = VerticalAlignment.Center,
            Content = new StackPanel
            {
                Orientation = Orientation.Horizontal,
                Spacing = 8,
                Children =
                {
                    new TextBlock { Text = Translation.GetText("improve"), VerticalAlignment = VerticalAlignment.Center },
                    new CountBlob { Count = points },
                },
            },
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("ManagerAttributes");
        spend.OnPress(() => ManagerAttributeModal.Open(changed));
        var title = Pose.Text(Translation.GetText("attributes"), "panelTitle");
        title.VerticalAlignment = VerticalAlignment.Center;
        var head = new DockPanel { Children = { spend, title }, [DockPanel.DockProperty] = Dock.Top };
        var rows = new UniformGrid { Columns = compact ? 1 : 2, ColumnSpacing = 32 };
        foreach (var attribute in Enum.GetValues<ManagerAttributes>())
            rows.Children.Add(Row(attribute, compact));
        Child = new DockPanel { VerticalSpacing = compact ? 4 : 10, Children = { head, rows } };
    }

    private static DockPanel Row(ManagerAttributes attribute, bool compact)
    {
        var entry = UserManagerProfileController.StaticAttributes[(int)attribute];
        var name = Pose.Text(Translation.GetText(TextKey.Unchecked(entry.Name)), "t2", "name");
        name.VerticalAlignment = VerticalAlignment.Center;
        var rating = new RatingHexagon(
            entry.MaxLevel == 0 ? 0 : ManagerAttributeConstants.RatingOf(UserManagerProfileController.GetAttributeLevel(attribute)),
            compact ? 22 : 36
        )
        {
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var row = new DockPanel { Children = { rating, name } };
        ToolTip.SetTip(row, Translation.GetText(TextKey.Unchecked(entry.Description)));
        return row;
    }
}

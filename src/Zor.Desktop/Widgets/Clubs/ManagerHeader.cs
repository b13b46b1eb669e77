using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The top of a page about a manager: his picture, his name and title, and his club's badge.</summary>
public class ManagerHeader : ItemView<ManagerView>
{
    private readonly Picture face = new(),
        badge =
            new()
            {
                Width = 48,
                Height = 48,
                VerticalAlignment = VerticalAlignment.Center,
            };
    private readonly Border frame = new()
    {
        Width = 104,
        Height = 104,
        CornerRadius = new CornerRadius(6),
        ClipToBounds = true,
    };
    private readonly TextBlock name = new() { Classes = { "heading", "name" } },
        title = new() { Classes = { "t2", "name" } };

    public ManagerHeader()
    {
        frame.Child = face;
        var words = new StackPanel
        {
            Spacing = 4,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { name, title },
        };
        Grid.SetColumn(words, 1);
        Grid.SetColumn(badge, 2);
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            ColumnSpacing = 16,
            Children = { frame, words, badge },
        };
    }

    protected override void Fill(ManagerView item)
    {
        frame.Background = item.Face == null ? Paint.Field : ClubPaint.Of(item.Club).Wash;
        face.Recipe = item.Face ?? (PictureRecipe)new PlaceholderRecipe(PlaceholderKind.Person);
        name.Text = item.Name;
        title.Text = item.Title;
        title.IsVisible = item.Title != "";
        badge.Recipe = item.Club == null ? null : new BadgeRecipe(item.Club);
        badge.IsVisible = item.Club != null;
    }
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What the gallery pages of drawn pictures have in common.</summary>
public static class PicturePages
{
    public static Picture Show(PictureRecipe recipe, double width, double height) =>
        new()
        {
            Recipe = recipe,
            Width = width,
            Height = height,
        };

    /// <summary>A portrait on its club's colour, as lists and cards show it.</summary>
    public static Border Portrait(FaceRecipe face, double width, double height) =>
        new()
        {
            Background = new SolidColorBrush((uint)ClubTheme.Of(face.Club ?? ClubLook.None).Wash),
            CornerRadius = new CornerRadius(4),
            ClipToBounds = true,
            HorizontalAlignment = HorizontalAlignment.Left,
            Child = Show(face, width, height),
        };

    public static WrapPanel Wrap(double gap, IEnumerable<Control> pictures)
    {
        var panel = new WrapPanel { ItemSpacing = gap, LineSpacing = gap };
        panel.Children.AddRange(pictures);
        return panel;
    }

    /// <summary>Titles with their pictures below, one under the other.</summary>
    public static Control Sheet(params (string Title, Control Content)[] parts) =>
        new ScrollViewer { Content = Pose.Page([.. parts.Select(part => Pose.Box(part.Title, part.Content))]) };
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A man of a side before or after a match: his face, his name, a figure at its corner and marks for what he did. A press opens his
/// profile.
/// </summary>
public sealed class MatchToken : Button
{
    private const double MarkSize = 16,
        WidestName = 100;

    /// <param name="room">The least room on each side of the face, for a wide figure or many marks.</param>
    /// <param name="open">Called by a press instead, where no profile can be opened.</param>
    public MatchToken(
        PlayerData player,
        FaceRecipe portrait,
        Control? figure,
        IEnumerable<Control> marks,
        double face,
        bool isOnPitch,
        double room = 0,
        Action? open = null
    )
    {
        Classes.Add("bare");
        HorizontalAlignment = HorizontalAlignment.Center;
        VerticalAlignment = VerticalAlignment.Center;
        var picture = new Panel
        {
            Width = Math.Max(face * 1.7, face + 2 * room),
            Height = face,
            Children = { new Picture(portrait, face) },
        };
        if (figure != null)
        {
            (figure.HorizontalAlignment, figure.VerticalAlignment) = (HorizontalAlignment.Left, VerticalAlignment.Bottom);
            picture.Children.Add(figure);
        }
        // Marks that don't fit beside the face stand further out, so that the name is not covered.
        var columns = marks.Chunk(Math.Max(1, (int)(face / MarkSize))).Select(Column).ToList();
        var done = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, -MarkSize * Math.Max(0, columns.Count - 1), 0),
        };
        done.Children.AddRange(columns);
        picture.Children.Add(done);
        var name = new TextBlock
        {
            FontSize = 12,
            FontWeight = Avalonia.Media.FontWeight.SemiBold,
            Text = player.GetSurname(true),
            MaxWidth = Math.Max(WidestName, face * 1.6),
            TextTrimming = Avalonia.Media.TextTrimming.CharacterEllipsis,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var plate = new Border
        {
            Height = 20,
            Padding = new Thickness(6, 0),
            CornerRadius = new CornerRadius(4),
            HorizontalAlignment = HorizontalAlignment.Center,
            Background = isOnPitch ? Paint.OverScene : null,
            Child = name,
        };
        Content = new StackPanel { Children = { picture, plate } };
        Avalonia.Automation.AutomationProperties.SetName(this, player.FullName);
        if (open == null)
            UI.GetInstance().LinkToPlayer(this, player.Id);
        else
            this.OnPress(open);
    }

    protected override Type StyleKeyOverride => typeof(Button);

    private static StackPanel Column(Control[] marks, int place)
    {
        var column = new StackPanel { VerticalAlignment = VerticalAlignment.Bottom, MinWidth = place == 0 ? 0 : MarkSize };
        column.Children.AddRange(marks);
        return column;
    }
}

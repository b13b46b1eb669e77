using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A club's badge and name.</summary>
public class ClubCell : DockPanel
{
    private readonly Picture badge = new Picture
    {
        Width = 24,
        Height = 24,
        Margin = new Thickness(0, 0, 10, 0),
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("Badge");
    private readonly TextBlock name = new TextBlock { Classes = { "name" }, VerticalAlignment = VerticalAlignment.Center }.Id("Name");

    public ClubCell()
    {
        Children.Add(badge);
        Children.Add(name);
    }

    public double BadgeSize
    {
        get => badge.Width;
        set => badge.Width = badge.Height = value;
    }

    /// <summary>For tables that are about clubs.</summary>
    public bool IsBold
    {
        get => name.Classes.Contains("bold");
        set => name.Classes.Set("bold", value);
    }

    /// <summary>A club without a badge to show keeps the room for one, so that names line up.</summary>
    public void Show(ClubLook? club, string? words = null)
    {
        badge.Recipe = club == null ? null : club.Badge;
        name.Text = words ?? club?.Name ?? Translation.GetText("tba");
    }
}

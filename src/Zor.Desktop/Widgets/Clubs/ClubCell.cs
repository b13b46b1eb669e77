using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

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
    private ClubLook? shown;

    public ClubCell()
    {
        Children.Add(badge);
        Children.Add(name);
    }

    /// <summary>
    /// The heading of a column with the teams that the user has led: clubs, or countries while he looks after his national team.
    /// </summary>
    public static TextKey HeadingOfLed => UI.IsClubMode ? "Squad-Club" : "country";

    public double BadgeSize
    {
        get => badge.Width;
        set => badge.Width = badge.Height = value;
    }

    /// <summary>Whether the name is bold, for tables about clubs.</summary>
    public bool IsBold
    {
        get => name.Classes.Contains("bold");
        set => name.Classes.Set("bold", value);
    }

    /// <summary>Whether a press opens the club, in rows that otherwise open something else.</summary>
    public bool IsLink
    {
        init
        {
            if (!value)
                return;
            Background = Paint.None;
            PointerEntered += (_, _) => name.TextDecorations = Leads ? TextDecorations.Underline : null;
            PointerExited += (_, _) => name.TextDecorations = null;
            Tapped += (_, e) =>
            {
                if (!Leads)
                    return;
                e.Handled = true;
                UI.GetInstance().OpenClub(shown!.Id);
            };
        }
    }

    /// <summary>Whether a press can open the club. It can't while a dialog is open, where a press counts for the whole row.</summary>
    private bool Leads => shown is { Id: not 0 } && UI.Current != null && !ModalController.Instance.IsModalDisplayed;

    /// <summary>Shows a club. If it has no badge, its place stays free, so that all names line up.</summary>
    public void Show(ClubLook? club, string? words = null)
    {
        shown = club;
        badge.Recipe = club == null ? null : club.Badge;
        name.Text = words ?? club?.Name ?? Translation.GetText("tba");
    }
}

using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The badges of the clubs that want a player.</summary>
public sealed class ClubStrip : StackPanel
{
    private const int Most = 6;

    public ClubStrip(IEnumerable<Club> clubs)
    {
        Node.SetId(this, "InterestedClubs");
        Spacing = 8;
        Children.Add(new TextBlock { Classes = { "bold" }, Text = Translation.GetText("interested-clubs") });
        var badges = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 8 };
        foreach (var club in clubs.DistinctBy(club => club.ID).Take(Most))
        {
            var badge = new Picture(new BadgeRecipe(Looks.Club(club.ID)), 32);
            ToolTip.SetTip(badge, club.Name);
            AutomationProperties.SetName(badge, club.Name);
            badges.Children.Add(badge);
        }
        Children.Add(
            badges.Children.Count > 0
                ? badges
                : new TextBlock { Classes = { "small", "t3", "wrap" }, Text = Translation.GetText("no-interested-clubs") }
        );
    }
}

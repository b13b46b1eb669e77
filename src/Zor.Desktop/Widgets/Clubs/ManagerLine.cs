using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The name of a team's manager, with the badge of his rank in front.</summary>
public sealed class ManagerLine : StackPanel
{
    /// <param name="manager">The manager's id: 0 is the user, and below 0 the team has none.</param>
    /// <param name="isMirrored">Whether the badge stands behind the name, for a team whose texts end at the right.</param>
    public ManagerLine(int manager, IBrush colour, bool compact, bool isMirrored = false)
    {
        (Orientation, Spacing) = (Orientation.Horizontal, compact ? 6 : 10);
        HorizontalAlignment = isMirrored ? HorizontalAlignment.Right : HorizontalAlignment.Left;
        ToolTip.SetTip(this, Translation.GetText("Squad-Manager"));
        Children.Add(
            new TextBlock
            {
                Classes = { compact ? "small" : "sub", "bold", "name" },
                Text = NameOf(manager),
                Foreground = colour,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        if (manager < 0)
            return;
        Children.Insert(
            isMirrored ? 1 : 0,
            new Picture(RankRecipe.Of(BadgeOf(manager)), compact ? 20 : 28) { VerticalAlignment = VerticalAlignment.Center }
        );
    }

    /// <summary>The name of a manager with his reputation, if the team has a manager.</summary>
    public static string NameOf(int manager) =>
        manager < 0
            ? ManagerList.GetName(manager)
            : $"{ManagerList.GetName(manager)} ({UserManagerReputation.GetBadgeName(BadgeOf(manager))})";

    /// <summary>The manager of a team at present.</summary>
    /// <param name="side">The team's id, which is below 0 for a country.</param>
    public static int Of(int side) => side < 0 ? Game.GetInternationalTeam(-side)!.GetManagerId() : Club.GetManagerID((short)side);

    private static ManagerBadge BadgeOf(int manager) =>
        manager == ManagerController.UserManagerID
            ? UserManagerProfileController.GetUserManagerProfileCurrent().CurManagerBadge
            : ManagerList.GetAIManagerBadge(ManagerList.GetRating(manager));
}

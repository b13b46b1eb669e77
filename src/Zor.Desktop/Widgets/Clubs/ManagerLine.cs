using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Who leads a side, behind the badge of his rank.</summary>
public sealed class ManagerLine : StackPanel
{
    /// <param name="manager">0 is the user, and below 0 nobody leads the side.</param>
    /// <param name="isMirrored">Puts the badge behind the name, for a side whose words end at the right.</param>
    public ManagerLine(int manager, IBrush colour, bool compact, bool isMirrored = false)
    {
        (Orientation, Spacing) = (Orientation.Horizontal, compact ? 6 : 10);
        HorizontalAlignment = isMirrored ? HorizontalAlignment.Right : HorizontalAlignment.Left;
        ToolTip.SetTip(this, Translation.GetText("Squad-Manager"));
        var badge =
            manager == ManagerController.UserManagerID
                ? UserManagerProfileController.GetUserManagerProfileCurrent().CurManagerBadge
                : ManagerList.GetAIManagerBadge(ManagerList.GetRating(manager));
        Children.Add(
            new TextBlock
            {
                Classes = { compact ? "small" : "sub", "bold", "name" },
                Text =
                    manager < 0
                        ? ManagerList.GetName(manager)
                        : $"{ManagerList.GetName(manager)} ({UserManagerReputation.GetBadgeName(badge)})",
                Foreground = colour,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        if (manager < 0)
            return;
        Children.Insert(
            isMirrored ? 1 : 0,
            new Picture(RankRecipe.Of(badge), compact ? 20 : 28) { VerticalAlignment = VerticalAlignment.Center }
        );
    }

    /// <summary>Who leads a side now.</summary>
    /// <param name="side">Below 0 for a country.</param>
    public static int Of(int side) => side < 0 ? Game.GetInternationalTeam(-side)!.GetManagerId() : Club.GetManagerID((short)side);
}

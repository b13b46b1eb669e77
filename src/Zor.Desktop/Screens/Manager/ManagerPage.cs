using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's level, attributes and traits as a manager, and what he can improve.</summary>
[Screen(Constants.MANAGER_SCREEN)]
public sealed class ManagerPage : GamePage
{
    protected override void OnOpened()
    {
        TasklistManager.RemoveTask(TaskType.ManagerLevelUp);
        if (!UserManagerReputation.AtCorrectBadge())
            UserManagerReputation.SetCorrectBadge();
    }

    /// <summary>Redraws the page and the bar above it, which also shows his level and his credits.</summary>
    private void Refresh()
    {
        Redraw();
        Hub.Frame.Refresh();
    }

    protected override Control Draw(bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var attributes = new AttributesPanel(compact, Refresh) { [Grid.RowProperty] = 1 };
        var self = new Grid
        {
            RowDefinitions = new RowDefinitions("Auto,*"),
            RowSpacing = gap,
            Children = { new ManagerCard(compact, Refresh), attributes },
        };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "304,*" : "536,*"),
            ColumnSpacing = gap,
            Children =
            {
                self,
                new TraitGrid(compact, Refresh) { [Grid.ColumnProperty] = 1 },
            },
        };
    }
}

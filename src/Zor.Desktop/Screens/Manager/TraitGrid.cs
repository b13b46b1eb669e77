using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>All traits with their levels. Each level stands below the badge that it requires.</summary>
public sealed class TraitGrid : Border
{
    private readonly Action changed;

    public TraitGrid(bool compact, Action changed)
    {
        Node.SetId(this, "ManagerTraits");
        this.changed = changed;
        Classes.Add("panel");
        Padding = compact ? new Thickness(12, 8, 12, 10) : new Thickness(20, 14, 20, 18);
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        var grid = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(
                (compact ? "196" : "292") + string.Concat(UserManagerReputation.ManagerBadgeLevels.Select(_ => ",*"))
            ),
            ColumnSpacing = compact ? 4 : 8,
            RowSpacing = compact ? 4 : 8,
        };
        grid.RowDefinitions.Add(new RowDefinition(compact ? 62 : 116, GridUnitType.Pixel));
        var reset = Reset();
        Put(
            new DockPanel
            {
                Children =
                {
                    reset,
                    new SnugBlock { Child = Head(profile, compact), VerticalAlignment = VerticalAlignment.Center },
                },
            },
            0,
            0
        );
        for (int badge = 1; badge <= UserManagerReputation.ManagerBadgeLevels.Length; badge++)
            Put(Badge((ManagerBadge)badge, profile, compact), 0, badge);

        // The user's own kind of traits comes first.
        var levels = UserManagerProfileController.GetTraitLevels().ToLookup(level => level.TraitID);
        foreach (
            var trait in UserManagerProfileController
                .StaticTraits.OrderBy(trait => trait.Type == profile.BaseManagerType ? -1 : (int)trait.Type)
                .ThenBy(trait => !trait.BaseTrait)
        )
        {
            int row = grid.RowDefinitions.Count;
            grid.RowDefinitions.Add(new RowDefinition(1, GridUnitType.Star));
            Put(NameOf(trait, compact), row, 0);
            foreach (var level in levels[trait.TraitID])
                Put(new TraitBox(level, compact, changed), row, level.RequiredBadgeLevel);
        }
        Child = grid;

        void Put(Control control, int row, int column)
        {
            Grid.SetRow(control, row);
            Grid.SetColumn(control, column);
            grid.Children.Add(control);
        }
    }

    private static StackPanel Head(UserManagerProfile profile, bool compact)
    {
        var head = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = compact ? 0 : 6,
            Children =
            {
                Pose.Text(Translation.GetText("manager-traits"), compact ? "panelTitle" : "heading"),
                Count("icon_manager_points", Translation.GetText("manager-points-left", ("Number", $"{profile.ManagerPoints}")))
                    .Id("ManagerPoints"),
            },
        };
        // In wide windows the top bar already shows the credits.
        if (compact)
            head.Children.Add(
                Count(
                    "CircleMultiple",
                    Translation.GetText("credits-left", ("Number", CustomerDataController.Credits.ToString("N0", AppState.Culture)))
                )
            );
        return head;
    }

    private Button Reset()
    {
        string tip = Translation.GetText("reset-attributes-for", ("Credits", $"{UserManagerProfileController.PointsResetCost}"));
        var reset = new Button
        {
            Classes = { "icon", "small", "quiet" },
            Content = new GameIcon { Icon = "Restore", Size = 18 },
            IsEnabled = UserManagerProfileController.HasSpentManagerPoints,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("ResetManagerPoints");
        AutomationProperties.SetName(reset, tip);
        ToolTip.SetTip(reset, tip);
        reset.OnPress(() =>
            ShopPurchase.Ask(
                Translation.GetText("reset-points-question"),
                UserManagerProfileController.PointsResetCost,
                () => UserManagerProfileController.ResetManagerPoints(changed)
            )
        );
        return reset;
    }

    private static DockPanel Count(string icon, string text) => Pose.Marked(icon, text, Paint.Gold, "bold");

    private static DockPanel NameOf(ManagerTrait trait, bool compact)
    {
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children = { Pose.Label(Translation.GetText(TextKey.Unchecked(trait.TraitName)), "bold") },
        };
        if (!compact)
            words.Children.Add(Pose.Text(TraitTexts.Kind(trait), "caption", "name"));
        return new DockPanel
        {
            HorizontalSpacing = compact ? 8 : 14,
            Children =
            {
                new GameIcon
                {
                    Icon = ManagerTraitLevelDrawable.GetImageString(trait.TraitID),
                    Size = compact ? 18 : 24,
                    Foreground = Paint.T2,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                words,
            },
        };
    }

    private StackPanel Badge(ManagerBadge badge, UserManagerProfile profile, bool compact)
    {
        var column = new StackPanel { VerticalAlignment = VerticalAlignment.Center, Spacing = compact ? 0 : 2 };
        bool isReached = profile.CurManagerBadge >= badge;
        if (!compact)
            column.Children.Add(
                new Picture(RankRecipe.Of(badge), 44) { Opacity = isReached ? 1 : .4, HorizontalAlignment = HorizontalAlignment.Center }
            );
        column.Children.Add(
            new TextBlock
            {
                Classes = { "bold", "name", isReached ? "plain" : "t2" },
                Text = UserManagerReputation.GetBadgeName(badge),
                HorizontalAlignment = HorizontalAlignment.Center,
            }
        );
        int level = UserManagerReputation.ManagerBadgeLevels[(int)badge - 1];
        if (isReached)
            column.Children.Add(
                new TextBlock
                {
                    Classes = { "caption" },
                    Text = Translation.GetText("from-level", ("Level", $"{level}")),
                    HorizontalAlignment = HorizontalAlignment.Center,
                    Height = compact ? double.NaN : 32,
                }
            );
        else
            column.Children.Add(BadgePurchase.Button(badge, changed, compact));
        return column;
    }
}

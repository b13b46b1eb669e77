using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Describes a kind of manager and the traits with which he begins.</summary>
public sealed class ManagerTypeWords : StackPanel
{
    public static readonly (ManagerType Type, TextKey Text)[] Types =
    [
        (ManagerType.TrainingManager, "mantype-train-text"),
        (ManagerType.TacticalManager, "mantype-tact-text"),
        (ManagerType.SuitManager, "mantype-suit-text"),
    ];

    public ManagerTypeWords(ManagerType type)
    {
        Spacing = 10;
        Children.Add(Pose.Text(UserManagerProfileController.GetManagerTypeName(type), "title"));
        Children.Add(
            new TextBlock
            {
                Classes = { "t2", "wrap" },
                Text = Translation.GetText(Types.First(row => row.Type == type).Text),
                MinHeight = 62,
            }
        );
        Children.Add(Pose.Text(Translation.GetText("manager-traits"), "caption"));
        // Traits that are mere honours have no effect, so they are no reason for a choice.
        foreach (
            var trait in UserManagerProfileController.StaticTraits.Where(trait =>
                trait.Type == type && trait.BaseTrait && trait.Levels[0].AffectAmount != 0
            )
        )
        {
            var icon = new GameIcon
            {
                Icon = ManagerTraitLevelDrawable.GetImageString(trait.TraitID),
                Size = 20,
                Foreground = Paint.Gold,
                VerticalAlignment = VerticalAlignment.Top,
            };
            var benefit = new TextBlock
            {
                Classes = { "bold" },
                Text = TraitTexts.Benefit(trait.Levels[0], trait.TraitID, 0),
                Foreground = Paint.Pos,
                [DockPanel.DockProperty] = Dock.Right,
            };
            Children.Add(
                new DockPanel
                {
                    HorizontalSpacing = 10,
                    Children = { icon, benefit, Pose.Text(Translation.GetText(TextKey.Unchecked(trait.TraitName)), "bold", "name") },
                }
            );
            Children.Add(Pose.Text(TraitTexts.Describe(trait), "t2", "wrap"));
        }
    }
}

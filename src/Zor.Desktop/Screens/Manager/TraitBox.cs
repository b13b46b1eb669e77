using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>One level of a trait, which the user owns, can buy or cannot buy yet.</summary>
public sealed class TraitBox : Button
{
    public TraitBox(ManagerTraitLevelDrawable level, bool compact, Action changed)
    {
        Node.SetId(this, $"TraitBox{level.TraitID}_level_{level.Level}");
        Classes.AddRange(["bare"]);
        (HorizontalAlignment, VerticalAlignment, CornerRadius) = (
            HorizontalAlignment.Stretch,
            VerticalAlignment.Stretch,
            new CornerRadius(4)
        );
        bool isOwned = UserManagerProfileController.TraitLevelIsUnlocked(level),
            isAvailable = UserManagerProfileController.TraitIsAvailable(level);
        string benefit = TraitTexts.Benefit(level);
        var ground =
            isOwned ? Paint.Club
            : isAvailable ? Paint.Field
            : (IBrush)Paint.Stripe;
        var text =
            isOwned ? Paint.ClubOn
            : isAvailable ? Paint.Chalk
            : (IBrush)Paint.T3;
        var sign = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 3,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        if (isAvailable)
            sign.Children.Add(
                new TextBlock
                {
                    Classes = { "bold", "gold" },
                    Text = $"{level.LevelCost}",
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        sign.Children.Add(
            new GameIcon
            {
                Icon =
                    isOwned ? "CheckBold"
                    : isAvailable ? "icon_manager_points"
                    : "LockOutline",
                Size = compact ? 13 : 16,
                Foreground = isAvailable ? Paint.Gold : text,
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        Content = new Border
        {
            Background = ground,
            CornerRadius = CornerRadius,
            Padding = new Thickness(compact ? 7 : 12, 0),
            Child = new DockPanel
            {
                Children =
                {
                    sign,
                    new TextBlock
                    {
                        Classes = { "bold", "name", compact ? "small" : "plain" },
                        Text = benefit,
                        Foreground = text,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        };
        string name = Translation.GetText(TextKey.Unchecked(UserManagerProfileController.StaticTraits[level.TraitID].TraitName));
        AutomationProperties.SetName(
            this,
            Written.Named(Written.List([name, Translation.GetText("level-number", ("Level", $"{level.Level + 1}"))]), benefit)
        );
        this.OnPress(() => ManagerTraitModal.Open(level, changed));
    }
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Celebrates a new level over the whole window: the manager's badge on his club's colour, and the rewards.</summary>
public sealed class LevelRewardsView : Panel
{
    private const double Show = 1.1;

    public LevelRewardsView(UserManagerProfile profile, int level, bool compact, Action goOn)
    {
        Children.Add(
            new PitchLines
            {
                Ground = Paint.Club,
                Stripes = 12,
                StripeStrength = .05,
                LineStrength = .3,
                Box = 0,
                Upright = true,
            }
        );
        var badge = (ManagerBadge)Math.Max((int)profile.CurManagerBadge, (int)UserManagerReputation.BadgeOf(level));
        double size = compact ? 260 : 480;
        var crest = new Picture(RankRecipe.Of(badge), size) { HorizontalAlignment = HorizontalAlignment.Center };
        var title = new TextBlock
        {
            Classes = { "display", "clubOn" },
            Text = Translation.GetText("level-number", ("Level", $"{level}")),
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        var rank = Pose.Text(
            // The first badge is no news, because beginners already have its name as their title.
            badge > profile.CurManagerBadge
            && badge > ManagerBadge.Amateur
                ? Translation.GetText("new-badge", ("Badge", UserManagerReputation.GetBadgeName(badge)))
                : UserManagerReputation.GetBadgeName(badge),
            "heading",
            "clubOn"
        );
        rank.HorizontalAlignment = HorizontalAlignment.Center;

        var reward = UserManagerProfileController.GetRewards(profile.ManagerLevel, level);
        var rewards = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 12,
            HorizontalAlignment = HorizontalAlignment.Center,
            Margin = new Thickness(0, compact ? 12 : 20, 0, 0),
        }.Id("Rewards");
        foreach (
            var (icon, name, amount) in new[]
            {
                ("icon_manager_points", Translation.GetText("manager-points"), reward.ManagerPoints),
                ("SchoolOutline", Translation.GetText("attribute-points"), reward.AttributePoints),
                ("CircleMultiple", Translation.GetText("credits"), reward.Credits),
                ("Flash", Translation.GetText(reward.Boosts == 1 ? "boost" : "boosts"), reward.Boosts),
            }
        )
            if (amount > 0)
                rewards.Children.Add(Tile(icon, name, amount, compact));

        var next = new CornerButton { Word = Translation.GetText("continue") }.Id("RewardsContinueButton");
        next.OnPress(goOn);
        var column = Pose.Column(compact ? 4 : 8, crest, title, rank, rewards);
        column.HorizontalAlignment = HorizontalAlignment.Center;
        column.VerticalAlignment = VerticalAlignment.Center;
        Children.Add(column);
        Children.Add(next);
        Loaded += (_, _) =>
        {
            next.Focus();
            AudioController.Instance.PlayLevelUpSound();
            if (Motion.Less)
                return;
            var growing = Routines.Current.Animate(
                Show,
                Easing.In,
                part =>
                {
                    crest.RenderTransform = new ScaleTransform(.4 + .6 * part, .4 + .6 * part);
                    rewards.Opacity = Math.Clamp(part * 3 - 2, 0, 1);
                },
                this
            );
            // A press ends the animation.
            PointerPressed += (_, _) =>
            {
                growing.Stop();
                (crest.RenderTransform, rewards.Opacity) = (null, 1);
            };
        };
    }

    private static Border Tile(string icon, string name, int amount, bool compact) =>
        new()
        {
            Classes = { "overScene" },
            MinWidth = compact ? 140 : 188,
            Padding = new Thickness(18, compact ? 10 : 16),
            Child = new DockPanel
            {
                HorizontalSpacing = 14,
                Children =
                {
                    new GameIcon
                    {
                        Icon = icon,
                        Size = compact ? 24 : 32,
                        Foreground = Paint.Gold,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    Pose.Column(0, Pose.Text(Cultures.More($"{amount}"), "title"), Pose.Text(name, "small", "t2")),
                },
            },
        };
}

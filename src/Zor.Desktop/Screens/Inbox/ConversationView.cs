using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>What the user and a player have said to each other, as bubbles under the days on which they spoke.</summary>
public sealed class ConversationView : StackPanel
{
    public ConversationView(IEnumerable<MessageChain.Line> chain, PlayerData? player, bool compact)
    {
        Spacing = compact ? 10 : 16;
        double size = compact ? 40 : 56;
        foreach (var (speaker, text) in chain)
            Children.Add(
                speaker switch
                {
                    MessageChain.Speaker.Manager => WithFace(Bubble(text, true, compact), RoundFace.OfUser(size), Dock.Right),
                    MessageChain.Speaker.Player when player != null => WithFace(
                        Bubble(text, false, compact),
                        new RoundFace(Looks.Player(player), ClubPaint.Of(Looks.Club(player.ClubId)).Fill, size),
                        Dock.Left
                    ),
                    MessageChain.Speaker.Player => Bubble(text, false, compact),
                    MessageChain.Speaker.Date => new TextBlock
                    {
                        Classes = { "caption", "t3" },
                        Text = text,
                        HorizontalAlignment = HorizontalAlignment.Center,
                    },
                    MessageChain.Speaker.BetterMood => Narration(text, "ArrowUpThick", Paint.Pos),
                    MessageChain.Speaker.WorseMood => Narration(text, "ArrowDownThick", Paint.Neg),
                    _ => Narration(text),
                }
            );
    }

    private static Border Bubble(string text, bool isManager, bool compact)
    {
        var bubble = new Border
        {
            MaxWidth = compact ? 380 : 600,
            Padding = compact ? new Thickness(14, 10) : new Thickness(20, 16),
            CornerRadius = isManager ? new CornerRadius(14, 4, 14, 14) : new CornerRadius(4, 14, 14, 14),
            HorizontalAlignment = isManager ? HorizontalAlignment.Right : HorizontalAlignment.Left,
            Child = new RichText { Text = text, FontSize = compact ? 14 : 16 },
        };
        if (isManager)
            bubble.Classes.Add("wash");
        else
            bubble.Background = Paint.Raise;
        return bubble;
    }

    private static DockPanel WithFace(Border bubble, RoundFace face, Dock side)
    {
        DockPanel.SetDock(face, side);
        return new DockPanel { HorizontalSpacing = 12, Children = { face, bubble } };
    }

    /// <summary>What happened between the lines of the conversation; a change of mood gets an arrow.</summary>
    private static DockPanel Narration(string text, string? arrow = null, IBrush? colour = null)
    {
        var line = new DockPanel
        {
            HorizontalSpacing = 8,
            HorizontalAlignment = HorizontalAlignment.Center,
            Children = { Pose.Text(text, "small", "t2", "wrap") },
        };
        if (arrow != null)
            line.Children.Insert(
                0,
                new GameIcon
                {
                    Icon = arrow,
                    Size = 16,
                    Foreground = colour,
                    [DockPanel.DockProperty] = Dock.Left,
                }
            );
        return line;
    }
}

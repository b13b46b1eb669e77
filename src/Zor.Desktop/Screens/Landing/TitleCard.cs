/*
 * Builds a card in three layers that share one Panel: the pitch, the badge, and the text with its
 * button. The constructor does all the work, and the card keeps no state of its own afterwards. A
 * club supplies the ground, the text colour and the badge together; without one, each of the three
 * has its own replacement. The layers are placed by fixed distances from the left edge, so their
 * numbers depend on each other.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A large card on the first page with a career's name, its state, and the button that opens it.</summary>
public sealed class TitleCard : Border
{
    /// <param name="club">The club whose colours the card has; without one, the game's own colours.</param>
    public TitleCard(string title, string lines, string button, Action press, ClubLook? club = null)
    {
        MinHeight = 276;
        CornerRadius = new CornerRadius(8);
        // The pitch has a fixed width and may be wider than the card; this cuts off what sticks
        // out.
        ClipToBounds = true;
        // Stays null without a club, and the later uses of colours then fall back to the game's
        // brushes.
        var colours = club == null ? null : ClubPaint.Of(club);
        var on = colours?.On ?? (IBrush)Paint.ClubOn;
        // Stretching the content lets the inner panel fill the button, so that the arrow stands at
        // its right edge and not beside the text. The button comes before the text in the outer
        // DockPanel too, because the last child there takes the room that is left.
        var go = new Button
        {
            Classes = { "primary" },
            Width = 264,
            Height = 60,
            Padding = new Thickness(24, 0, 20, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            [DockPanel.DockProperty] = Dock.Bottom,
            Content = new DockPanel
            {
                Children =
                {
                    new GameIcon
                    {
                        // Docked before the text, which as the last child fills the rest.
                        Icon = "ChevronRight",
                        Size = 24,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    new TextBlock
                    {
                        Text = button,
                        FontSize = 19,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        }.Id("ContinueBtn");
        go.OnPress(press);
        Child = new Panel
        {
            Children =
            {
                // The halfway line stands under the badge, so the pitch is wider than the card.
                new PitchLines
                {
                    // The width of 1156 puts the middle of the pitch at 578. The badge is 148 wide
                    // and starts at 504, so its middle is also at 504 + 74 = 578; change these
                    // numbers together.
                    Ground = colours?.Fill ?? (IBrush)Paint.Club,
                    Width = 1156,
                    HorizontalAlignment = HorizontalAlignment.Left,
                    Stripes = 17,
                    StripeStrength = .05,
                    LineStrength = .26,
                    Circle = 104,
                    Box = 0,
                },
                new Picture(club == null ? new VaneMark() : new BadgeRecipe(club), 148)
                {
                    Margin = new Thickness(504, 0, 0, 0),
                    HorizontalAlignment = HorizontalAlignment.Left,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new DockPanel
                {
                    Margin = new Thickness(32, 28),
                    VerticalSpacing = 12,
                    Children =
                    {
                        go,
                        new StackPanel
                        {
                            MaxWidth = 440,
                            HorizontalAlignment = HorizontalAlignment.Left,
                            Children =
                            {
                                // A long name gets smaller letters.
                                new Viewbox
                                {
                                    // A short title keeps its normal size, since the box only
                                    // shrinks. The limit is the 440 of the panel around it: with
                                    // the margin of 32 the text ends at 472 at most, 32 before the
                                    // badge.
                                    StretchDirection = StretchDirection.DownOnly,
                                    ClipToBounds = false,
                                    HorizontalAlignment = HorizontalAlignment.Left,
                                    Child = new TextBlock
                                    {
                                        Classes = { "xl" },
                                        Text = title,
                                        Foreground = on,
                                        // The box would cut off the lower parts of letters such as "g".
                                        Padding = new Thickness(0, 0, 0, 8),
                                    },
                                },
                                new TextBlock
                                {
                                    Text = lines,
                                    Foreground = on,
                                    FontSize = 17,
                                    LineHeight = 26,
                                    FontWeight = FontWeight.SemiBold,
                                    TextWrapping = TextWrapping.Wrap,
                                },
                            },
                        },
                    },
                },
            },
        };
    }
}

/*
 * Lays out a news story either as a wide lead or as a card. The constructor fixes the form and the
 * least height; the caller must then call Draw, which asks the subclass for a club, pictures and
 * perhaps a button, and passes them to Lead or Card. Room is the common measure: subclasses size
 * their pictures by it, and the pitch behind them is scaled to it. Badge, Bare and Image are
 * building blocks for the subclasses.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// A story of the world's news: pictures in its club's colours, a headline and a text. The first story is wide, the others are cards.
/// </summary>
public abstract class WorldStory : Border
{
    private readonly bool isLead,
        compact;

    protected WorldStory(UI hub, bool isLead, bool compact)
    {
        (Hub, this.isLead, this.compact) = (hub, isLead, compact);
        Classes.Add("panel");
        ClipToBounds = true;
        // A minimum, so that a long text can make the story taller. For the lead it equals Room,
        // as words and pictures share the height; a large card of 316 gives 140 to the pictures
        // and leaves 176 for the words.
        MinHeight = (isLead, compact) switch
        {
            (true, false) => 336,
            (true, true) => 196,
            (false, false) => 316,
            _ => 228,
        };
    }

    protected UI Hub { get; }

    /// <summary>The height that pictures have to themselves.</summary>
    protected double Room =>
        (isLead, compact) switch
        {
            (true, false) => 336,
            (true, true) => 196,
            (false, false) => 140,
            _ => 92,
        };

    /// <summary>
    /// Calls the subclass's overrides, so it runs after construction and not within it. It assigns
    /// a new Child, so another call replaces what was drawn before.
    /// </summary>
    public void Draw(Message message)
    {
        var club = ClubOf(message);
        var colours = club == null ? null : ClubPaint.Of(club);
        // Ground and foreground are chosen as a pair, from the club or from the neutral colours.
        // Mixing the two sources could make words and icons hard to read.
        IBrush ground = colours != null ? colours.Fill : Paint.ClubWash,
            on = colours != null ? colours.On : Paint.Chalk;
        var pictures = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = Room * .12,
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        // An override written with yield does its work here, while AddRange goes through it.
        pictures.Children.AddRange(Pictures(message, on));
        // The lead sets LineStrength to 0 because Lead draws its own circle; its width of .84 of
        // Room is twice the .42 used here.
        var pitch = new PitchLines
        {
            Ground = ground,
            Stripes = isLead ? 16 : 8,
            StripeStrength = .05,
            LineStrength = isLead ? 0 : .24,
            Box = 0,
            Circle = Room * .42,
        };
        Child = isLead ? Lead(message, pitch, pictures, on) : Card(message, pitch, pictures);
        // Gives assistive tools the headline as the name of the whole story.
        AutomationProperties.SetName(this, message.title);
    }

    /// <summary>The club or country whose colours the story has; null for neutral ones.</summary>
    protected abstract ClubLook? ClubOf(Message message);

    /// <summary>
    /// The pictures from left to right, sized as fractions of Room. The brush is the one that goes
    /// with the ground, for icons and texts among them.
    /// </summary>
    protected abstract IEnumerable<Control> Pictures(Message message, IBrush on);

    /// <summary>
    /// Null means no button, and both layouts then leave it out.
    /// </summary>
    protected virtual Button? ButtonOf(Message message) => null;

    /// <summary>A badge that opens its club's page, except for the user's own club.</summary>
    protected Button Badge(short club, double size)
    {
        var look = Looks.Club(club);
        var badge = Bare(new Picture(new BadgeRecipe(look), size), look.Name);
        // The user's own badge is still a button, so it is laid out like the others, but it takes
        // neither pointer nor focus and gets no link.
        if (Game.IsUserClub(club))
            (badge.IsHitTestVisible, badge.Focusable) = (false, false);
        else
            Hub.LinkToClub(badge, club);
        return badge;
    }

    /// <summary>
    /// A picture has no text that assistive tools could read, so the caller must supply a name.
    /// </summary>
    protected static Button Bare(Control content, string name)
    {
        var button = new Button
        {
            Classes = { "bare" },
            Content = content,
            VerticalAlignment = VerticalAlignment.Center,
        };
        AutomationProperties.SetName(button, name);
        return button;
    }

    /// <summary>
    /// The box is square and has its size even when the recipe is null, so the pictures beside it
    /// keep their places.
    /// </summary>
    protected static Picture Image(PictureRecipe? recipe, double size) =>
        new()
        {
            Recipe = recipe,
            Width = size,
            Height = size,
            VerticalAlignment = VerticalAlignment.Center,
        };

    private Grid Lead(Message message, Control pitch, StackPanel pictures, IBrush on)
    {
        var words = new StackPanel
        {
            Spacing = compact ? 6 : 14,
            Margin = new Thickness(compact ? 20 : 40, 12, 0, 12),
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Line(TimeDateHelpers.FormatShortDateForVersion(message.Date), "bold"),
                Line(InboxRules.Plain(message.title), compact ? "title" : "xl"),
                Line(WordsOf(message), compact ? "bold" : "sub"),
            },
        };
        // The words lie on the club's ground and need its matching colour. The button is added
        // after this and keeps its own.
        foreach (var line in words.Children.OfType<TextBlock>())
            line.Foreground = on;
        if (ButtonOf(message) is { } button)
        {
            (button.HorizontalAlignment, button.Padding) = (HorizontalAlignment.Left, new Thickness(16, 0));
            words.Children.Add(button);
        }
        // The pitch lies under both columns, so the words stand on the club's colours too.
        Grid.SetColumnSpan(pitch, 2);
        // Pictures of a player and two clubs may be too wide for a small window, and shrink then.
        var fitting = new Viewbox
        {
            Child = pictures,
            StretchDirection = StretchDirection.DownOnly,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, compact ? 12 : 24, 0),
            [Grid.ColumnProperty] = 1,
        };
        // The centre circle is behind the pictures only, so that no line crosses the text.
        var circle = new Ellipse
        {
            Width = Room * .84,
            Height = Room * .84,
            Stroke = Paint.Chalk,
            StrokeThickness = 2,
            Opacity = .24,
            [Grid.ColumnProperty] = 1,
        };
        // Children added later are painted on top: pitch, circle, words, pictures. At a width of
        // 1075 without margins, the words get 575 and the pictures 500.
        return new Grid { ColumnDefinitions = new ColumnDefinitions("1.15*,*"), Children = { pitch, circle, words, fitting } };
    }

    private DockPanel Card(Message message, Control pitch, StackPanel pictures)
    {
        // The fixed height keeps the foot equal in cards with and without a button.
        var foot = new DockPanel { Height = 32, [DockPanel.DockProperty] = Dock.Bottom };
        // The button must be added before the date, because a DockPanel gives its last child the
        // space that is left.
        if (ButtonOf(message) is { } button)
        {
            button.Classes.Add("small");
            button.Padding = new Thickness(12, 0);
            DockPanel.SetDock(button, Dock.Right);
            foot.Children.Add(button);
        }
        foot.Children.Add(
            new TextBlock
            {
                Classes = { "small", "t3" },
                Text = TimeDateHelpers.FormatShortDateForVersion(message.Date),
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        var words = new StackPanel
        {
            Spacing = compact ? 2 : 6,
            Children =
            {
                Line(InboxRules.Plain(message.title), compact ? "sub" : "heading"),
                Line(WordsOf(message), compact ? "small" : "reading", "t2"),
            },
        };
        // The pictures are docked at the top with a fixed height. Below them the foot comes before
        // the words, so it stays at the bottom edge when a longer neighbour stretches the card.
        return new DockPanel
        {
            Children =
            {
                new Panel
                {
                    // Fixed to Room, so that the pictures of neighbouring cards line up whatever
                    // the length of their texts.
                    Height = Room,
                    Children = { pitch, pictures },
                    [DockPanel.DockProperty] = Dock.Top,
                },
                new DockPanel { Margin = compact ? new Thickness(12, 8, 12, 4) : new Thickness(16, 12, 16, 6), Children = { foot, words } },
            },
        };
    }

    /// <summary>The text of a story in a single paragraph.</summary>
    private static string WordsOf(Message message) =>
        string.Join(
            ' ',
            InboxRules.Plain(message.Text).Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        );

    /// <summary>
    /// Wrapping lets a long headline or text add height instead of being cut off. The classes set
    /// size and colour, as in "small" with "t2".
    /// </summary>
    private static TextBlock Line(string text, params string[] classes)
    {
        var line = new TextBlock { Text = text, TextWrapping = TextWrapping.Wrap };
        line.Classes.AddRange(classes);
        return line;
    }
}

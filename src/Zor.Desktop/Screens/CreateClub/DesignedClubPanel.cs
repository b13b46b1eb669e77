using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The club as it is so far: badge, name, ground and both shirts on its own colour.</summary>
public sealed class DesignedClubPanel : Panel
{
    private readonly ClubDesign design;
    private readonly PitchLines pitch;
    private readonly TextBlock name,
        ground = new() { Classes = { "name" } };
    private readonly Picture badge;
    private readonly (KitKind Kind, Button Button)[] shirts;

    public DesignedClubPanel(ClubDesign design, bool compact)
    {
        this.design = design;
        pitch = new PitchLines
        {
            Upright = true,
            Stripes = 12,
            StripeStrength = .05,
            LineStrength = .28,
            Circle = compact ? 90 : 150,
            Box = .08,
        };
        name = new TextBlock
        {
            Classes = { compact ? "title" : "xl", "wrap" },
            MaxLines = 3,
            TextTrimming = TextTrimming.CharacterEllipsis,
        };
        double size = compact ? 148 : 260;
        badge = new Picture
        {
            KeepsLast = true,
            Width = size,
            Height = size,
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("Badge");
        shirts = [Shirt(KitKind.Home, "home-kit-title", compact), Shirt(KitKind.Away, "away-kit-title", compact)];
        var kits = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = 12,
            [DockPanel.DockProperty] = Dock.Bottom,
            Children = { shirts[0].Button, shirts[1].Button },
        };
        Grid.SetColumn(shirts[1].Button, 1);
        var words = Pose.Column(6, name, ground);
        DockPanel.SetDock(words, Dock.Top);
        Children.AddRange([
            pitch,
            new DockPanel
            {
                Margin = new Thickness(compact ? 24 : 40, compact ? 20 : 32),
                VerticalSpacing = compact ? 12 : 24,
                Children = { kits, words, badge },
            },
        ]);
    }

    /// <summary>Raised when the user presses a kit, to see it on the player beside this panel.</summary>
    public event Action<KitKind>? Picked;

    public void Draw(KitKind worn)
    {
        var look = design.Look;
        var colours = ClubPaint.Of(look);
        pitch.Ground = colours.Fill;
        name.Text = look.Name == "" ? Translation.GetText("create-club-nameless") : look.Name;
        name.Opacity = look.Name == "" ? .6 : 1;
        ground.Text = design.Club.StadiumName;
        name.Foreground = ground.Foreground = colours.On;
        badge.Recipe = new BadgeRecipe(look);
        foreach (var (kind, button) in shirts)
        {
            ((Picture)button.Content!).Recipe = new KitRecipe(look, kind, Front: true);
            button.Classes.Set("chosen", kind == worn);
        }
    }

    private (KitKind, Button) Shirt(KitKind kind, TextKey title, bool compact)
    {
        var shirt = DesignChoice.Make($"{kind}Kit", Translation.GetText(title), compact ? 104 : 168, 10, () => Picked?.Invoke(kind));
        shirt.Background = new SolidColorBrush(Colors.Black, .22);
        return (kind, shirt);
    }
}

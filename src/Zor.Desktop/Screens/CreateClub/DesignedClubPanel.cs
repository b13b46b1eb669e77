using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The club as it is so far: badge, name, ground and both shirts on its own colour.</summary>
public sealed class DesignedClubPanel(ClubDesign design, bool compact) : Panel
{
    /// <summary>The user wants to see the man in this kit.</summary>
    public event Action<KitKind>? Picked;

    public void Draw(KitKind worn)
    {
        var look = design.Look;
        var colours = ClubPaint.Of(look);
        double badge = compact ? 148 : 260,
            margin = compact ? 20 : 32;
        var name = new TextBlock
        {
            Classes = { compact ? "title" : "xl", "wrap" },
            Text = look.Name == "" ? Translation.GetText("create-club-nameless") : look.Name,
            Foreground = colours.On,
            Opacity = look.Name == "" ? .6 : 1,
            MaxLines = 3,
            TextTrimming = TextTrimming.CharacterEllipsis,
        };
        var ground = new TextBlock
        {
            Classes = { "name" },
            Text = design.Club.StadiumName,
            Foreground = colours.On,
        };
        Children.Clear();
        Children.AddRange([
            new PitchLines
            {
                Ground = colours.Fill,
                Upright = true,
                Stripes = 12,
                StripeStrength = .05,
                LineStrength = .28,
                Circle = compact ? 90 : 150,
                Box = .08,
            },
            new DockPanel
            {
                Margin = new Thickness(margin),
                VerticalSpacing = compact ? 12 : 24,
                Children =
                {
                    new Grid
                    {
                        ColumnDefinitions = new ColumnDefinitions("*,*"),
                        ColumnSpacing = 12,
                        [DockPanel.DockProperty] = Dock.Bottom,
                        Children = { Shirt(KitKind.Home, 0), Shirt(KitKind.Away, 1) },
                    },
                    Docked(Pose.Column(6, name, ground)),
                    new Picture
                    {
                        Recipe = new BadgeRecipe(look),
                        Width = badge,
                        Height = badge,
                        VerticalAlignment = VerticalAlignment.Center,
                    }.Id("Badge"),
                },
            },
        ]);

        Control Docked(Control control)
        {
            DockPanel.SetDock(control, Dock.Top);
            return control;
        }

        Button Shirt(KitKind kind, int column)
        {
            var shirt = new Button
            {
                Classes = { "bare", "card", "pick" },
                Background = new SolidColorBrush(Colors.Black, .22),
                Height = compact ? 104 : 168,
                Padding = new Thickness(10),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                VerticalContentAlignment = VerticalAlignment.Stretch,
                Content = new Picture { Recipe = new KitRecipe(look, kind, Front: true) },
                [Grid.ColumnProperty] = column,
            }.Id(kind == KitKind.Home ? "HomeKit" : "AwayKit");
            shirt.Classes.Set("chosen", kind == worn);
            Avalonia.Automation.AutomationProperties.SetName(
                shirt,
                Translation.GetText(kind == KitKind.Home ? "home-kit-title" : "away-kit-title")
            );
            shirt.OnPress(() => Picked?.Invoke(kind));
            return shirt;
        }
    }
}

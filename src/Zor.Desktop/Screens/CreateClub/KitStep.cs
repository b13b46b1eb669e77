using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The pattern and the colours of one kit, or a ready-made one in its place.</summary>
public sealed class KitStep : StackPanel
{
    private readonly ClubDesign design;
    private readonly KitKind kind;
    private readonly UniformGrid styles = new() { Columns = 5, ColumnSpacing = 6 };

    public KitStep(ClubDesign design, KitKind kind, bool compact)
    {
        (this.design, this.kind) = (design, kind);
        Spacing = compact ? 10 : 20;
        foreach (var style in Enum.GetValues<KitStyleAssetID>())
        {
            string name = StyleName(style);
            var button = new Button
            {
                Classes = { "bare", "card", "pick" },
                Height = compact ? 76 : 120,
                Padding = new Thickness(6),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                VerticalContentAlignment = VerticalAlignment.Stretch,
                Tag = style,
                Content = new Picture(),
            }.Id($"{style}");
            AutomationProperties.SetName(button, name);
            ToolTip.SetTip(button, name);
            button.OnPress(() =>
                Change(() =>
                {
                    var kit = design.Kit(kind);
                    (kit.Style, kit.CustomKitID) = ((byte)style, "");
                })
            );
            styles.Children.Add(button);
        }
        Children.AddRange([
            styles,
            new ColourPalette(
                compact,
                Part("colour-primary", ClubDesign.KitSection.PrimaryColour),
                Part("colour-secondary", ClubDesign.KitSection.SecondaryColour),
                Part("shorts", ClubDesign.KitSection.Shorts),
                Part("socks", ClubDesign.KitSection.Socks)
            ),
        ]);
        Draw();
    }

    [TextFamily("kit-style-", "block", "halves", "hoops", "sleeves", "stripes")]
    private static string StyleName(KitStyleAssetID style) => Translation.GetText("kit-style-" + $"{style}".ToLowerInvariant());

    [TextFamily("", "colour-primary", "colour-secondary", "shorts", "socks")]
    private (string, Func<string>, Action<string>) Part(string name, ClubDesign.KitSection section) =>
        (
            Translation.GetText(name),
            () => design.ColourOf(kind, section),
            colour =>
            {
                design.Paint(kind, section, colour);
                Draw();
            }
        );

    private void Change(Action change)
    {
        design.Change(change);
        Draw();
    }

    private void Draw()
    {
        var kit = design.Kit(kind);
        foreach (var button in styles.Children.OfType<Button>())
        {
            var style = (KitStyleAssetID)button.Tag!;
            button.Classes.Set("chosen", (byte)style == kit.Style);
            ((Picture)button.Content!).Recipe = new KitRecipe(design.Look, kind, Front: true)
            {
                Worn = (
                    Shade.Of(kit.PrimColour),
                    Shade.Of(kit.SecColour),
                    Club.GetKitStyle(CreateClubKitData.GetStyleIDFromIndex((byte)style))
                ),
            };
        }
    }
}

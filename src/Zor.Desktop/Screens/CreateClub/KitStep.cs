using Avalonia.Controls;
using Avalonia.Controls.Primitives;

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
            var button = DesignChoice.Make(
                $"{style}",
                StyleName(style),
                compact ? 76 : 120,
                6,
                () =>
                    Change(() =>
                    {
                        var kit = design.Kit(kind);
                        (kit.Style, kit.CustomKitID) = ((byte)style, "");
                    })
            );
            button.Tag = style;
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

    private (string, Func<string>, Action<string>) Part(TextKey name, ClubDesign.KitSection section) =>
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
                    Club.GetKitStyle(CreateClubKitData.GetStyleIDFromIndex((byte)style)),
                    null
                ),
            };
        }
    }
}

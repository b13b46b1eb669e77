using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The outline, the figure and the colours of the badge, and what is written on it.</summary>
public sealed class BadgeStep : StackPanel
{
    private readonly ClubDesign design;
    private readonly UniformGrid shapes = new() { Columns = 6, ColumnSpacing = 8 };
    private readonly UniformGrid motifs = new()
    {
        Columns = 8,
        ColumnSpacing = 6,
        RowSpacing = 6,
    };

    public BadgeStep(ClubDesign design, bool compact)
    {
        this.design = design;
        Spacing = compact ? 8 : 20;
        foreach (var style in Enum.GetValues<BadgeStyleAssetID>())
            shapes.Children.Add(
                Choice($"{style}", ShapeName(style), compact ? 60 : 96, style, () => design.Club.BadgeData.BadgeStyle = (byte)style)
            );
        foreach (var motif in Enum.GetValues<MotifStyleAssetID>().Where(motif => motif < MotifStyleAssetID.Penguin || IsWorn(motif)))
            motifs.Children.Add(
                Choice($"{motif}", MotifName(motif), compact ? 34 : 56, motif, () => design.Club.BadgeData.Motif = (byte)motif)
            );
        var name = new TextBox { Text = design.Club.BadgeData.TeamName, MaxLength = 16 }.Id("BadgeName");
        name.TextChanged += (_, _) =>
        {
            if (name.IsFocused)
                Change(() => design.Club.BadgeData.TeamName = name.Text ?? "");
        };
        AutomationProperties.SetName(name, Translation.GetText("name-input"));
        Children.AddRange([
            shapes,
            motifs,
            new ColourPalette(
                compact,
                Part("colour-primary", ClubDesign.BadgeSection.PrimaryColour),
                Part("colour-secondary", ClubDesign.BadgeSection.SecondaryColour),
                Part("motif-colour", ClubDesign.BadgeSection.Motif),
                Part("name-colour", ClubDesign.BadgeSection.Name)
            ),
            new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "t2" },
                        Text = Translation.GetText("name-input"),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                    name,
                },
            },
        ]);
        Draw();
    }

    /// <summary>Whether the badge has this figure. One from a ready-made badge can be kept and coloured anew.</summary>
    private bool IsWorn(MotifStyleAssetID motif) => design.Club.BadgeData.Motif == (byte)motif;

    [TextFamily("badge-shape-", "pointed", "squared", "sheriff", "shield", "diamond", "circle")]
    private static string ShapeName(BadgeStyleAssetID style) => Translation.GetText("badge-shape-" + $"{style}".ToLowerInvariant());

    [TextFamily(
        "badge-motif-",
        "star",
        "griffin",
        "lion",
        "sapling",
        "football",
        "letters",
        "bird",
        "anchor",
        "castle",
        "horse",
        "wolf",
        "bull",
        "crown",
        "sun",
        "sword",
        "ship",
        "bee",
        "bear",
        "lightning",
        "mountain",
        "rose",
        "key",
        "stag",
        "bridge",
        "penguin",
        "elephant",
        "dolphin",
        "butterfly",
        "owl",
        "unicorn",
        "spider",
        "volcano"
    )]
    private static string MotifName(MotifStyleAssetID motif) => Translation.GetText("badge-motif-" + $"{motif}".ToLowerInvariant());

    private (string, Func<string>, Action<string>) Part(TextKey name, ClubDesign.BadgeSection section) =>
        (
            Translation.GetText(name),
            () => design.ColourOf(section),
            colour =>
            {
                design.Paint(section, colour);
                Draw();
            }
        );

    private Button Choice(string id, string name, double height, object value, Action choose)
    {
        var button = DesignChoice.Make(id, name, height, 4, () => Change(choose));
        button.Tag = value;
        return button;
    }

    private void Change(Action change)
    {
        design.Change(change);
        Draw();
    }

    /// <summary>Every choice is shown as the badge that it would make.</summary>
    private void Draw()
    {
        var badge = design.Club.BadgeData;
        foreach (var button in shapes.Children.Concat(motifs.Children).OfType<Button>())
        {
            bool isShape = button.Tag is BadgeStyleAssetID;
            byte value = Convert.ToByte(button.Tag, System.Globalization.CultureInfo.InvariantCulture);
            button.Classes.Set("chosen", value == (isShape ? badge.BadgeStyle : badge.Motif));
            ((Picture)button.Content!).Recipe = isShape
                ? new BadgeRecipe(design.Look, DesignedLook.Design(new CreateClubBadgeData(badge) { BadgeStyle = value }, 0))
                : new MotifRecipe((MotifStyleAssetID)value, badge.TeamName);
        }
    }
}

using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The choices for one part of the manager's look, such as his hair, and their colours.</summary>
public sealed class LookChoices : Border
{
    private readonly CustomisationType type;
    private readonly ManagerCreationSaveData look;
    private readonly Action changed;
    private readonly List<(Button Tile, CreationAssetData Item)> tiles = [];

    /// <param name="changed">Called after every choice, when the look already contains it.</param>
    public LookChoices(CustomisationType type, ManagerCreationSaveData look, bool compact, Action changed)
    {
        (this.type, this.look, this.changed) = (type, look, changed);
        Node.SetId(this, "LookChoices");
        Classes.Add("overScene");
        Padding = new Thickness(compact ? 12 : 16);
        var column = new StackPanel { Spacing = compact ? 10 : 16 };
        // Clothes need larger pictures, which show the shoulders.
        bool isLarge = type is CustomisationType.Torso or CustomisationType.Accessory;
        foreach (var list in AvailableCreationAssets.GetAssetsForType(type))
        {
            var grid = new UniformGrid
            {
                Columns = isLarge ? 3 : 4,
                ColumnSpacing = 8,
                RowSpacing = 8,
            };
            foreach (var item in list)
                grid.Children.Add(Tile(item, (compact ? 60 : 82) + (isLarge ? 22 : 0)));
            column.Children.Add(grid);
        }
        if (ColourText is { } colour)
        {
            var selector = new ColourSelector(
                Translation.GetText("colour"),
                type == CustomisationType.Skin ? ColourChart.Skin : ColourChart.Hair,
                Shade.Of(colour)
            )
            {
                Height = compact ? 120 : 190,
            }.Id("Colour");
            selector.onColourSelected += Colour;
            column.Children.Add(selector);
        }
        Child = column;
        Mark();
    }

    private string? ColourText
    {
        get =>
            type switch
            {
                CustomisationType.Skin => look.SkinColour,
                CustomisationType.Hair => look.HairColour,
                CustomisationType.FacialHair => look.FacialHairColour,
                _ => null,
            };
        set
        {
            if (type == CustomisationType.Skin)
                look.SkinColour = value!;
            else if (type == CustomisationType.Hair)
                look.HairColour = value!;
            else
                look.FacialHairColour = value!;
        }
    }

    private void Colour(SKColor colour)
    {
        ColourText = $"{colour.Red:X2}{colour.Green:X2}{colour.Blue:X2}";
        foreach (var (tile, item) in tiles)
            ((Picture)tile.Content!).Recipe = PictureOf(item);
        changed();
    }

    private Button Tile(CreationAssetData item, double size)
    {
        var tile = new Button
        {
            Classes = { "bare", "card", "pick" },
            Background = Paint.Raise,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new Picture { Recipe = PictureOf(item), Height = size },
        }.Id(item.ProductID);
        AutomationProperties.SetName(tile, item.Name);
        ToolTip.SetTip(tile, item.Name);
        tile.OnPress(() =>
        {
            item.OnSelectProduct(look);
            Mark();
            changed();
        });
        tiles.Add((tile, item));
        return tile;
    }

    private void Mark()
    {
        foreach (var (tile, item) in tiles)
            tile.Classes.Set("chosen", item.IsSelected(look));
    }

    /// <summary>The manager with this item; or the item alone, for trousers and shoes, which his portrait does not show.</summary>
    private PictureRecipe PictureOf(CreationAssetData item)
    {
        var with = new ManagerCreationSaveData(look);
        item.OnSelectProduct(with);
        return type switch
        {
            CustomisationType.Legs => new GarmentRecipe(Legs: with.LegsID),
            CustomisationType.Shoes => new GarmentRecipe(Shoes: with.ShoesID),
            _ => Looks.User(with),
        };
    }
}

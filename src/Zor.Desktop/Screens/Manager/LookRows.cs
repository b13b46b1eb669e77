using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The parts of the manager's look, a row each. A press opens the choices for that part.</summary>
public sealed class LookRows : Border
{
    private static readonly (CustomisationType Type, TextKey Name)[] Parts =
    [
        (CustomisationType.Skin, "manager-creation-skin"),
        (CustomisationType.Hair, "manager-creation-hair"),
        (CustomisationType.FacialHair, "manager-creation-beard"),
        (CustomisationType.Accessory, "manager-creation-accessories"),
        (CustomisationType.Torso, "manager-creation-torso"),
        (CustomisationType.Legs, "manager-creation-legs"),
        (CustomisationType.Shoes, "manager-creation-shoes"),
    ];

    public LookRows(
        ManagerCreationSaveData look,
        CustomisationType? edited,
        bool compact,
        Action<CustomisationType?> edit,
        Action changed,
        Action confirm
    )
    {
        Node.SetId(this, "LookRows");
        Classes.Add("overScene");
        double side = compact ? 12 : 16;
        Padding = new Thickness(0, side);
        var self = Pose.Column(
            compact ? 6 : 10,
            Pose.Text(ManagerList.GetName(ManagerController.UserManagerID), compact ? "heading" : "title", "name"),
            Nationality(look, changed),
            new DateOfBirthPicker()
        );
        self.Margin = new Thickness(side, 0, side, compact ? 8 : 12);
        var rows = Pose.Column(0, self);
        foreach (var (type, name) in Parts)
        {
            var row = Row(type, Translation.GetText(name), look, compact, type == edited);
            row.OnPress(() => edit(type == edited ? null : type));
            rows.Children.Add(row);
        }
        var done = Pose.Button(Translation.GetText("confirm"), confirm, "primary").Id("ConfirmBtn");
        done.HorizontalAlignment = HorizontalAlignment.Stretch;
        done.Margin = new Thickness(side, side, side, 0);
        rows.Children.Add(done);
        Child = rows;
    }

    private static Button Row(CustomisationType type, string name, ManagerCreationSaveData look, bool compact, bool isOpen)
    {
        var end = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 10,
            [DockPanel.DockProperty] = Dock.Right,
        };
        string? colour = type switch
        {
            CustomisationType.Skin => look.SkinColour,
            CustomisationType.Hair when look.HairID != HairAssetID.None => look.HairColour,
            CustomisationType.FacialHair when look.FacialHairID != FacialHairAssetID.None => look.FacialHairColour,
            _ => null,
        };
        if (type != CustomisationType.Skin)
            end.Children.Add(
                new TextBlock
                {
                    Classes = { "name" },
                    Opacity = .8,
                    Text = AvailableCreationAssets.GetProductName(type, look),
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        if (colour != null)
            end.Children.Add(
                new Border
                {
                    Width = 22,
                    Height = 22,
                    CornerRadius = new CornerRadius(4),
                    Background = Pose.Brush(Shade.Of(colour)),
                    BorderBrush = Paint.Line,
                    BorderThickness = new Thickness(1),
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        var row = new Button
        {
            Classes = { "row" },
            Height = compact ? 38 : 48,
            Padding = new Thickness(compact ? 12 : 16, 0),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Stretch,
            Content = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    end,
                    new TextBlock
                    {
                        Classes = { "bold" },
                        Text = name,
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            },
        }.Id($"{type}");
        row.Classes.Set("chosen", isOpen);
        return row;
    }

    private static ChoiceBox Nationality(ManagerCreationSaveData look, Action changed)
    {
        int[] countries =
        [
            .. Game.GetInstance()
                .g_CountryData.Keys.Where(id => CountryFlagImageController.GetFlagImage(CountryData.GetCode(id)) != null)
                .OrderBy(CountryData.GetNationality, StringComparer.Create(AppState.Culture, true)),
        ];
        return new ChoiceBox(
            Translation.GetText("nationality"),
            countries.Select(id => new ChoiceView(CountryData.GetNationality(id), new FlagRecipe(CountryData.GetCode(id)))),
            Array.IndexOf(countries, look.NationalityID),
            place =>
            {
                look.NationalityID = countries[place];
                changed();
            }
        )
        {
            Width = double.NaN,
            HorizontalAlignment = HorizontalAlignment.Stretch,
        }.Id("Nationality");
    }
}

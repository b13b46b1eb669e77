using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A product of the shop: a large picture on the club's colour, its name, and the button that buys it.</summary>
public sealed class ProductPanel : Border
{
    private readonly DockPanel body;
    private readonly Panel ground;
    private readonly StackPanel words;

    /// <param name="note">Another sentence about the product.</param>
    /// <param name="banner">Stands on the picture, such as what is saved.</param>
    public ProductPanel(PictureRecipe picture, string title, string note = "", string banner = "")
    {
        Classes.Add("raise");
        CornerRadius = new CornerRadius(6);
        ClipToBounds = true;
        Picture = new Picture { Recipe = picture, Margin = new Thickness(18, 14) };
        ground = new Panel
        {
            MinHeight = 84,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.ClubWash,
                    Stripes = 8,
                    Box = 0,
                    LineStrength = .1,
                },
                Picture,
            },
        };
        if (banner != "")
            ground.Children.Add(
                new Border
                {
                    Classes = { "chip" },
                    HorizontalAlignment = HorizontalAlignment.Right,
                    VerticalAlignment = VerticalAlignment.Top,
                    Margin = new Thickness(8),
                    Child = new TextBlock { Text = banner },
                }
            );
        words = Pose.Column(2, Pose.Text(title, "heading", "wrap"));
        if (note != "")
            words.Children.Add(Pose.Text(note, "small", "t2", "wrap"));
        words.Margin = new Thickness(14, 10, 14, 0);
        DockPanel.SetDock(words, Dock.Bottom);
        body = new DockPanel { Children = { words, ground } };
        Child = body;
    }

    /// <summary>The picture of the product, from which rewards fly to the counters.</summary>
    public Picture Picture { get; }

    /// <summary>Adds a button with the price. If the usual price is higher, it is shown too.</summary>
    public ProductPanel ForCredits(string id, string name, int cost, Action press, int usualCost = 0) =>
        With(id, Price(cost, usualCost), Translation.GetText("buy-for-credits", ("Product", name), ("Cost", Number(cost))), press);

    public ProductPanel With(string id, object content, string name, Action press, bool isPrimary = false)
    {
        var button = new Button
        {
            Content = content,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Center,
            Margin = new Thickness(14, 12, 14, 14),
            [DockPanel.DockProperty] = Dock.Bottom,
        }.Id(id);
        button.Classes.Set("primary", isPrimary);
        AutomationProperties.SetName(button, name);
        button.OnPress(press);
        body.Children.Insert(0, button);
        return this;
    }

    /// <summary>Counts down to the end of a lower price.</summary>
    public ProductPanel Until(DateTime end)
    {
        words.Children.Add(
            new Countdown("offer-ends-in", end, ShopModalController.Refresh, "offer-ends-in-days") { Classes = { "small", "t2" } }
        );
        return this;
    }

    /// <summary>Shows a reason in place of the button.</summary>
    public ProductPanel Without(string reason) => Without(new TextBlock { Text = reason });

    public ProductPanel Without(TextBlock words)
    {
        words.Classes.AddRange(["small", "t3", "wrap"]);
        words.Height = 40;
        words.Padding = new Thickness(0, 10, 0, 0);
        words.Margin = new Thickness(14, 12, 14, 14);
        DockPanel.SetDock(words, Dock.Bottom);
        body.Children.Insert(0, words);
        return this;
    }

    /// <param name="usualCost">Stands struck out beside a lower price.</param>
    public static StackPanel Price(int cost, int usualCost = 0) =>
        Reduced(
            Pose.Row(
                6,
                new GameIcon
                {
                    Icon = "CircleMultiple",
                    Size = 16,
                    Foreground = Paint.Gold,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock { Text = Number(cost), VerticalAlignment = VerticalAlignment.Center }
            ),
            usualCost > cost ? Number(usualCost) : ""
        );

    /// <summary>A price, and beside it the usual one, struck out.</summary>
    public static StackPanel Reduced(Control price, string usualPrice)
    {
        var usual = Pose.Text(usualPrice, "t3");
        usual.TextDecorations = TextDecorations.Strikethrough;
        usual.VerticalAlignment = VerticalAlignment.Center;
        usual.Margin = new Thickness(4, 0, 0, 0);
        usual.IsVisible = usualPrice != "";
        return Pose.Row(6, price, usual);
    }

    /// <summary>Products side by side, each as wide as the next.</summary>
    public static Grid Rows(int columns, params IReadOnlyList<Control> products)
    {
        int rows = (products.Count + columns - 1) / columns;
        var grid = new Grid
        {
            ColumnSpacing = 12,
            RowSpacing = 12,
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", columns))),
            RowDefinitions = new RowDefinitions(string.Join(',', Enumerable.Repeat("*", Math.Max(1, rows)))),
        };
        for (int i = 0; i < products.Count; i++)
        {
            Grid.SetColumn(products[i], i % columns);
            Grid.SetRow(products[i], i / columns);
            grid.Children.Add(products[i]);
        }
        AlignWords([.. products.OfType<ProductPanel>()]);
        return grid;
    }

    /// <summary>Gives the texts of all products the same height, so that their pictures have it too.</summary>
    public static void AlignWords(List<ProductPanel> products)
    {
        foreach (var product in products)
            product.words.SizeChanged += (_, _) =>
            {
                double most = products.Max(any => any.words.Bounds.Height);
                products.ForEach(any => any.words.MinHeight = most);
            };
    }

    private static string Number(int amount) => amount.ToString("N0", AppState.Culture);
}

using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A row of the dialog in which the user raises attributes: what the attribute does, its level, and buttons for one level less or more.
/// </summary>
public sealed class AttributeRow : DockPanel
{
    private readonly ManagerAttribute attribute;
    private readonly int stored;
    private readonly RatingHexagon rating = new() { Size = 40 };
    private readonly FillBar bar = new() { Height = 6 };
    private readonly Button minus,
        plus;

    public AttributeRow(ManagerAttributes area, Action<int> changed)
    {
        (attribute, stored) = (
            UserManagerProfileController.StaticAttributes[(int)area],
            UserManagerProfileController.GetAttributeLevel(area)
        );
        Node.SetId(this, $"Attribute{area}");
        (Height, HorizontalSpacing) = (66, 10);
        string name = Translation.GetText(TextKey.Unchecked(attribute.Name));
        minus = Step("Minus", Translation.GetText("less-of", ("Attribute", name)), () => changed(-1)).Id("MinusBtn");
        plus = Step("Plus", Translation.GetText("more-of", ("Attribute", name)), () => changed(1)).Id("PlusBtn");
        rating[DockProperty] = plus[DockProperty] = minus[DockProperty] = Dock.Right;
        var words = Pose.Column(
            3,
            Pose.Text(name, "bold", "name"),
            Pose.Label(Translation.GetText(TextKey.Unchecked(attribute.Description)), "small", "t2")
        );
        bar.IsVisible = minus.IsVisible = plus.IsVisible = attribute.MaxLevel > 0;
        words.Children.Add(bar);
        words.VerticalAlignment = VerticalAlignment.Center;
        Children.AddRange([plus, minus, rating, words]);
        Show(0, false);
    }

    /// <param name="change">Levels that are chosen and not confirmed.</param>
    public void Show(int change, bool hasPoints)
    {
        // An attribute that cannot be learned has no rating.
        if (attribute.MaxLevel == 0)
            return;
        int now = ManagerAttributeConstants.RatingOf(stored + change);
        if (rating.Rating > 0)
            rating.CountTo(now);
        else
            rating.Rating = now;
        bar.FillAmount = now / 100.0;
        bar.Fill = Bands.Rating(now).Fill;
        minus.IsEnabled = change > 0;
        plus.IsEnabled = hasPoints && stored + change < attribute.MaxLevel;
    }

    private static Button Step(string icon, string name, Action press)
    {
        var button = new Button
        {
            Classes = { "icon", "small" },
            Content = new GameIcon { Icon = icon, Size = 18 },
            VerticalAlignment = VerticalAlignment.Center,
        };
        AutomationProperties.SetName(button, name);
        button.OnPress(press);
        return button;
    }
}

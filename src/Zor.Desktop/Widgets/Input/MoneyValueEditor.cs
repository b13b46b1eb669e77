using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// An amount of up to 999,999,999, shown in nine digits. Each of the last six has buttons of its own, the millions share theirs, and each
/// group of three can also be typed.
/// </summary>
public class MoneyValueEditor : StackPanel
{
    private const int MostMillions = 999,
        Million = 1_000_000;

    private readonly TextBlock hundredMillions = Digit(),
        tenMillions = Digit(),
        millions = Digit();
    private readonly TextBlock[] wheels = [Digit(), Digit(), Digit(), Digit(), Digit(), Digit()];
    private int millionsVal;
    private double maxAmount;

    public MoneyValueEditor()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 6;
        FlowDirection = FlowDirection.LeftToRight;
        Children.Add(
            new TextBlock
            {
                Text = AppState.CurrencySymbol,
                Classes = { "xl" },
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        Children.Add(
            Group(
                "MillionsInput",
                SetMillions,
                Place("HundMill", hundredMillions),
                Place("TensMill", tenMillions),
                Place("Millions", millions, IncMillions, DecMillions)
            )
        );
        Children.Add(Group("ThousandsInput", SetThousands, Wheel("HundThou", 0), Wheel("TensThou", 1), Wheel("Thou", 2)));
        Children.Add(Group("HundredsInput", SetHundreds, Wheel("Hund", 3), Wheel("Tens", 4), Wheel("Ones", 5)));
        SetValue(0, 0);
    }

    /// <summary>Called with the new amount after each change by the user.</summary>
    public Action<double>? Callback { get; set; }

    /// <summary>The amount that was last passed to <see cref="Callback"/>.</summary>
    public double totalValue { get; private set; }

    /// <summary>The nine digits from left to right, as they are shown.</summary>
    public IEnumerable<string> Places => new[] { hundredMillions, tenMillions, millions }.Concat(wheels).Select(place => place.Text ?? "");

    public bool IsOverLimit => GetNewValue() > maxAmount;

    /// <summary>Shows an amount, and sets the limit above which it turns red. Does not call <see cref="Callback"/>.</summary>
    public void SetValue(double transferOffer, double clubBalance)
    {
        string digits = transferOffer.ToString("0", CultureInfo.InvariantCulture);
        hundredMillions.Text = At(digits, 9, "");
        tenMillions.Text = At(digits, 8, "");
        millions.Text = At(digits, 7, "0");
        for (int i = 0; i < wheels.Length; i++)
            wheels[i].Text = At(digits, wheels.Length - i, "0");
        millionsVal = int.Parse("0" + hundredMillions.Text + tenMillions.Text + millions.Text, CultureInfo.InvariantCulture);
        maxAmount = clubBalance;
        SetTextColour();
    }

    public double GetNewValue() =>
        double.Parse(string.Concat(wheels.Select(wheel => wheel.Text)), CultureInfo.InvariantCulture) + (double)millionsVal * Million;

    public void IncWheel(int index)
    {
        int digit = Read(wheels[index]);
        if (digit <= 8)
            SetWheel(index, digit + 1);
    }

    public void DecWheel(int index)
    {
        int digit = Read(wheels[index]);
        if (digit >= 1)
            SetWheel(index, digit - 1);
    }

    public void IncMillions()
    {
        if (millionsVal >= MostMillions)
            return;
        millionsVal++;
        UpdateMillions();
    }

    public void DecMillions()
    {
        if (millionsVal <= 0)
            return;
        millionsVal--;
        UpdateMillions();
    }

    public void SetMillions(TextBox input)
    {
        if (input.Text is { Length: > 0 } text)
        {
            millionsVal = int.Parse(text, CultureInfo.InvariantCulture);
            UpdateMillions();
        }
        input.Text = "";
    }

    public void SetThousands(TextBox input) => SetThree(input, 0);

    public void SetHundreds(TextBox input) => SetThree(input, 3);

    /// <summary>Takes over the amount that is shown, and passes it to <see cref="Callback"/>.</summary>
    public void UpdateValue()
    {
        totalValue = GetNewValue();
        SetTextColour();
        Callback?.Invoke(totalValue);
    }

    // The digit at a place, counted from the right, where the ones are place 1.
    private static string At(string digits, int place, string empty) => digits.Length >= place ? digits[^place].ToString() : empty;

    private static int Read(TextBlock place) => place.Text is { Length: > 0 } text ? int.Parse(text, CultureInfo.InvariantCulture) : 0;

    private void SetWheel(int index, int digit)
    {
        wheels[index].Text = digit.ToString(CultureInfo.InvariantCulture);
        UpdateValue();
    }

    private void SetThree(TextBox input, int first)
    {
        if (input.Text is { Length: > 0 } text)
        {
            for (int i = 0; i < 3; i++)
                wheels[first + i].Text = At(text, 3 - i, "0");
            UpdateValue();
        }
        input.Text = "";
    }

    private void UpdateMillions()
    {
        string digits = millionsVal.ToString(CultureInfo.InvariantCulture);
        hundredMillions.Text = At(digits, 3, "");
        tenMillions.Text = At(digits, 2, "");
        millions.Text = At(digits, 1, "");
        UpdateValue();
    }

    private void SetTextColour()
    {
        IBrush colour = IsOverLimit ? Paint.Neg : Paint.Chalk;
        foreach (var place in wheels.Append(hundredMillions).Append(tenMillions).Append(millions))
            place.Foreground = colour;
    }

    // The digits don't react to presses, which are meant for the field below them.
    private static TextBlock Digit() =>
        new()
        {
            Classes = { "xl" },
            IsHitTestVisible = false,
            HorizontalAlignment = HorizontalAlignment.Center,
            LetterSpacing = 0,
        };

    private Control Wheel(string id, int index) => Place(id, wheels[index], () => IncWheel(index), () => DecWheel(index));

    private static Control Place(string id, TextBlock digit, Action? up = null, Action? down = null)
    {
        var place = new Grid { RowDefinitions = new RowDefinitions("32,56,32"), Width = 40 };
        Node.SetId(place, id);
        Grid.SetRow(digit, 1);
        digit.VerticalAlignment = VerticalAlignment.Center;
        place.Children.Add(digit);
        if (up != null)
            place.Children.Add(Step("Inc", "ChevronUp", 0, "step-up", up));
        if (down != null)
            place.Children.Add(Step("Dec", "ChevronDown", 2, "step-down", down));
        return place;
    }

    private static Button Step(string id, string icon, int row, TextKey name, Action press)
    {
        var button = new RepeatButton
        {
            Classes = { "quiet", "small", "icon" },
            Content = new GameIcon { Icon = icon, Size = 20 },
            HorizontalAlignment = HorizontalAlignment.Center,
        };
        Node.SetId(button, id);
        Avalonia.Automation.AutomationProperties.SetName(button, Translation.GetText(name));
        Grid.SetRow(button, row);
        button.OnPress(press);
        return button;
    }

    // A group of three digits. The field under them takes their place while the user types.
    private static Control Group(string id, Action<TextBox> typed, params Control[] places)
    {
        var input = new NumberField
        {
            MaxLength = 3,
            Height = 56,
            FontSize = 32,
            FontWeight = FontWeight.ExtraBold,
            TextAlignment = TextAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
        };
        Node.SetId(input, id);
        var row = new StackPanel { Orientation = Orientation.Horizontal };
        row.Children.AddRange(places);
        input.GotFocus += (_, _) =>
        {
            input.Text = "";
            SetDigitsShown(row, false);
        };
        input.LostFocus += (_, _) =>
        {
            typed(input);
            SetDigitsShown(row, true);
        };
        input.KeyDown += (_, e) =>
        {
            if (e.Key != Avalonia.Input.Key.Enter)
                return;
            e.Handled = true;
            // Leaving the field takes over the number that was typed.
            TopLevel.GetTopLevel(input)?.FocusManager?.Focus(null);
        };
        return new Panel { Children = { input, row } };
    }

    private static void SetDigitsShown(StackPanel row, bool shown)
    {
        foreach (var digit in row.Children.OfType<Grid>().SelectMany(place => place.Children.OfType<TextBlock>()))
            digit.Opacity = shown ? 1 : 0;
    }
}

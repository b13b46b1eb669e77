using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A large amount in the user's own currency, and the keys to type it.</summary>
public sealed class AmountPad : StackPanel
{
    private readonly TextBlock amount = new TextBlock { Classes = { "xl", "name" }, FontSize = 36 }.Id("Amount");
    private readonly TextBlock note = new() { Classes = { "small", "t2", "name" } };

    public AmountPad(string name)
    {
        Children.AddRange([
            new TextBlock
            {
                Classes = { "bold", "t2", "name" },
                Text = name,
                Margin = new Thickness(0, 0, 40, 8),
            },
            // The keys keep their place while long amounts get smaller.
            new Snug { Child = amount, MinHeight = 48 },
            note,
            Keys,
        ]);
        Avalonia.Automation.AutomationProperties.SetName(Keys, name);
        Keys.OnValueChanged += _ => Show();
        Show();
    }

    public NumPad Keys { get; } = new NumPad { Margin = new Thickness(0, 14, 0, 0) }.Id("NumPad");

    /// <summary>What is written below the amount.</summary>
    public string Note
    {
        set => note.Text = value;
    }

    private void Show() => amount.Text = MonetaryHelpers.GetLongValueText(Keys.enteredValue, false);
}

using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>
/// Buttons for ten digits, delete and clear. They build a whole number up to a limit. The pad raises each change, and its owner shows the
/// number. The digits on the keyboard work as well, wherever the focus is.
/// </summary>
public class NumPad : UniformGrid
{
    public const int NumberOfnumberKeys = 10;

    // The digits that were typed, always with a zero in front.
    private string valueText = "0";
    private bool startsAnew;
    private TopLevel? window;

    public NumPad()
    {
        Columns = 3;
        ColumnSpacing = RowSpacing = 8;
        Focusable = true;
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        Avalonia.Automation.AutomationProperties.SetName(this, Translation.GetText("amount"));
        for (int digit = 1; digit < NumberOfnumberKeys; digit++)
            AddDigit(digit);
        AddKey("Clear", new TextBlock { Text = Translation.GetText("clear"), FontSize = 14 }, OnClickClearButton);
        AddDigit(0);
        var delete = AddKey("Delete", new GameIcon { Icon = "BackspaceOutline", Size = 22 }, OnClickUndoButton);
        Avalonia.Automation.AutomationProperties.SetName(delete, Translation.GetText("delete-digit"));
    }

    public event Action<double>? OnValueChanged;

    /// <summary>The greatest length of a number that still takes another digit.</summary>
    public int MaxStringLength { get; set; } = 10;

    public double enteredValue { get; private set; }

    public double maximumValue { get; private set; } = double.PositiveInfinity;

    /// <summary>Limits later numbers to a value, rounded up to a full thousand.</summary>
    public void SetMaximumValue(double value) => maximumValue = Math.Ceiling(value / 1000) * 1000;

    /// <summary>Limits later numbers to exactly this value.</summary>
    public void SetExactMaximum(double value) => maximumValue = value;

    /// <summary>Notes that the number has been used. It stays on the screen until the next digit begins another one.</summary>
    public void StartAnew() => startsAnew = true;

    public void OnClickNumberButton(int digit)
    {
        if (startsAnew)
            valueText = "0";
        if (valueText.Length > MaxStringLength)
            return;
        // Leading zeros are dropped, so that they don't take places from the digits that follow.
        string text = (Read(valueText) == 0 ? "0" : valueText) + digit.ToString(CultureInfo.InvariantCulture);
        double value = Read(text);
        if (value > maximumValue)
        {
            value = maximumValue;
            text = "0" + maximumValue.ToString("0", CultureInfo.InvariantCulture);
        }
        Enter(text, value);
    }

    public void OnClickUndoButton()
    {
        if (valueText == "0")
            return;
        string text = valueText[..^1];
        Enter(text == "" ? "0" : text, Read(text));
    }

    public void OnClickClearButton() => Enter("0", 0);

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.KeyDown += OnAnyKey;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        window?.KeyDown -= OnAnyKey;
        base.OnDetachedFromVisualTree(e);
    }

    /// <summary>If the user has pressed something else in between, the next digit begins a new number.</summary>
    protected override void OnLostFocus(FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        StartAnew();
    }

    private bool IsInFront => !ModalController.Instance.Covers(this) || ModalController.Instance.Dimming.IsSingledOut(this);

    private void OnAnyKey(object? sender, KeyEventArgs e)
    {
        if (e.Handled || e.IsTyping() || !IsEffectivelyVisible || !IsEffectivelyEnabled || !IsInFront)
            return;
        e.Handled = true;
        // French keyboards, among others, write digits with Shift.
        if (e.Key is >= Key.D0 and <= Key.D9 && (e.KeyModifiers == KeyModifiers.None || e.KeySymbol is [>= '0' and <= '9']))
            OnClickNumberButton(e.Key - Key.D0);
        else if (e.Key is >= Key.NumPad0 and <= Key.NumPad9)
            OnClickNumberButton(e.Key - Key.NumPad0);
        else if (e.Key == Key.Back)
            OnClickUndoButton();
        else if (e.Key == Key.Delete)
            OnClickClearButton();
        else
            e.Handled = false;
        // The pad takes the focus, so that Enter confirms the form and does not press the last button again.
        if (e.Handled)
            Focus();
    }

    private static double Read(string text) => text == "" ? 0 : double.Parse(text, CultureInfo.InvariantCulture);

    private void Enter(string text, double value)
    {
        startsAnew = false;
        valueText = text;
        enteredValue = value;
        OnValueChanged?.Invoke(value);
    }

    private void AddDigit(int digit) =>
        AddKey(
            "Num" + digit,
            new TextBlock { Text = digit.ToString(CultureInfo.InvariantCulture), Classes = { "heading" } },
            () => OnClickNumberButton(digit)
        );

    private Button AddKey(string id, Control face, Action press)
    {
        // The keys don't take the focus. The pad does, so that Enter after a click confirms the form and does not press the same key again.
        var key = new Button
        {
            Focusable = false,
            Content = face,
            Height = 60,
            MinWidth = 60,
            Padding = default,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
        };
        Desktop.Node.SetId(key, id);
        key.OnPress(press);
        Children.Add(key);
        return key;
    }
}

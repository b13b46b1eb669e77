using System.Globalization;
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Counts what waits for the player, and is gone while nothing does.</summary>
public class CountBlob : Border
{
    public static readonly StyledProperty<int> CountProperty = AvaloniaProperty.Register<CountBlob, int>(nameof(Count));

    private readonly TextBlock text = new TextBlock().Id("Text");

    public CountBlob()
    {
        Classes.Add("dot");
        Node.SetId(this, "MessageBlob");
        Child = text;
        IsVisible = false;
    }

    public int Count
    {
        get => GetValue(CountProperty);
        set => SetValue(CountProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != CountProperty)
            return;
        IsVisible = Count > 0;
        text.Text = Count.ToString(CultureInfo.InvariantCulture);
    }
}

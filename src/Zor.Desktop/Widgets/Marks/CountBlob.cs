using System.Globalization;
using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The number of things that wait for the player. It is hidden while there are none.</summary>
public class CountBlob : Border
{
    public static readonly StyledProperty<int> CountProperty = AvaloniaProperty.Register<CountBlob, int>(nameof(Count));

    private readonly TextBlock text = new TextBlock().Id("Text");
    private string? word;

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

    /// <summary>A word that is shown instead of the number.</summary>
    public string? Word
    {
        set
        {
            word = value;
            Write();
        }
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == CountProperty)
            Write();
    }

    private void Write()
    {
        IsVisible = Count > 0 || word != null;
        text.Text = word ?? Count.ToString(CultureInfo.InvariantCulture);
    }
}

using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Shown where there is nothing else: says what is missing and what to do about it, with a button for that.</summary>
public class EmptyNote : StackPanel
{
    public static readonly StyledProperty<string?> TitleProperty = AvaloniaProperty.Register<EmptyNote, string?>(nameof(Title));
    public static readonly StyledProperty<string?> AdviceProperty = AvaloniaProperty.Register<EmptyNote, string?>(nameof(Advice));

    private readonly TextBlock title = new TextBlock { Classes = { "sub", "wrap" }, TextAlignment = TextAlignment.Center }.Id("Text");
    private readonly TextBlock advice = new() { Classes = { "t2", "wrap" }, TextAlignment = TextAlignment.Center };

    public EmptyNote()
    {
        Spacing = 4;
        Margin = new Thickness(16);
        HorizontalAlignment = HorizontalAlignment.Center;
        VerticalAlignment = VerticalAlignment.Center;
        Children.Add(
            new PitchLines
            {
                Width = 150,
                Height = 84,
                LineStrength = .35,
                Circle = 16,
                Arcs = true,
                Margin = new Thickness(0, 0, 0, 8),
            }
        );
        Children.Add(title);
        Children.Add(advice);
        Children.Add(Button);
        Show();
    }

    public string? Title
    {
        get => GetValue(TitleProperty);
        set => SetValue(TitleProperty, value);
    }

    public string? Advice
    {
        get => GetValue(AdviceProperty);
        set => SetValue(AdviceProperty, value);
    }

    /// <summary>The button of the note. It is hidden until it has a text.</summary>
    public Button Button { get; } =
        new()
        {
            IsVisible = false,
            HorizontalAlignment = HorizontalAlignment.Center,
            Margin = new Thickness(0, 12, 0, 0),
        };

    /// <summary>Adds a button for what can be done.</summary>
    public EmptyNote With(string action, Action press)
    {
        Button.Content = action;
        Button.OnPress(press);
        Button.IsVisible = true;
        return this;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == TitleProperty || change.Property == AdviceProperty)
            Show();
    }

    private void Show()
    {
        title.Text = Title;
        advice.Text = Advice;
        advice.IsVisible = !string.IsNullOrEmpty(Advice);
    }
}

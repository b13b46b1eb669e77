using Avalonia;
using Avalonia.Controls;
using Avalonia.Markup.Xaml;
using Avalonia.Media;
using Avalonia.Skia;
using Avalonia.Styling;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The look of the whole window: type, components and the colours of the user's club.</summary>
public class ZorTheme : Styles
{
    private ClubTheme club;

    static ZorTheme()
    {
        TallLetters.MakeRoom();
        TextFeatures.Choose();
    }

    public ZorTheme()
    {
        foreach (string key in (ReadOnlySpan<string>)["Club", "ClubOn", "ClubLine", "ClubText", "ClubWash", "ClubGold", "ClubGrey"])
            Resources[key] = new SolidColorBrush();
        ForgetClub();
        AvaloniaXamlLoader.Load(this);
        foreach (var part in this.OfType<Styles>())
            ClassLooks.TakeFrom(part);
    }

    public static ZorTheme Current => Application.Current!.Styles.OfType<ZorTheme>().First();

    /// <summary>The colours of the user's own club. They are used wherever a page shows it.</summary>
    public ClubTheme Club
    {
        get => club;
        set
        {
            club = value;
            Set("Club", value.Fill);
            Set("ClubOn", value.On);
            Set("ClubLine", value.Line);
            Set("ClubText", value.Text);
            Set("ClubWash", value.Wash);
            Set("ClubGold", ClubTheme.Beside(value.Line, Shade.Gold));
            Set("ClubGrey", ClubTheme.Beside(value.Text, Paint.T3.Color.ToSKColor()));
        }
    }

    /// <summary>Back to the colours of the game itself.</summary>
    public void ForgetClub() => Club = ClubTheme.Of(Shade.Of("#1D4FD8"), Shade.Of("#F4F7F5"));

    /// <summary>Makes colours change at once and the caret stay, for pictures that must be the same each time.</summary>
    public void StandStill()
    {
        RemoveAt(Count - 1);
        Add(new Style(control => control.Is<TextBox>()) { Setters = { new Setter(TextBox.CaretBlinkIntervalProperty, TimeSpan.Zero) } });
    }

    private void Set(string key, SKColor colour) =>
        ((SolidColorBrush)Resources[key]!).Color = Color.FromRgb(colour.Red, colour.Green, colour.Blue);
}

/*
 * Shows a string of results as a row of coloured squares, one for each character. A change of the
 * form or the size leads to Draw, which first matches the number of squares to the string and then
 * sets each square anew.
 */
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The last results of a club, newest at the right, written as "WDLWW".</summary>
public class FormStrip : StackPanel
{
    public static readonly StyledProperty<string?> FormProperty = AvaloniaProperty.Register<FormStrip, string?>(nameof(Form));
    public static readonly StyledProperty<double> SizeProperty = AvaloniaProperty.Register<FormStrip, double>(nameof(Size), 22);

    public FormStrip()
    {
        Orientation = Orientation.Horizontal;
        Spacing = 3;
        ToolTip.SetTip(this, Translation.GetText("form-tip"));
    }

    public string? Form
    {
        get => GetValue(FormProperty);
        set => SetValue(FormProperty, value);
    }

    /// <summary>The width of each square, from 20 to 24.</summary>
    public double Size
    {
        get => GetValue(SizeProperty);
        set => SetValue(SizeProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == FormProperty || change.Property == SizeProperty)
            Draw();
    }

    // The squares are reused, since a table shows a hundred of them.
    private void Draw()
    {
        string form = Form ?? "";
        // Only the difference is added or removed: going from "WDLWW" to "WD" drops three squares.
        // A null form counts as empty and removes them all.
        while (Children.Count > form.Length)
            Children.RemoveAt(Children.Count - 1);
        while (Children.Count < form.Length)
            Children.Add(new FormMark { FontWeight = FontWeight.Bold, Foreground = Paint.FormText });
        for (int i = 0; i < form.Length; i++)
        {
            // The cast relies on the strip holding nothing but the marks that Draw adds.
            var mark = (FormMark)Children[i];
            // Reused squares still carry their old result, so the size, colour and letter are all
            // set on each pass.
            mark.Width = mark.Height = Size;
            mark.Ground = Bands.Form(form[i]);
            mark.FontSize = Size > 20 ? 12 : 11;
            // Any character other than W or D gets the letter for a loss.
            mark.Text = Translation.GetText(
                form[i] switch
                {
                    'W' => "form-won",
                    'D' => "form-drawn",
                    _ => "form-lost",
                }
            );
        }
        // The name for assistive tools is the plain form string, not the translated letters.
        AutomationProperties.SetName(this, form);
    }
}

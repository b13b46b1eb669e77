using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The bar beside a place in a league table. Each zone has a shape of its own, so that it can be told without its colour.
/// </summary>
public class ZoneMark : Control
{
    private TableZone zone;

    public ZoneMark() => (Width, Height) = (4, 22);

    public TableZone Zone
    {
        get => zone;
        set
        {
            zone = value;
            InvalidateVisual();
        }
    }

    public override void Render(DrawingContext context)
    {
        var whole = new Rect(Bounds.Size);
        switch (zone)
        {
            case TableZone.Champions:
                context.DrawRectangle(Paint.Gold, null, whole, 2, 2);
                break;
            case TableZone.Continental or TableZone.Promotion:
                context.DrawRectangle(Paint.Pos, null, whole, 2, 2);
                break;
            case TableZone.LowerContinental:
                context.DrawRectangle(Paint.ZoneLower, null, whole.Deflate(new Thickness(0, whole.Height * .23)), 2, 2);
                break;
            case TableZone.PlayOff or TableZone.TitlePlayOff:
                context.DrawRectangle(null, new Pen(Paint.Info, 1.2), whole.Deflate(.6), 2, 2);
                break;
            case TableZone.Relegation:
                context.DrawRectangle(Paint.Neg, null, whole.WithHeight(whole.Height * .4), 2, 2);
                context.DrawRectangle(Paint.Neg, null, new Rect(0, whole.Height * .6, whole.Width, whole.Height * .4), 2, 2);
                break;
        }
    }
}

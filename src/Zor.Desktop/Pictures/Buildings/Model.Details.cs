/*
 * Draws the small things of a plot, such as cones, flags, masts and a helicopter, straight onto
 * the shared sketch. Each method turns one point of the plot into pixels with At and then works in
 * pixels, so only that anchor follows the slant of the ground. Nothing is sorted or remembered: a
 * later call paints over an earlier one, so callers must draw from back to front.
 */
using SkiaSharp;
using static System.FormattableString;

namespace Zor.Desktop;

/// <remarks>The small things that stand on a plot.</remarks>
partial class Model
{
    public static readonly SKColor Warning = Shade.Of("#FF7575"),
        Orange = Shade.Of("#F0671F");

    protected static readonly SKColor Steel = Shade.Of("#C9D6DB"),
        Water = Shade.Of("#D8F1FB"),
        Plate = Shade.Of("#EAF1F3");

    public virtual void Cone(double x, double y)
    {
        var (left, foot) = At(new(x, y));
        // Invariant keeps the decimal point in the path text; under a culture that writes a comma,
        // the path would be read as other numbers.
        sketch.Fill(Invariant($"M{left - 2.4} {foot}L{left} {foot - 6}L{left + 2.4} {foot}Z"), Orange);
    }

    public virtual void Flag(double x, double y, SKColor colour)
    {
        var (left, foot) = At(new(x, y));
        sketch.Stroke(Invariant($"M{left} {foot}V{foot - 20}"), Steel, 1.5);
        sketch.Fill(Invariant($"M{left} {foot - 20}l9 2.5v7l-9 -2.5z"), colour);
    }

    /// <summary>
    /// The point is the top of the pole, which runs 9 pixels times the size down from it. The tilt
    /// applies only inside the placed block, so the red light is drawn upright afterwards and has
    /// to be scaled by hand.
    /// </summary>
    public virtual void Dish(Point at, double size)
    {
        var (x, y) = At(at);
        sketch.Stroke(Invariant($"M{x} {y + 9 * size}V{y}"), Steel, 2 * size);
        using (sketch.Place(x, y, size))
        {
            sketch.Canvas.RotateDegrees(-24);
            sketch.Fill("M-7.500 -2A7.500 4.200 0 1 1 7.500 -2A7.500 4.200 0 1 1 -7.500 -2Z", Plate);
        }
        sketch.Disc(x + 3 * size, y - 5.5 * size, 2 * size, Warning);
    }

    public virtual void Mast(Point foot, double height)
    {
        var (x, y) = At(foot);
        double top = y - height * 10;
        // The crossbars hang 7 and 12 pixels below the tip whatever the height, so a mast needs
        // more than 1.2 units to hold both.
        sketch.Stroke(Invariant($"M{x} {y}V{top}M{x - 3} {top + 7}H{x + 3}M{x - 2} {top + 12}H{x + 2}"), Steel, 1.2);
        sketch.Disc(x, top, 1.6, Warning);
    }

    public virtual void Helicopter(double x, double y, SKColor colour)
    {
        // The anchor is 7 pixels above the ground and the belly reaches 5 below it, which leaves a
        // gap of 2.
        var (left, top) = At(new(x, y, .7));
        sketch.Fill(Invariant($"M{left - 7} {top}q0 -5 6 -5h4q4 0 4 4l12 -3v2l-12 4q-2 3 -7 3q-7 0 -7 -5z"), colour);
        sketch.Fill(Invariant($"M{left - 6} {top - 1}q1 -3 5 -3v4h-5z"), Sky);
        sketch.Stroke(Invariant($"M{left - 12} {top - 9}L{left + 14} {top - 5}M{left + 1} {top - 5}V{top - 7}"), Steel, 1);
    }

    /// <summary>The lit face of a clock.</summary>
    public virtual void Clock(Point middle)
    {
        var (x, y) = At(middle);
        sketch.Disc(x, y, 3.2, Lit);
    }

    /// <summary>The water of a fountain.</summary>
    public virtual void Jet(double x, double y)
    {
        var (left, top) = At(new(x, y));
        sketch.Stroke(Invariant($"M{left} {top}V{top - 9}M{left} {top - 9}q-4 1 -5 7M{left} {top - 9}q4 1 5 7"), Water, 1);
    }

    public virtual void Parasol(double x, double y, SKColor colour)
    {
        var (left, top) = At(new(x, y));
        sketch.Stroke(Invariant($"M{left} {top}V{top - 6}"), Steel, 1);
        sketch.Fill(Invariant($"M{left - 4.500} {top - 5}Q{left} {top - 11} {left + 4.500} {top - 5}Z"), colour);
    }

    /// <summary>A round sign high on its pole.</summary>
    public virtual void Sign(double x, double y, double height, SKColor colour)
    {
        var (left, top) = At(new(x, y, height));
        sketch.Disc(left, top, 7.5, colour);
        sketch.Ring(left, top, 7.5, Shade.Chalk, 1.4);
        sketch.Disc(left, top, 2.6, Shade.Chalk);
    }
}

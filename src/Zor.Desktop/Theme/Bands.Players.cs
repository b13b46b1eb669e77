using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

public static partial class Bands
{
    /// <summary>The colour of a player's position, from keeper to attack. Players without a position get the second text colour.</summary>
    public static IImmutableSolidColorBrush Position(int position) =>
        position == 0
            ? Paint.T2
            : Helpers.GetPlayerBasicPosition(position) switch
            {
                BasicPosition.Keeper => Paint.Keeper,
                BasicPosition.Defender => Paint.Defence,
                BasicPosition.Midfielder => Paint.Midfield,
                _ => Paint.Attack,
            };

    /// <summary>The colour of a player's condition in percent: up to 70 he should rest, up to 80 he tires early.</summary>
    public static IImmutableSolidColorBrush Fitness(float fitness) =>
        fitness switch
        {
            <= 70 => Paint.Neg,
            <= 80 => Paint.Warn,
            _ => Paint.Pos,
        };

    /// <summary>The colour for how well players know each other, from 0 to 100.</summary>
    public static IImmutableSolidColorBrush Chemistry(int chemistry) =>
        chemistry switch
        {
            >= 90 => Paint.Pos,
            >= 80 => Paint.Warn,
            _ => Paint.Neg,
        };

    /// <summary>The colour for how a player plays in a running match, from 0 to 10.</summary>
    public static IImmutableSolidColorBrush MatchRating(float? rating) =>
        rating switch
        {
            >= 8 => Paint.Pos,
            >= 0 and < 6 => Paint.Warn,
            null => Paint.T3,
            _ => Paint.Chalk,
        };

    /// <summary>The colour of a ring that is filled from 0 to 1.</summary>
    public static IImmutableSolidColorBrush Ring(float fill) =>
        (double)fill switch
        {
            < .4 => Paint.Neg,
            > .4 and < .7 => Paint.Warn,
            _ => Paint.Pos,
        };

    /// <summary>The colour of a morale from 0 to 10, and the face that says the same without colour.</summary>
    public static (IImmutableSolidColorBrush Colour, string Face) Morale(int morale)
    {
        var colour = Ring(morale / 10f);
        return (
            colour,
            colour == Paint.Neg ? "EmoticonSad"
            : colour == Paint.Warn ? "EmoticonNeutral"
            : "EmoticonHappy"
        );
    }

    /// <summary>The arrow of a morale, steeper the further it is from the middle. 12 to 14 stand for the trend of a rating.</summary>
    public static string MoraleArrow(int morale) =>
        morale switch
        {
            >= 2 and <= 10 => "arrow" + (11 - morale),
            12 => "decline",
            13 => "developing",
            14 => "nochange",
            _ => "arrow10",
        };

    public static IImmutableSolidColorBrush Form(char result) =>
        result switch
        {
            'W' => Paint.FormWin,
            'D' => Paint.FormDraw,
            _ => Paint.FormLoss,
        };

    private static Color Blend(Color under, Color over, double part)
    {
        byte One(byte a, byte b) => (byte)Math.Round(a + (b - a) * part);
        return Color.FromRgb(One(under.R, over.R), One(under.G, over.G), One(under.B, over.B));
    }
}

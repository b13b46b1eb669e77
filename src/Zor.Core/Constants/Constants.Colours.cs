namespace Zor.Core;

public static partial class Constants
{
    public const string BUTTON_ON_COLOUR = "009D05FF";
    public const string BUTTON_OFF_COLOUR = "8B0000FF";
    public const string COLOUR_WHITE = "FFFFFFFF";
    public const string COLOUR_RED = "FF0000FF";
    public const string COLOUR_RELEGATION_RED = "FF0000FF";
    public const string COLOUR_RESULT_RED = "FF0000FF";
    public const string COLOUR_GREEN = "00FF2188";
    public const string COLOUR_BLUE = "0094B3";
    public const string COLOUR_GOLD = "EBB40088";
    public const string COLOUR_LIGHT_GREEN = "2BEB0088";
    public const string COLOUR_DARK_GREEN = "1F960588";
    public const string COLOUR_RESULT_GREEN = "00B510FF";

    /// <summary>An orange, whatever its name says.</summary>
    public const string COLOUR_RESULT_BLUE = "FF821CFF";

    /// <summary>Opens the highlight of a word inside a message.</summary>
    public const string TextHighlightColourOpenTag = "<color=#ACD2F8>";

    public static readonly Colour attributeRedColour = Colour.FromBytes(255, 0, 0);
    public static readonly Colour attributeGreenColour = Colour.FromBytes(22, 90, 0);
    public static readonly Colour red = Colour.FromBytes(255, 0, 0);
    public static readonly Colour green = Colour.FromBytes(0, 169, 8);

    /// <summary>The colours that tell a player's rating.</summary>
    public static class RatingColours
    {
        public static readonly Colour DefaultGrey = Colour.FromBytes(60, 60, 60);
        public static readonly Colour DarkOrange = Colour.FromBytes(125, 32, 0);
        public static readonly Colour LightGreen = Colour.FromBytes(141, 210, 38);
        public static readonly Colour Green = Colour.FromBytes(71, 140, 49);
        public static readonly Colour DarkGreen = Colour.FromBytes(22, 90, 0);
        public static readonly Colour Orange = Colour.FromBytes(255, 132, 0);
        public static readonly Colour Gold = Colour.FromBytes(178, 129, 4);
    }
}

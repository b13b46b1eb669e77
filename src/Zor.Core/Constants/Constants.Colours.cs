namespace Zor.Core;

public static partial class Constants
{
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

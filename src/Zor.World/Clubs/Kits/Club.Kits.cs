namespace Zor.World;

public partial class Club
{
    // csharpier-ignore
    private static readonly Dictionary<short, ClubKitStyle> kitStyles = KitStyles(
        (ClubKitStyle.Stripes, [
            235, 171, 299, 268, 109, 111, 303, 48, 304, 241, 49, 146, 242, 50, 51, 52, 85, 277, 53, 86, 278, 54, 55, 57, 58, 59,
            91, 60, 252, 61, 253, 62, 63, 255, 64, 320, 259, 357, 358, 72, 168, 296, 330]),
        (ClubKitStyle.Sleeves, [
            172, 108, 204, 44, 45, 46, 79, 47, 80, 145, 82, 149, 150, 182, 183, 92, 220, 93, 318, 225, 97, 291, 261, 326, 232]),
        (ClubKitStyle.HalfHalf, [238, 14, 16, 177, 17, 273, 305, 18, 19, 308, 20, 276, 247, 87, 317, 356, 69, 70]),
        (ClubKitStyle.Hoops, [199, 71, 363, 207, 81, 307, 147, 243, 181, 21, 22, 23, 184, 24, 25, 26, 314, 187]));

    public static ClubKitStyle GetKitStyle(short kitId) => kitStyles.GetValueOrDefault(kitId, ClubKitStyle.Block);

    /// <summary>A kit that has this pattern.</summary>
    public static short GetKitOf(ClubKitStyle style) => kitStyles.FirstOrDefault(kit => kit.Value == style).Key;

    private static Dictionary<short, ClubKitStyle> KitStyles(params (ClubKitStyle Style, short[] KitIds)[] groups)
    {
        var styles = new Dictionary<short, ClubKitStyle>();
        foreach (var (style, kitIds) in groups)
        foreach (short kitId in kitIds)
            styles.TryAdd(kitId, style);
        return styles;
    }
}

/*
 * Builds the kit data of a club from the colours stored with it. The club is looked up by id, its
 * home or away kit is chosen, and one set of letters made from the kit's second colour fills all
 * three places for text. An unknown club gives null.
 */
namespace Zor.World;

/// <summary>Sews a kit from the colours of a club.</summary>
[Pending("Kits that users import, and ready-made ones: every club plays in its own colours.")]
public static class KitLoader
{
    private const string White = "FFFFFF";

    public static LicencedKitData.KitData? GetPlaceholderData(int id, bool homeKit)
    {
        if (Game.clubData((short)id) is not { } club)
            return null;
        var kit = homeKit ? club.HomeKit : club.AwayKit;
        var letters = new LicencedKitData.KitTextData(LicencedKitData.HexToColour(kit.Colour2), Colour.White, false, 0f);
        // The shorts' own colour wins, then the second kit colour, then white; the other colours
        // have no such fallback and are passed on as stored.
        string shorts =
            kit.ShortsColour1 != "" ? kit.ShortsColour1
            : kit.Colour2 != "" ? kit.Colour2
            : White;
        return new LicencedKitData.KitData(
            kit.Colour1,
            kit.Colour2,
            Club.GetKitStyle(kit.KitID),
            shorts,
            kit.Colour1,
            letters,
            letters,
            letters,
            "",
            ""
        );
    }
}

namespace Zor.World;

/// <summary>The names of attributes and the order in which they are shown.</summary>
public static class AttributesFunctions
{
    public static byte[] GetTechnicalAttributesDisplayOrder(bool isKeeper) =>
        isKeeper ? [10, 11, 12, 13, 14, 15, 16] : [10, 11, 12, 14, 15, 16, 17, 18, 19, 20, 21, 24, 23, 22, 13];

    public static byte[] GetPhysicalAttributesDisplayOrder(bool isKeeper) => isKeeper ? [6, 4, 5] : [6, 4, 25, 5, 27];

    public static byte[] GetMentalAttributesDisplayOrder(bool isKeeper) => isKeeper ? [0, 1, 2, 8] : [0, 1, 2, 7, 8];

    public static string GetAttributeName(int attr, bool isKeeper) =>
        Translation.GetText(
            (attr, isKeeper) switch
            {
                (Attribs.Aggression, _) => "attr-aggression",
                (Attribs.Composure, _) => "attr-composure",
                (Attribs.Concentration, _) => "attr-concentration",
                (Attribs.Pace, _) => "attr-pace",
                (Attribs.Strength, _) => "attr-strength",
                (Attribs.AerialAbility, _) => "attr-aerialAbility",
                (Attribs.Leadership, _) => "attr-leadership",
                (Attribs.KeeperDistribution, true) => "attr-distribution",
                (Attribs.KeeperHandling, true) => "attr-handling",
                (Attribs.KeeperOneOnOnes, true) => "attr-oneOnOnes",
                (Attribs.KeeperShotStopping, true) => "attr-shotStopping",
                (Attribs.KeeperPositioning, true) => "attr-positioning",
                (Attribs.KeeperSavingPenalties, true) => "attr-savingPenalties",
                (_, true) => "attr-commandOfArea",
                (Attribs.Flair, _) => "attr-flair",
                (Attribs.Tackling, _) => "attr-tackling",
                (Attribs.Positioning, _) => "attr-positioning",
                (Attribs.Creativity, _) => "attr-creativity",
                (Attribs.Movement, _) => "attr-movement",
                (Attribs.Finishing, _) => "attr-finishing",
                (Attribs.Dribbling, _) => "attr-dribbling",
                (Attribs.LongShots, _) => "attr-longshots",
                (Attribs.Crossing, _) => "attr-crossing",
                (Attribs.Control, _) => "attr-control",
                (Attribs.LongPassing, _) => "attr-longPassing",
                (Attribs.Passing, _) => "attr-passing",
                (Attribs.Corners, _) => "attr-corners",
                (Attribs.FreeKicks, _) => "attr-freekicks",
                (Attribs.Penalties, _) => "attr-penalties",
                (Attribs.Stamina, _) => "attr-stamina",
                (Attribs.WorkRate, _) => "attr-workrate",
                _ => "attr-marking",
            }
        );

    public static string GetAttributeName(GroupedGKAttributes group) =>
        Translation.GetText(
            group switch
            {
                GroupedGKAttributes.Defense => "defending",
                GroupedGKAttributes.Saving => "attr-shotStopping",
                GroupedGKAttributes.Passing => "attr-passing",
                GroupedGKAttributes.OneOnOne => "attr-oneOnOnes",
                GroupedGKAttributes.Aerial => "attr-aerialAbility",
                _ => "attacking",
            }
        );

    public static string GetAttributeName(GroupedOutfieldAttributes group) =>
        Translation.GetText(
            group switch
            {
                GroupedOutfieldAttributes.Defense => "defending",
                GroupedOutfieldAttributes.Tackling => "attr-tackling",
                GroupedOutfieldAttributes.Shooting => "shooting",
                GroupedOutfieldAttributes.Passing => "attr-passing",
                GroupedOutfieldAttributes.Dribbling => "attr-dribbling",
                GroupedOutfieldAttributes.Strength => "attr-strength",
                GroupedOutfieldAttributes.Pace => "attr-pace",
                _ => "attacking",
            }
        );
}

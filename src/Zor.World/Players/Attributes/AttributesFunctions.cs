using static Zor.World.Attribs;

namespace Zor.World;

/// <summary>The names of attributes and the order in which they are shown.</summary>
public static class AttributesFunctions
{
    public static byte[] GetTechnicalAttributesDisplayOrder(bool isKeeper) =>
        isKeeper
            ?
            [
                KeeperCommandOfArea,
                KeeperDistribution,
                KeeperHandling,
                KeeperOneOnOnes,
                KeeperShotStopping,
                KeeperPositioning,
                KeeperSavingPenalties,
            ]
            :
            [
                Marking,
                Tackling,
                Positioning,
                Movement,
                Finishing,
                Dribbling,
                LongShots,
                Crossing,
                Control,
                LongPassing,
                Passing,
                Penalties,
                FreeKicks,
                Corners,
                Creativity,
            ];

    public static byte[] GetPhysicalAttributesDisplayOrder(bool isKeeper) =>
        isKeeper ? [AerialAbility, Pace, Strength] : [AerialAbility, Pace, Stamina, Strength, WorkRate];

    public static byte[] GetMentalAttributesDisplayOrder(bool isKeeper) =>
        isKeeper ? [Aggression, Composure, Concentration, Leadership] : [Aggression, Composure, Concentration, Flair, Leadership];

    public static string GetAttributeName(int attr, bool isKeeper) =>
        Translation.GetText(
            (attr, isKeeper) switch
            {
                (Aggression, _) => "attr-aggression",
                (Composure, _) => "attr-composure",
                (Concentration, _) => "attr-concentration",
                (Pace, _) => "attr-pace",
                (Strength, _) => "attr-strength",
                (AerialAbility, _) => "attr-aerialAbility",
                (Leadership, _) => "attr-leadership",
                (KeeperDistribution, true) => "attr-distribution",
                (KeeperHandling, true) => "attr-handling",
                (KeeperOneOnOnes, true) => "attr-oneOnOnes",
                (KeeperShotStopping, true) => "attr-shotStopping",
                (KeeperPositioning, true) => "attr-positioning",
                (KeeperSavingPenalties, true) => "attr-savingPenalties",
                (KeeperCommandOfArea, true) => "attr-commandOfArea",
                (Flair, _) => "attr-flair",
                (Marking, _) => "attr-marking",
                (Tackling, _) => "attr-tackling",
                (Positioning, _) => "attr-positioning",
                (Creativity, _) => "attr-creativity",
                (Movement, _) => "attr-movement",
                (Finishing, _) => "attr-finishing",
                (Dribbling, _) => "attr-dribbling",
                (LongShots, _) => "attr-longshots",
                (Crossing, _) => "attr-crossing",
                (Control, _) => "attr-control",
                (LongPassing, _) => "attr-longPassing",
                (Passing, _) => "attr-passing",
                (Corners, _) => "attr-corners",
                (FreeKicks, _) => "attr-freekicks",
                (Penalties, _) => "attr-penalties",
                (Stamina, _) => "attr-stamina",
                (WorkRate, _) => "attr-workrate",
                _ => throw new ArgumentOutOfRangeException(nameof(attr), attr, "Nobody sees this attribute, and it has no name."),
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

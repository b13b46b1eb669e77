namespace Zor.Desktop;

/// <summary>
/// An ability of a player, calculated from several attributes. If it is named after one of them, it has the value of that one.
/// </summary>
public sealed record Ability(string Name, double Value)
{
    private static readonly Dictionary<GroupedOutfieldAttributes, byte> OfField = new()
    {
        [GroupedOutfieldAttributes.Tackling] = Attribs.Tackling,
        [GroupedOutfieldAttributes.Passing] = Attribs.Passing,
        [GroupedOutfieldAttributes.Dribbling] = Attribs.Dribbling,
        [GroupedOutfieldAttributes.Strength] = Attribs.Strength,
        [GroupedOutfieldAttributes.Pace] = Attribs.Pace,
    };

    private static readonly Dictionary<GroupedGKAttributes, byte> OfKeeper = new()
    {
        [GroupedGKAttributes.Saving] = Attribs.KeeperShotStopping,
        [GroupedGKAttributes.Passing] = Attribs.KeeperDistribution,
        [GroupedGKAttributes.OneOnOne] = Attribs.KeeperOneOnOnes,
        [GroupedGKAttributes.Aerial] = Attribs.AerialAbility,
    };

    public static List<Ability> Of(PlayerAttributes player) =>
        [
            .. player.groupedAttrs.Select(
                (value, group) =>
                    player.isKeeper
                        ? new Ability(
                            AttributesFunctions.GetAttributeName((GroupedGKAttributes)group),
                            OfKeeper.TryGetValue((GroupedGKAttributes)group, out byte his) ? (int)player.attrsDisplay[his] : value
                        )
                        : new Ability(
                            AttributesFunctions.GetAttributeName((GroupedOutfieldAttributes)group),
                            OfField.TryGetValue((GroupedOutfieldAttributes)group, out byte its) ? (int)player.attrsDisplay[its] : value
                        )
            ),
        ];
}

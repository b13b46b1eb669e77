namespace Zor.World;

public static partial class Attribs
{
    /// <summary>Derives one attribute from its weight for the player's type.</summary>
    /// <param name="attributes">The array that receives the attribute.</param>
    /// <param name="attrid">The id of the attribute.</param>
    /// <param name="attrrank">Its weight.</param>
    /// <param name="playerdata">The player.</param>
    /// <param name="rating">The rating, counted from 1 to 40.</param>
    /// <param name="potential">The potential on the same scale.</param>
    /// <param name="numberOfTopAttributes">How many of the voted attributes are his best.</param>
    /// <param name="attrVoteOrder">The place of each voted attribute.</param>
    /// <param name="doNotRound">Whether to keep the fraction of the main term.</param>
    public static void SetAttribute(
        double[] attributes,
        byte attrid,
        double attrrank,
        AttrPlayerStruct playerdata,
        double rating,
        int potential,
        int numberOfTopAttributes,
        int[] attrVoteOrder,
        bool doNotRound
    )
    {
        bool isKeeper = playerdata.IsKeeper;
        double weight = attrrank - (TypeOf(attrid, isKeeper) == AttributeGroup.Technical ? 0.2 : 0.1);
        double scale = rating switch
        {
            >= 39 => 19,
            >= 37 => 18,
            _ => 17,
        };
        int place = attrVoteOrder[attrid];
        bool voted = place != 0;
        bool top = voted && place <= numberOfTopAttributes;

        double strength = voted ? Math.Max(weight, top ? 1.0 : 0.9) : weight;
        double skill = Rounded(strength * scale);
        double body = Rounded(strength * (voted ? scale + 2 : scale));
        double technique = Rounded(
            rating / ATTR_MAX_PLAYER_RATING * 20 * (voted ? Math.Max(weight, top ? 0.9 : 0.8) : weight)
                + (
                    top ? 3
                    : voted ? 2
                    : 1
                )
        );

        double value = attrid switch
        {
            Aggression => skill - Old(34, 0.5),
            Concentration => skill - Fading(isKeeper ? 7 : 4),
            Determination => Rounded(voted ? skill : potential / (double)ATTR_MAX_PLAYER_RATING * scale) - Fading(6) - Old(29, 0.5),
            Pace => body - Fading(4) - Young(18) - Old(29, 0.3),
            Strength => body - Fading(4) - Young(22) - Old(34, 0.3),
            AerialAbility => body - Fading(8),
            Flair => skill - Fading(10),
            Leadership when voted => skill,
            Leadership => Old(29, 0.75)
                + rating / ATTR_MAX_PLAYER_RATING * 20 * 0.55
                + potential / (double)ATTR_MAX_PLAYER_RATING * 20 * 0.35,
            Longthrows => skill - Fading(6),
            KeeperDistribution when isKeeper => skill - Fading(10),
            Creativity or FreeKicks or Penalties or Volleying when !isKeeper => skill - Fading(10),
            Stamina when !isKeeper => body - Fading(4) - Young(18) - Old(32, 0.3),
            WorkRate when !isKeeper => body - Fading(4) - Old(30, 0.3),
            _ => technique,
        };
        attributes[attrid] = Math.Clamp(value, 1, 20);

        double Fading(double deduction) => SkewAttributeOnRating(rating, deduction);
        double Young(int from) => SkewAttributeOnAge(playerdata.age, from, 0.3);
        double Old(int from, double detriment) => SkewAttributeOnAge(from, playerdata.age, detriment);
        double Rounded(double main) => doNotRound ? main : Math.Round(main);
    }
}

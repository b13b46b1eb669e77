namespace Zor.World;

/// <summary>Derives a player's attributes from his rating, age, type and what people voted. They are never stored.</summary>
public static partial class Attribs
{
    private const int Slots = CONST_ATTRIBUTE_MAX_VALUE + 1;

    public static PlayerAttributes GetAttributesForDisplay(PlayerData playerData, AttrOpts? opts = null) =>
        SetAttributesForPlayer(playerData, opts);

    public static PlayerAttributes GetAttributesForMatchEngine(PlayerData playerData, AttrOpts? opts = null) =>
        SetAttributesForPlayer(playerData, opts);

    public static PlayerAttributes SetAttributesForPlayer(PlayerData playerData, AttrOpts? opts = null)
    {
        opts ??= new AttrOpts();
        return SetAttributesForPlayer(GetPlayerDataObj(playerData, opts), opts);
    }

    public static AttrPlayerStruct GetPlayerDataObj(PlayerData playerData, AttrOpts? opts = null)
    {
        opts ??= new AttrOpts();
        int age = playerData.AgeAtDate(opts.date);
        return new AttrPlayerStruct
        {
            playerid = playerData.Id,
            pos = playerData.Position,
            prefpos = playerData.PreferredPosition,
            desc = playerData.Description,
            rating = playerData.GetRatingPrecise(opts.date, false),
            potential = playerData.SupposedPotential,
            dob = playerData.DateOfBirth,
            attrsstr = playerData.AttributesRank,
            numvotes = playerData.AttributesRankVotes,
            usevotes = opts.usevotes,
            age = opts.randonage ? playerData.AttributeAge(age) : age,
        };
    }

    public static PlayerAttributes SetAttributesForPlayer(AttrPlayerStruct playerdata, AttrOpts? opts = null)
    {
        if (playerdata.usevotes && playerdata.attrsstr.Length > 0 && playerdata.numvotes != 0)
            playerdata.orderAttrVotes = GetAttributeVotesOrderArray(playerdata.attrsstr);
        playerdata.desc = TypeOf(playerdata);
        SetAttributesByDescription(playerdata, opts);
        float[] display = Array.ConvertAll(playerdata.allattributes, ConvertToDisplayRating);
        return new PlayerAttributes
        {
            attrs = playerdata.allattributes,
            attrsDisplay = display,
            groupedAttrs = GetGroupedPlayerAttributes(display, playerdata.desc),
            desc = playerdata.desc,
            orderedAttrsVotes = playerdata.orderAttrVotes,
            isKeeper = playerdata.IsKeeper,
        };
    }

    /// <summary>
    /// The attributes from the best rank down. Equal ranks are ordered by id; text that is not a number counts as no vote.
    /// </summary>
    public static List<(int Attribute, int Rank)> GetAttributeVotesOrderArray(string attrsstr) =>
        attrsstr
            .Split(',')
            .Select((piece, id) => (id, int.TryParse(piece, CultureInfo.InvariantCulture, out int rank) && rank > 0 ? Slots - rank : 0))
            .OrderByDescending(vote => vote.Item2)
            .ToList();

    /// <summary>
    /// The player type from which attributes follow when the data names none that fits. Unlike elsewhere, players on either side of the
    /// defence stay full backs.
    /// </summary>
    public static int GetPlayerDescriptionFromPosition(int position)
    {
        var places = (PlayerPosition)position;
        bool isFullBack = Has(PlayerPosition.DL | PlayerPosition.DR) && !Has(PlayerPosition.GK | PlayerPosition.DC);
        if (!isFullBack)
            return PlayerData.GetPlayerDescriptionFromPosition(position);
        return Has(PlayerPosition.DML | PlayerPosition.DMR) ? Constants.DescWingback : Constants.DescFullback;

        bool Has(PlayerPosition any) => (places & any) != 0;
    }

    public static void SetAttributesByDescription(AttrPlayerStruct playerdata, AttrOpts? opts = null)
    {
        playerdata.allattributes = new double[Slots];
        byte[] ids = playerdata.IsKeeper ? allAttributesKeeper : allAttributesOutfield;
        double[] weights = WeightsOf(playerdata.desc);
        double rating = Math.Max(playerdata.rating - 59, 1);
        int potential = Math.Max(playerdata.potential - 59, 1);
        int voted = GetNumberOfVotedAttributesToUse(potential, playerdata.desc);
        int top = (int)Math.Round(voted / 3.0);
        int[] voteOrder = VotePlaces(playerdata, voted);
        for (int i = 0; i < ids.Length; i++)
            SetAttribute(playerdata.allattributes, ids[i], weights[i], playerdata, rating, potential, top, voteOrder, true);
    }

    /// <summary>How many of the voted attributes count: the more promising a player is, the more of them.</summary>
    /// <param name="playerrating">The potential, counted from 1.</param>
    /// <param name="desc">The player type.</param>
    public static int GetNumberOfVotedAttributesToUse(int playerrating, int desc)
    {
        int count = (playerrating + 59) switch
        {
            < 70 => 1,
            < 75 => 2,
            < 77 => 3,
            < 79 => 4,
            < 85 => 5,
            < 88 => 6,
            < 90 => 7,
            < 92 => 8,
            < 94 => 9,
            94 => 10,
            95 => 11,
            96 => 12,
            97 => 13,
            _ => 14,
        };
        return desc switch
        {
            Constants.DescKeeper => (int)Math.Ceiling(count * 0.5),
            < Constants.DescBallWinningMid => (int)Math.Ceiling(count * 0.66),
            _ => count,
        };
    }

    /// <summary>Reduces a deduction gradually to 0 between a low rating and a high one.</summary>
    public static double SkewAttributeOnRating(double rating, double maxdeduction) => SkewAttributeOnRating(rating, maxdeduction, 5, 36);

    public static double SkewAttributeOnRating(double rating, double maxdeduction, double start, double end) =>
        rating <= start ? maxdeduction
        : rating > end ? 0
        : maxdeduction * (1 - (rating - start) / (end - start));

    /// <summary>A deduction for every year from start to end.</summary>
    public static double SkewAttributeOnAge(int start, int end, double detriment) => end - start >= 1 ? (end - start) * detriment : 0;

    /// <summary>Converts an attribute from the scale of 1 to 20 to the one that users see, 38 to 100.</summary>
    public static float ConvertToDisplayRating(double value) => (float)Math.Pow((value * 2.5 + 50) / 100, 1.5) * 100;

    public static float[] GetGroupedPlayerAttributes(float[] attributes, int playerDesc) =>
        playerDesc == Constants.DescKeeper ? GroupGKAttributes(attributes) : GroupOutfieldAttributes(attributes, playerDesc);

    public static float[] GroupGKAttributes(float[] attributes) => Array.ConvertAll(gkGroupAttributes, ids => Mean(attributes, ids));

    public static float[] GroupOutfieldAttributes(float[] attributes, int playerDesc)
    {
        float[] groups = Array.ConvertAll(outfieldGroupAttributes, ids => Mean(attributes, ids));
        if (playerDesc < Constants.DescBallWinningMid)
            groups[(int)GroupedOutfieldAttributes.Defense] = Mean(attributes, DefendersDefense);
        if (playerDesc >= Constants.DescTargetMan)
            groups[(int)GroupedOutfieldAttributes.Attack] = Mean(attributes, ForwardsAttack);
        return groups;
    }

    private static int TypeOf(AttrPlayerStruct player)
    {
        // A player who can play in goal counts as a goalkeeper, whatever else he can play.
        if (player.IsKeeper)
            return Constants.DescKeeper;
        return player.desc is 0 or Constants.DescKeeper
            ? GetPlayerDescriptionFromPosition(player.prefpos != 0 ? player.prefpos : player.pos)
            : player.desc;
    }

    /// <summary>Each attribute's place among the voted ones that count, from 1; 0 for the others.</summary>
    private static int[] VotePlaces(AttrPlayerStruct player, int voted)
    {
        var places = new int[Slots];
        if (!player.usevotes || player.numvotes <= 0 || player.orderAttrVotes is not { } votes)
            return places;
        for (int i = 0; i < Math.Min(voted, votes.Count); i++)
            if (votes[i].Rank > 0 && votes[i].Attribute < Slots)
                places[votes[i].Attribute] = i + 1;
        return places;
    }

    private static float Mean(float[] attributes, byte[] ids)
    {
        double sum = 0;
        foreach (byte id in ids)
            sum += attributes[id];
        return (float)Math.Round(sum / ids.Length);
    }
}

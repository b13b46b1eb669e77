namespace Zor.World;

/// <summary>A player's state on some other day, if nothing but time changes him. Working it out changes nothing.</summary>
public sealed class PlayerForecast
{
    public PlayerForecast(PlayerData player, DateTime date)
    {
        Date = date;
        Age = player.AgeAtDate(date);
        Rating = player.GetRatingPrecise(date, false);
        DisplayRating = player.MapRatingToDisplayRating(Rating);
        IsRetired = Age >= player.RetirementAge;
        bool inDecline = player.StartInDecline || Age >= player.GetDeclineAge() && (byte)Rating < player.GeneratedPotential;
        State =
            inDecline ? PlayerRatingState.DECLINING
            : Age >= player.PotentialAge ? PlayerRatingState.PEAK
            : PlayerRatingState.INCREASING;
        Value = player.ValueOnMarket(date, Age, player.RatingOnMarket(date), inDecline);
    }

    public DateTime Date { get; }

    public int Age { get; }

    public double Rating { get; }

    public double DisplayRating { get; }

    public PlayerRatingState State { get; }

    /// <summary>Whether he is past his retirement age. A player without a club may still play on for some months.</summary>
    public bool IsRetired { get; }

    public int Value { get; }

    public static PlayerAttributes Attributes(PlayerData player, DateTime date)
    {
        var inputs = Attribs.GetPlayerDataObj(player, new AttrOpts { date = date, randonage = false });
        inputs.age = player.AttributeAge(inputs.age, date);
        return Attribs.SetAttributesForPlayer(inputs);
    }
}

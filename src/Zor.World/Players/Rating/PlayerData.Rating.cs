namespace Zor.World;

public partial class PlayerData
{
    private const int DaysInYear = 365;

    private RatingData? ratingData;

    /// <summary>His rating curve. It is worked out again only when the data behind it changes.</summary>
    public RatingData RatingData
    {
        get
        {
            var inputs = RatingInputs.Of(this);
            return ratingData is { } known && known.Inputs == inputs ? known : ratingData = new RatingData(inputs);
        }
    }

    /// <summary>The seed of all random numbers that belong to the player for good.</summary>
    public int PlayerSeed => unchecked(Game.GetInstance().Seed + Id);

    public byte Rating => GetRating();
    public int PotentialAge => RatingData.PotentialAge;
    public DateTime PotentialDate => RatingData.PotentialDate;
    public bool ReachedPotential => StartInDecline || Age >= PotentialAge;

    /// <remarks>The rating curve is only looked up at an age at which it can fall, since this is asked thousands of times a day.</remarks>
    public bool InDecline =>
        StartInDecline || Age >= RatingData.EarliestDeclineAge && Age >= GetDeclineAge() && GetRating() < GeneratedPotential;

    public PlayerRatingState RatingState =>
        InDecline ? PlayerRatingState.DECLINING
        : GetRating() == GeneratedPotential || Age >= PotentialAge ? PlayerRatingState.PEAK
        : PlayerRatingState.INCREASING;

    /// <summary>His rating for the transfer market, where a young player's potential counts by half.</summary>
    public int TransferRating => Age >= 23 ? RatingQuick : RatingQuick + (GeneratedPotential - RatingQuick) / 2;

    public double DisplayRatingPrecise => MapRatingToDisplayRating(GetRatingPrecise(DateTime.MinValue, false));
    public int DisplayRating => (int)DisplayRatingPrecise;
    public int DisplayPotential => (int)MapRatingToDisplayRating(RatingData.PotentialRating);
    public double DisplayRatingAfterTraining =>
        Math.Min(MapRatingToDisplayRating(GetRatingPrecise(Game.GetInstance().CurrentDate, true)), Constants.CONST_PLAYER_MAX_RATING);

    public bool HasPlayerRatingIncreasedRecently =>
        Game.GetInstance().g_trainingManager.ImprovedPlayers.TryGetValue(Id, out var date)
        && date > Game.GetInstance().CurrentDate.AddMonths(-1);

    /// <summary>The exact rating on a date; the minimum date stands for today.</summary>
    public double GetRatingPrecise(DateTime theDate, bool getTrainingIncrease)
    {
        if (theDate == DateTime.MinValue)
            theDate = Game.GetInstance().CurrentDate;
        if (theDate == DateTime.MinValue || theDate <= GetStartDate() && !getTrainingIncrease && !IsAtUserClub)
            return StartRating;
        return Id == 0 ? MinRating : RatingData.At(theDate, DevelopmentDays.Of(this, theDate, getTrainingIncrease));
    }

    public byte GetRating(DateTime theDate) => (byte)GetRatingPrecise(theDate, false);

    public byte GetRating() => GetRating(DateTime.MinValue);

    public void RefreshCachedRating() => CacheRating = GetRating(Game.GetInstance().CurrentDate);

    public int GetDeclineAge() => RatingData.DeclineAge;

    public double MapRatingToDisplayRating(double rating) => MapRatingToDisplayRating(rating, GetDescription());

    public static double MapRatingToDisplayRating(double rating, byte playerRole) => DisplayScale.Of(rating, playerRole);

    /// <summary>The best talents peak at other ages than the rest.</summary>
    public static byte GetPotentialAgeRatingBracket(int rating) => rating > 79 ? PotentialAgeRating80To99 : PotentialAgeRating60To79;

    /// <summary>The day of the month on which his rating history shows the change of that month.</summary>
    public int GetRatingChangeDate(int year, int month) =>
        new RNG(unchecked(year * 100 + month * 1000 + Id * Game.GetInstance().Seed * 10) % Constants.MAX_SEED).GetRand(1, 28);

    internal int AttributeAge(int age) => AttributeAge(age, Game.GetInstance().CurrentDate);

    internal int AttributeAge(int age, DateTime today)
    {
        var random = new RNG(unchecked(age + Game.GetInstance().Seed + Id) % Constants.MAX_SEED);
        int days = (random.GetRand() % DaysInYear + random.GetRand() % DaysInYear) / 2;
        long change = DateOfBirth.GetEpochSecondsLong() + (long)age * Constants.AverageSecondsInYear + (long)days * Constants.SecondsInDay;
        return change < today.GetEpochSecondsLong() ? age + 1 : age;
    }
}

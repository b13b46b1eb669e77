namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The market value in the base currency.</summary>
    public int Value
    {
        get
        {
            var today = Game.GetInstance().CurrentDate;
            return ValueOnMarket(today, Age, IsAtUserClub ? RatingOnMarket(today) : RatingQuick, InDecline);
        }
    }

    public float ValueForShop => Value;

    /// <summary>
    /// His market value on a day. Once he is in decline, his potential no longer lowers the price, so that he would cost more than at his peak.
    /// At the user's club, where he gets worse day by day, he costs what he did then until he has lost enough.
    /// </summary>
    internal int ValueOnMarket(DateTime date, int age, double rating, bool inDecline)
    {
        var (gameTime, form) = SeasonOnMarket;
        int value = At(rating, inDecline);
        return inDecline && IsAtUserClub && !StartInDecline ? Math.Min(value, At(PeakRating(date), false)) : value;

        int At(double rating, bool inDecline) =>
            MarketValue.Calculate(AgeOnMarket(age, date), rating, SupposedPotential, inDecline, gameTime, form, Morale);
    }

    /// <summary>The rating from which he declines, in whole points.</summary>
    private int PeakRating(DateTime date) =>
        (int)RatingData.At(RatingData.DeclineDate.AddDays(-1), DevelopmentDays.Of(this, date, withTrainingToCome: false));

    /// <summary>
    /// His rating for the market value, in whole points. The user's players are rated anew all the time, and one whose rating falls would lose
    /// up to half of his value overnight with each point, so for him parts of a point count.
    /// </summary>
    internal double RatingOnMarket(DateTime date)
    {
        double rating = GetRatingPrecise(date, false);
        bool isFalling = IsAtUserClub && rating < GetRatingPrecise(date.AddDays(-1), false);
        return Math.Max(isFalling ? rating : (int)rating, MinRating);
    }

    /// <summary>
    /// His age for the market value. Above thirty a year costs him a third of his value, so the age grows a little each day instead of once
    /// a year.
    /// </summary>
    /// <param name="age">His age in whole years on that day.</param>
    internal double AgeOnMarket(int age, DateTime date)
    {
        if (age < MarketValue.LastAgeOfFullPrice)
            return age;
        double sinceBirthday = Math.Clamp((date - DateOfBirth.AddYears(age)).TotalDays / DaysInYear, 0, 1);
        return Math.Max(age + sinceBirthday - 0.5, MarketValue.LastAgeOfFullPrice);
    }
}

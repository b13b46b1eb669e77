namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The market value in the base currency.</summary>
    public int Value
    {
        get
        {
            var (gameTime, form) = SeasonRecord;
            return MarketValue.Calculate(
                AgeOnMarket(Age, Game.GetInstance().CurrentDate),
                IsAtUserClub ? RatingOnMarket(GetRatingPrecise(DateTime.MinValue, false)) : RatingQuick,
                SupposedPotential,
                InDecline,
                gameTime,
                form,
                Morale
            );
        }
    }

    public float ValueForShop => Value;

    /// <summary>
    /// His rating for the market value. The user's players are rated anew every week, and a whole point would change their value by a third
    /// at once, so parts of a point count for them. Others are rated in whole points, once a year.
    /// </summary>
    /// <param name="rating">His exact rating.</param>
    internal double RatingOnMarket(double rating) => Math.Max(IsAtUserClub ? rating : (int)rating, MinRating);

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

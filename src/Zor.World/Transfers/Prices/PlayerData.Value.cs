namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The market value in the base currency.</summary>
    public int Value
    {
        get
        {
            var (gameTime, form) = SeasonOnMarket;
            var today = Game.GetInstance().CurrentDate;
            return MarketValue.Calculate(
                AgeOnMarket(Age, today),
                IsAtUserClub ? RatingOnMarket(today) : RatingQuick,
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

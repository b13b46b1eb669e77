namespace Zor.World;

public static partial class Player
{
    /// <summary>The next day on which the user is warned of contracts that end: half a year, a month and a week before.</summary>
    public static DateTime NextContractExpiryWarningDate
    {
        get
        {
            var game = Game.GetInstance();
            if (game.CurrentDate.Date <= game.NextContractExpiryWarningDate)
                return game.NextContractExpiryWarningDate;
            var expiry = GetNextContractExpiryDate(null);
            foreach (var warning in (DateTime[])[expiry.AddMonths(-6), expiry.AddMonths(-1), expiry.AddDays(-7)])
                if (game.CurrentDate < warning)
                    return game.NextContractExpiryWarningDate = warning;
            return game.NextContractExpiryWarningDate;
        }
    }
}

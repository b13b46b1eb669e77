namespace Zor.World;

/// <summary>What belongs to the user and not to one career. Times are milliseconds since 1970.</summary>
public sealed class UserDataContainer
{
    public int Credits { get; set; } = 100;

    public int Boosts { get; set; } = 5;

    /// <summary>Club money that the user has been given and no career has taken yet, before it is scaled to a club.</summary>
    public long CashToAdd { get; set; }

    public UserManagerProfile UserManagerProfile { get; set; } = new();

    public long RegistrationDate { get; set; }

    /// <summary>No adverts before matches.</summary>
    public bool IsAdFree { get; set; }

    /// <summary>The user has the ultimate edition.</summary>
    public bool VIP { get; set; }

    /// <summary>Whether adverts may speak of the user's club.</summary>
    public bool HasAcceptedTargetedAds { get; set; }

    /// <summary>When the next free pack can be opened.</summary>
    public long FreePackDate { get; set; }

    /// <summary>When the last pack for an advert was opened.</summary>
    public long RewardVideoFreePackDate { get; set; }

    /// <summary>The numbers of store orders that have been credited.</summary>
    public List<string> BookedPurchases { get; set; } = [];

    /// <summary>The days of this month on which the user was here, as dates of the place where he was.</summary>
    public List<long> RegisterdDailyLoginDates { get; set; } = [];

    /// <summary>The calendar's rewards that he has taken, by their number of days.</summary>
    public List<int> ClaimedDailyLoginRewards { get; set; } = [];

    /// <summary>The days of the calendar that was open before. It comes back when he travels west or puts a wrong clock right.</summary>
    public List<long> FormerLoginDates { get; set; } = [];

    /// <summary>The rewards that he has taken from that one.</summary>
    public List<int> FormerLoginRewards { get; set; } = [];

    public bool DailyLoginReset { get; set; }

    public long NextAvailableDailyLoginReward { get; set; }

    public List<PurchasedShopItem> PurchasedShopItems { get; set; } = [];

    public List<MatchdayPredictions> Predictions { get; set; } = [];

    /// <summary>The country that he predicted as winner, by career and tournament; 0 when he made no prediction.</summary>
    public Dictionary<string, short> WinnersPicked { get; set; } = [];

    /// <summary>When each kind of free help was last taken.</summary>
    public Dictionary<FreeHelp.Kind, long> FreeHelp { get; set; } = [];

    /// <summary>Ready-made badges and kits for clubs of his own.</summary>
    public List<string> Looks { get; set; } = [];

    /// <summary>Codes of rewards that are given once.</summary>
    public List<string> GivenRewards { get; set; } = [];

    /// <summary>Things that the user has paid for and whose careers have not been saved with them yet.</summary>
    public List<AccountOrder> Orders { get; set; } = [];
}

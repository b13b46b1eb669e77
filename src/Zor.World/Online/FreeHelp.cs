namespace Zor.World;

/// <summary>What others would sell for a moment of attention: once a day of each kind it costs nothing.</summary>
public static class FreeHelp
{
    public enum Kind
    {
        /// <summary>A week off the works at a facility.</summary>
        Facility,

        /// <summary>A week off the works at the ground.</summary>
        Stadium,

        /// <summary>A scout comes home at once.</summary>
        Scout,

        /// <summary>One more session in a week.</summary>
        Training,

        /// <summary>One boost for one of the user's men.</summary>
        Boost,

        /// <summary>One man is stronger in the match ahead.</summary>
        Match,

        /// <summary>Other invitations before the season.</summary>
        PreSeason,
    }

    private static Dictionary<Kind, long> Taken => CustomerDataController.CustomerDataHolder.Userdata.FreeHelp;

    /// <summary>A day is one of the account's, not of the career. Where there are adverts, each brings help.</summary>
    public static bool IsAvailable(Kind kind) =>
        OnlineServices.Adverts != null
        || !Taken.TryGetValue(kind, out long last)
        || CustomerDataController.ToDateTime(last).Date < CustomerDataController.ServerTime.Date;

    public static void Take(Kind kind, Action given)
    {
        if (!IsAvailable(kind))
            return;
        if (OnlineServices.Adverts != null)
            AdsController.ShowRewardVideo(() => Give(kind, given));
        else
            Give(kind, given);
    }

    /// <summary>A career that was not saved with the help is owed it.</summary>
    internal static void GiveBack(Kind kind) => Taken.Remove(kind);

    private static void Give(Kind kind, Action given)
    {
        Taken[kind] = CustomerDataController.ServerTime.ToTimestamp();
        CustomerDataController.Open(new AccountOrder { Help = kind });
        given();
        Game.GetInstance().App.SaveNextContinue = true;
    }
}

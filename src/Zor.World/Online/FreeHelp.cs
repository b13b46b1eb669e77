namespace Zor.World;

/// <summary>Small helps that the user gets without paying: each kind once a day.</summary>
public static class FreeHelp
{
    public enum Kind
    {
        /// <summary>Takes a week off the building time of a facility.</summary>
        Facility,

        /// <summary>Takes a week off the building time at the ground.</summary>
        Stadium,

        /// <summary>A scout comes home a week earlier.</summary>
        Scout,

        /// <summary>Adds one more training session to a week.</summary>
        Training,

        /// <summary>Gives one boost to a player of the user.</summary>
        Boost,

        /// <summary>Makes one player stronger in the next match.</summary>
        Match,

        /// <summary>Brings other invitations to friendlies before the season.</summary>
        PreSeason,
    }

    private static Dictionary<Kind, long> Taken => CustomerDataController.CustomerDataHolder.Userdata.FreeHelp;

    /// <summary>
    /// Whether the user can take it now. The day is one of the real calendar, not the career's. Where there are adverts, each one watched
    /// gives help.
    /// </summary>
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

    /// <summary>Makes the help available again, because the career was not saved with it.</summary>
    internal static void GiveBack(Kind kind) => Taken.Remove(kind);

    private static void Give(Kind kind, Action given)
    {
        Taken[kind] = CustomerDataController.ServerTime.ToTimestamp();
        CustomerDataController.Open(new AccountOrder { Help = kind });
        given();
        Game.GetInstance().App.SaveNextContinue = true;
    }
}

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
    }

    private static Dictionary<Kind, long> Taken => CustomerDataController.CustomerDataHolder.Userdata.FreeHelp;

    /// <summary>A day is one of the account's, not of the career.</summary>
    public static bool IsAvailable(Kind kind) =>
        !Taken.TryGetValue(kind, out long last) || CustomerDataController.ToDateTime(last).Date < CustomerDataController.ServerTime.Date;

    /// <summary>Notes the help first, so that no restart brings it back, and then gives it.</summary>
    public static void Take(Kind kind, Action given)
    {
        if (!IsAvailable(kind))
            return;
        Taken[kind] = CustomerDataController.ServerTime.ToTimestamp();
        CustomerDataController.SaveUserManagerProfile();
        AnalyticsController.LogEvent("freeHelp", $"{kind}");
        given();
        Game.GetInstance().App.SaveNextContinue = true;
    }
}

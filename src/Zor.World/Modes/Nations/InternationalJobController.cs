namespace Zor.World;

/// <summary>The user takes a national team, beside his club.</summary>
public static class InternationalJobController
{
    public static event Action? OnTakeInternationalJob;

    /// <summary>Whether the user cannot be dismissed, for runs in which nobody could take another job for him.</summary>
    public static bool DisableUserSacking { get; set; }

    public static void TakeInternationalJob(short associationId)
    {
        InternationalController.Instance.UserTakeInternationalJob(associationId);
        TakeInternationalJob();
        Messages.DeleteByTemplateID(MessageID.IntManagementJobOffers);
        Shell.Mode = GameMode.International;
        Save.SaveData();
    }

    public static void TakeInternationalJob() => OnTakeInternationalJob?.Invoke();
}

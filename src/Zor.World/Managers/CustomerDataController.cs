namespace Zor.World;

/// <summary>What the user's account holds, whatever keeps it.</summary>
public static class CustomerDataController
{
    public static IAccount Account { get; set; } = new LocalAccount();

    /// <summary>Never below 0.</summary>
    public static int Credits
    {
        get => Math.Max(0, Profile.Credits);
        set
        {
            Profile.Credits = value;
            Account.Save(Profile);
        }
    }

    public static int Boosts => Math.Max(0, Profile.Boosts);

    private static UserManagerProfile Profile => UserManagerProfileController.GetUserManagerProfileCurrent();

    public static bool HasEnoughCredits(int cost) => Credits >= cost;

    /// <summary>Pays with what the user has; whoever asks sees to it that he has enough.</summary>
    /// <param name="consumed">Runs only when it was paid.</param>
    public static void ConsumeItem(int boostAmount, int creditAmount, Action consumed) =>
        Account.ConsumeItems(
            Profile,
            boostAmount,
            creditAmount,
            done =>
            {
                if (done)
                    consumed();
            }
        );

    public static void SaveUserManagerProfile() => Account.Save(Profile);
}

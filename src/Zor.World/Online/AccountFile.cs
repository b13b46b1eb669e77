using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Keeps the user's account on this machine. A backup of the last good file lies beside it.</summary>
internal static class AccountFile
{
    private const int MostOfAll = 1_000_000_000;

    /// <summary>The account, or null when there is none that can be used. A file that cannot be read is put aside.</summary>
    /// <exception cref="IOException">Another program is using the file.</exception>
    public static UserDataContainer? Read(string path)
    {
        if (TryRead(path, out string? damage) is { } account)
            return account;
        var backup = TryRead(BackupOf(path), out string? damageOfBackup);
        if (damage != null)
            DamagedFiles.PutAside(path, backup == null ? "profile-put-aside" : "profile-from-backup", damage);
        if (damageOfBackup != null && damage != null)
            // The message about the account's own file covers the backup too.
            DamagedFiles.PutAside(BackupOf(path));
        else if (damageOfBackup != null)
            DamagedFiles.PutAside(BackupOf(path), "profile-put-aside", damageOfBackup);
        return backup;
    }

    /// <summary>Writes the account so that at any moment at least one whole file exists.</summary>
    /// <exception cref="IOException">The disk is full, or the like.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder cannot be written.</exception>
    public static void Write(string path, UserDataContainer account) =>
        WholeFile.Write(path, file => JsonSerializer.Serialize(file, account), former: BackupOf(path));

    private static string BackupOf(string path) => path + ".backup";

    /// <param name="damage">Why the file cannot be read; null when it can, or does not exist.</param>
    private static UserDataContainer? TryRead(string path, out string? damage)
    {
        damage = null;
        if (!Path.Exists(path))
            return null;
        try
        {
            var root = StrictJson.Parse(path);
            // Early account files held only the manager's record, with credits and boosts in it.
            if (!root.ContainsKey(nameof(UserDataContainer.UserManagerProfile)))
                root = new JsonObject
                {
                    [nameof(UserDataContainer.Credits)] = (int?)root["Credits"] ?? throw new JsonException("it is no account"),
                    [nameof(UserDataContainer.Boosts)] = (int?)root["Boosts"] ?? 0,
                    [nameof(UserDataContainer.UserManagerProfile)] = root,
                };
            var account = StrictJson.Read<UserDataContainer>(root);
            if (
                account.UserManagerProfile is var profile
                && (profile.CareerHistory.ContainsValue(null!) || profile.TrophiesEarned.ContainsValue(null!))
            )
                throw new JsonException("a career is missing");
            return WithinReason(account);
        }
        // A damaged file can raise many kinds of exception. Whatever is wrong with it, the game must be able to save a good one later.
        catch (Exception fault) when (fault is not OutOfMemoryException && !GameFiles.IsInUse(fault))
        {
            damage = fault.Message;
            return null;
        }
    }

    /// <summary>
    /// Limits amounts that no game can have written: with absurdly high ones the next reward could overflow and leave the user with
    /// nothing.
    /// </summary>
    private static UserDataContainer WithinReason(UserDataContainer account)
    {
        var profile = account.UserManagerProfile;
        (account.Credits, account.Boosts) = (Sensible(account.Credits), Sensible(account.Boosts));
        account.CashToAdd = Math.Clamp(account.CashToAdd, 0, MostOfAll);
        profile.ManagerLevel = Math.Clamp(profile.ManagerLevel, 0, UserManagerProfileController.MaxManagerLevels);
        (profile.ManagerXP, profile.ManagerPoints) = (Sensible(profile.ManagerXP), Sensible(profile.ManagerPoints));
        (profile.CurObtainedManagerPoints, profile.AttributePoints) = (
            Sensible(profile.CurObtainedManagerPoints),
            Sensible(profile.AttributePoints)
        );
        if (!Enum.IsDefined(profile.BaseManagerType))
            profile.BaseManagerType = ManagerType.Unselected;
        ForgetTheFuture(account);
        return account;

        static int Sensible(int amount) => Math.Clamp(amount, 0, MostOfAll);
    }

    /// <summary>
    /// Drops waiting times of more than a day. The machine's clock may have run ahead for a while, and the user should not wait for years.
    /// </summary>
    private static void ForgetTheFuture(UserDataContainer account)
    {
        long tomorrow = CustomerDataController.ServerTime.AddDays(1).ToTimestamp();
        account.FreePackDate = Possible(account.FreePackDate);
        account.RewardVideoFreePackDate = Possible(account.RewardVideoFreePackDate);
        // After a journey, a day may have begun that is not in the calendar of rewards yet.
        account.NextAvailableDailyLoginReward = CustomerDataController.HasToday(account.RegisterdDailyLoginDates)
            ? Possible(account.NextAvailableDailyLoginReward)
            : 0;
        foreach (var (kind, taken) in account.FreeHelp)
            account.FreeHelp[kind] = Possible(taken);

        long Possible(long date) => date > tomorrow ? 0 : date;
    }
}

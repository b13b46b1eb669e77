using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Keeps the user's account on this machine. Its last good state stays beside it.</summary>
internal static class AccountFile
{
    private const int MostOfAll = 1_000_000_000;

    /// <summary>The account, or null when there is none that can be used. What cannot be read is put aside.</summary>
    /// <exception cref="IOException">Another program does not let go of it.</exception>
    public static UserDataContainer? Read(string path)
    {
        if (TryRead(path, out string? damage) is { } account)
            return account;
        var backup = TryRead(BackupOf(path), out string? damageOfBackup);
        if (damage != null)
            DamagedFiles.PutAside(path, backup == null ? "profile-put-aside" : "profile-from-backup", damage);
        if (damageOfBackup != null && damage != null)
            // One sentence does for both.
            DamagedFiles.PutAside(BackupOf(path));
        else if (damageOfBackup != null)
            DamagedFiles.PutAside(BackupOf(path), "profile-put-aside", damageOfBackup);
        return backup;
    }

    /// <summary>At no moment is there less than one whole file.</summary>
    /// <exception cref="IOException">There is no room, or the like.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder cannot be written.</exception>
    public static void Write(string path, UserDataContainer account) =>
        WholeFile.Write(path, file => JsonSerializer.Serialize(file, account), former: BackupOf(path));

    private static string BackupOf(string path) => path + ".backup";

    /// <param name="damage">What is wrong with a file that is there.</param>
    private static UserDataContainer? TryRead(string path, out string? damage)
    {
        damage = null;
        if (!Path.Exists(path))
            return null;
        try
        {
            var root = StrictJson.Parse(path);
            // Early accounts were the manager alone, with what he had beside him.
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
        // A key that stands there twice, a number with a thousand digits: each has an exception of its own, and none may cost what is earned from now on.
        catch (Exception fault) when (fault is not OutOfMemoryException && !GameFiles.IsInUse(fault))
        {
            damage = fault.Message;
            return null;
        }
    }

    /// <summary>From figures that no game has written, whoever earns something could end with nothing.</summary>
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

    /// <summary>Nothing that the account gives is more than a day away. The machine's clock may have run ahead for a while, and nobody shall wait for years because of it.</summary>
    private static void ForgetTheFuture(UserDataContainer account)
    {
        long tomorrow = CustomerDataController.ServerTime.AddDays(1).ToTimestamp();
        account.FreePackDate = Possible(account.FreePackDate);
        account.RewardVideoFreePackDate = Possible(account.RewardVideoFreePackDate);
        account.NextAvailableDailyLoginReward = Possible(account.NextAvailableDailyLoginReward);
        foreach (var (kind, taken) in account.FreeHelp)
            account.FreeHelp[kind] = Possible(taken);

        long Possible(long date) => date > tomorrow ? 0 : date;
    }
}

namespace Zor.World;

public partial class PlayerData
{
    private const int MoraleWithConcerns = 5;
    private const int MoraleOfTransferListed = 3;

    /// <summary>His morale. In countries that are simulated it depends on his concerns; elsewhere it is a fixed value.</summary>
    public int Morale
    {
        get
        {
            if (!HasClub || !Game.GetInstance().ChosenCountries.Contains(AssociationID))
                return CalcMorale();
            int morale = CalcMoraleFromConcerns();
            return IsAtUserClub ? Math.Min(morale + (FindStatusInfo()?.moraleBoost ?? 0), MoraleMax) : morale;
        }
    }

    /// <summary>7 to 10, always the same for a player.</summary>
    public int CalcMorale() => 7 + new RNG(PlayerSeed).GetRand() % 4;

    public int CalcMoraleFromConcerns()
    {
        var atUserClub = FindStatusInfo()?.Concerns;
        if (concerns == null && atUserClub == null)
            return MoraleStart;
        int effect = Concerns.GetMoraleEffect(this) + (atUserClub?.GetMoraleEffect(this) ?? 0);
        int morale = Math.Clamp(MoraleStart + effect, MoraleMin, MoraleMax);
        return Math.Clamp(morale + (atUserClub?.MoraleModifiers.Sum(memory => memory.GetMoraleEffect(this)) ?? 0), MoraleMin, MoraleMax);
    }

    /// <summary>Changes the morale of one of the user's players; false for all others, whose morale is not stored.</summary>
    public bool ChangeMorale(int change)
    {
        if (!IsAtUserClub || StatusInfo is not { } status)
            return false;
        SetMorale(status.Morale + change);
        return true;
    }

    public void SetMorale(int newMorale)
    {
        if (!IsAtUserClub || StatusInfo is not { } status)
            return;
        int morale = Math.Clamp(newMorale, MoraleMin, MoraleMax);
        status.Morale = (byte)(IsPlayerMoralCapped() ? Math.Min(morale, MoraleWithConcerns) : morale);
    }

    public bool IsPlayerMoralCapped() => HasGameTimeConcerns || IsTransferListed;

    public void TransferListedMoraleEffect()
    {
        if (Morale > MoraleOfTransferListed)
            SetMorale(MoraleOfTransferListed);
        else
            ChangeMorale(-1);
    }

    public void ApplyMoraleBoost(int amount, PlayerStatusInfo? playerStatus = null)
    {
        if ((playerStatus ?? StatusInfo) is not { } status)
            return;
        status.moraleBoost = (byte)(status.moraleBoost + amount);
        status.moraleBoostDate = Game.GetInstance().CurrentDate;
    }
}

namespace Zor.World;

/// <summary>One thing about which a player is glad or worried.</summary>
public abstract class PlayerConcern : IMoraleHandler
{
    /// <summary>Below 0 happy, above 0 concerned.</summary>
    public sbyte Concern { get; set; }

    public bool IsConcerned => Concern > 0;
    public bool IsHappy => Concern < 0;
    public bool IsMaxLevelConcern => Concern == MaxValue;

    public abstract sbyte MinValue { get; }

    public abstract sbyte MaxValue { get; }

    public ConcernType PlayerConcernType => ConcernKinds.Of(GetType()).Type;

    /// <summary>What it is called among developers.</summary>
    public string Name => Enum.GetName(PlayerConcernType) ?? GetType().Name[nameof(PlayerConcern).Length..];

    /// <summary>With what he comes to the user when this worry has grown; null when he keeps it to himself.</summary>
    public virtual EventTypes? Question => null;

    /// <summary>Why he feels as he does, as the key of a text; empty when there is nothing to say.</summary>
    public abstract TextKey GetReasonTextID(PlayerData player);

    /// <summary>Lets him think about it again.</summary>
    public abstract void Process(PlayerData player);

    /// <summary>What he looks at, for developers. Some of it is drawn by chance, so who reads it keeps the career's generators still.</summary>
    public virtual IEnumerable<ConcernFigure> GetFigures(PlayerData player) => [];

    public virtual int GetMoraleEffect(PlayerData player) => GetMoraleEffectMultiplier(player, IsConcerned) * Math.Abs(Concern);

    public virtual void Reset() => Concern = 0;

    /// <summary>From contentment straight to the first worry.</summary>
    public void IncreaseConcern(PlayerData player) => UpdateConcern(player, IsHappy ? 1 : Concern + 1);

    /// <summary>From worries straight to the first contentment.</summary>
    public void IncreaseHappiness(PlayerData player) => UpdateConcern(player, IsConcerned ? -1 : Concern - 1);

    public void ReduceConcern(PlayerData player)
    {
        if (IsConcerned)
            UpdateConcern(player, Concern - 1);
    }

    public void DecreaseHappiness(PlayerData player)
    {
        if (IsHappy)
            UpdateConcern(player, Concern + 1);
    }

    /// <summary>Sets a level; one beyond the concern's range changes nothing.</summary>
    public void UpdateConcern(PlayerData player, int newVal)
    {
        int change = newVal - Concern;
        if (newVal < MinValue || newVal > MaxValue || change == 0)
            return;
        Concern = (sbyte)newVal;
        if (!player.IsAtUserClub)
            return;
        PlayerConcernsDebugger.Log(player, this, change);
        PlayerConcernsManager.OnConcernChange(player, this, change);
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.ConcernChange);
    }

    public void PauseConcernUntil(PlayerData player, DateTime until) => player.PauseConcernUntil(PlayerConcernType, until);

    public bool IsConcernPaused(PlayerData player) => player.IsConcernPaused(PlayerConcernType);

    /// <summary>Whether the user has talked him out of it; a player lets himself be talked to or not for a whole year.</summary>
    /// <remarks>The draw is the player's own: whoever is worried last must not decide how the career goes on.</remarks>
    public static bool RandomChanceToAvoidConcern(PlayerData player)
    {
        if (!player.IsAtUserClub)
            return false;
        double worry = UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.ManManagement, 1.0);
        if (UserManagerProfileController.UserHasTrait(ManagerTraitArea.PlayerPatience))
            worry = UserManagerProfileController.ApplyTrait(ManagerTraitArea.PlayerPatience, worry);
        int seed = (player.Id + Game.GetInstance().CurrentDate.Year) * 10 + player.ClubId * 100;
        return new RNG(seed % Constants.MAX_SEED).GetRand(0.0, 1.0) >= worry;
    }

    protected static bool IsUnhappy(PlayerConcernSummary summary) =>
        summary is PlayerConcernSummary.Unhappy or PlayerConcernSummary.VeryUnhappy;

    protected static PlayerConcernSummary RandomChanceToAdjustUnhappiness(PlayerData player, PlayerConcernSummary summary) =>
        IsUnhappy(summary) && RandomChanceToAvoidConcern(player) ? PlayerConcernSummary.Indifferent : summary;

    /// <summary>Whoever was bought at once, whatever he wanted, does not complain.</summary>
    protected static PlayerConcernSummary AdjustDecisionIfSpotlightPlayer(PlayerData player, PlayerConcernSummary summary) =>
        IsUnhappy(summary) && IsInstantPurchase(player) ? PlayerConcernSummary.Indifferent : summary;

    protected static bool IsInstantPurchase(PlayerData player) =>
        player.IsAtUserClub && player.FindStatusInfo() is { IsInstantPurchase: true };

    /// <summary>What a step of the level does to his morale.</summary>
    protected abstract int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned);

    protected void MoveTowardIndifference(PlayerData player)
    {
        if (IsConcerned)
            ReduceConcern(player);
        else
            DecreaseHappiness(player);
    }
}

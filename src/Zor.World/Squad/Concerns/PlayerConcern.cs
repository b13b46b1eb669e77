namespace Zor.World;

/// <summary>One thing about which a player is glad or worried.</summary>
public abstract class PlayerConcern : IMoraleHandler
{
    /// <summary>The level: below 0 the player is happy, above 0 he is concerned.</summary>
    public sbyte Concern { get; set; }

    public bool IsConcerned => Concern > 0;
    public bool IsHappy => Concern < 0;
    public bool IsMaxLevelConcern => Concern == MaxValue;

    public abstract sbyte MinValue { get; }

    public abstract sbyte MaxValue { get; }

    public ConcernType PlayerConcernType => ConcernKinds.Of(GetType()).Type;

    /// <summary>The name that developers see.</summary>
    public string Name => Enum.GetName(PlayerConcernType) ?? GetType().Name[nameof(PlayerConcern).Length..];

    /// <summary>The question with which he comes to the user when this concern has grown; null when he does not.</summary>
    public virtual EventTypes? Question => null;

    /// <summary>The text key of the reason for his feeling; empty when there is nothing to show.</summary>
    public abstract TextKey GetReasonTextID(PlayerData player);

    /// <summary>Works out the level of the concern again.</summary>
    public abstract void Process(PlayerData player);

    /// <summary>
    /// The figures behind the concern, for developers. Some use random numbers, so the caller must restore the career's generators
    /// afterwards.
    /// </summary>
    public virtual IEnumerable<ConcernFigure> GetFigures(PlayerData player) => [];

    public virtual int GetMoraleEffect(PlayerData player) => GetMoraleEffectMultiplier(player, IsConcerned) * Math.Abs(Concern);

    public virtual void Reset() => Concern = 0;

    /// <summary>Raises the concern by a level. A happy player goes straight to the first level of concern.</summary>
    public void IncreaseConcern(PlayerData player) => UpdateConcern(player, IsHappy ? 1 : Concern + 1);

    /// <summary>Makes him happier by a level. A concerned player goes straight to the first level of happiness.</summary>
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

    /// <summary>
    /// Whether the manager's skill with people keeps the player from becoming concerned. The answer stays the same for a year.
    /// </summary>
    /// <remarks>It uses random numbers of the player's own, so that the career's do not depend on who was checked.</remarks>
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

    /// <summary>Players whom the user bought at once for credits are never unhappy about this.</summary>
    protected static PlayerConcernSummary AdjustDecisionIfSpotlightPlayer(PlayerData player, PlayerConcernSummary summary) =>
        IsUnhappy(summary) && IsInstantPurchase(player) ? PlayerConcernSummary.Indifferent : summary;

    protected static bool IsInstantPurchase(PlayerData player) =>
        player.IsAtUserClub && player.FindStatusInfo() is { IsInstantPurchase: true };

    /// <summary>By how much each level of the concern changes his morale.</summary>
    protected abstract int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned);

    protected void MoveTowardIndifference(PlayerData player)
    {
        if (IsConcerned)
            ReduceConcern(player);
        else
            DecreaseHappiness(player);
    }
}

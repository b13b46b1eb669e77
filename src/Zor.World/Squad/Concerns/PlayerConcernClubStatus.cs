namespace Zor.World;

/// <summary>Whether a player's club is big enough for him.</summary>
[Concern(ConcernType.ClubStatus, RunEveryNDays = 30)]
public sealed class PlayerConcernClubStatus : PlayerConcern
{
    /// <summary>The steps that change his mood, one after the other. It begins with how strong his club is.</summary>
    private static readonly (
        string Name,
        Func<PlayerData, ClubStatusConcernData, PlayerConcernSummary, PlayerConcernSummary> Change
    )[] steps =
    [
        ("HappyAfterRelegation", LowerIfRelegated),
        ("HappyAfterTransferBan", (player, _, happiness) => IncreaseIfTransferBanned(player, happiness)),
        ("HappyAfterLoyalty", (player, _, happiness) => LowerForLoyalty(player, happiness)),
        ("HappyAfterColourCode", (player, _, happiness) => LowerForColourCode(player, happiness)),
        ("HappyAfterSpotlight", (player, _, happiness) => AdjustDecisionIfSpotlightPlayer(player, happiness)),
    ];

    public override sbyte MinValue => -2;

    public override sbyte MaxValue => 2;

    public override EventTypes? Question => IsMaxLevelConcern ? EventTypes.ConcernTransferRequest : EventTypes.ConcernClubStatus;

    public override TextKey GetReasonTextID(PlayerData player) =>
        Concern switch
        {
            -2 => "concern-clubhappy-2",
            -1 => "concern-clubhappy-1",
            1 => "concern-clubunhappy-1",
            2 => "concern-clubunhappy-2",
            _ => "",
        };

    public override void Process(PlayerData player) => Process(player, new ClubStatusConcernData(player.ClubId));

    public void Process(PlayerData player, ClubStatusConcernData data)
    {
        var happiness = GetHappinessWithClubStatus(player, data);
        if (!IsUnhappy(happiness) || !IsConcernPaused(player))
            UpdateConcern(player, happiness - PlayerConcernSummary.Indifferent);
    }

    public override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        var data = new ClubStatusConcernData(player.ClubId);
        float above = player.CompareActualToDesiredClubRatingDiff(player.ClubId);
        yield return ConcernFigure.Mood("OverallHappiness", GetHappinessWithClubStatus(player, data));
        var happiness = player.IsHappyWithClubStatus(player.ClubId);
        yield return ConcernFigure.Mood("HappyWithClubStatus", happiness);
        foreach (var (name, change) in steps)
            yield return ConcernFigure.Mood(name, happiness = change(player, data, happiness));
        yield return new("DesiredClubAverageRatingDiff", above, above >= 0);
        yield return new("PlayerRating", player.RatingQuick);
        yield return new("PlayerPotential", player.SupposedPotential);
        yield return new("ClubAverageRating", player.ClubData!.AverageRating);
        yield return new("WasRelegated", data.WasRelegated, !data.WasRelegated);
    }

    public static PlayerConcernSummary GetHappinessWithClubStatus(PlayerData player, ClubStatusConcernData data)
    {
        var happiness = player.IsHappyWithClubStatus(player.ClubId);
        foreach (var (_, change) in steps)
            happiness = change(player, data, happiness);
        return RandomChanceToAdjustUnhappiness(player, happiness);
    }

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -3 : 1;

    /// <summary>The best players of a relegated club want to leave, unless they are loyal and not ambitious.</summary>
    private static PlayerConcernSummary LowerIfRelegated(PlayerData player, ClubStatusConcernData data, PlayerConcernSummary happiness)
    {
        if (!data.WasRelegated || !data.TopPlayers.Contains(player.Id))
            return happiness;
        bool wantsToLeave =
            player.Ambition == AttributeDiscreteValue.High || player.Loyalty != AttributeDiscreteValue.High && Game.Rand.GetRand(0, 1) == 1;
        return wantsToLeave ? PlayerConcernSummary.VeryUnhappy : happiness;
    }

    private static PlayerConcernSummary IncreaseIfTransferBanned(PlayerData player, PlayerConcernSummary happiness) =>
        IsUnhappy(happiness) && player.IsTransferBanned ? PlayerConcernSummary.Indifferent : happiness;

    private static PlayerConcernSummary LowerForLoyalty(PlayerData player, PlayerConcernSummary happiness) =>
        happiness == PlayerConcernSummary.VeryHappy && player.Loyalty != AttributeDiscreteValue.High
            ? PlayerConcernSummary.Happy
            : happiness;

    private static PlayerConcernSummary LowerForColourCode(PlayerData player, PlayerConcernSummary happiness) =>
        happiness <= PlayerConcernSummary.Happy && player.Compatibility != RGYBCompatibility.High
            ? PlayerConcernSummary.Indifferent
            : happiness;
}

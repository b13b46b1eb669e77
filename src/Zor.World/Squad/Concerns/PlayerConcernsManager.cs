namespace Zor.World;

/// <summary>The concerns that every player has, wherever he plays.</summary>
public sealed class PlayerConcernsManager
{
    public PlayerConcernPlayerForm PlayerForm { get; } = new();

    public PlayerConcernContractWage ContractWage { get; } = new();

    public PlayerConcernSquadStatus ContractSquadStatus { get; } = new();

    public PlayerConcernClubResults ClubResults { get; } = new();

    public PlayerConcernClubStatus ClubStatus { get; } = new();

    public PlayerConcernColourCode ColourCode { get; } = new();

    /// <summary>The concerns without a property of their own.</summary>
    public PlayerConcern[] Others { get; } = ConcernKinds.MakeUnnamed(onlyAtUserClub: false);

    /// <summary>
    /// Whether all concerns are at their initial level, so that nothing has to be stored. It builds no list, since it is called for every
    /// player of a save.
    /// </summary>
    public bool IsEmpty =>
        PlayerForm.Concern == 0
        && ContractWage.Concern == 0
        && ContractSquadStatus.Concern == 0
        && ClubResults is { Concern: 0, LastLevelChange.gameDaysElapsed: 0 }
        && ClubStatus.Concern == 0
        && ColourCode.Concern == 0
        && Array.TrueForAll(Others, concern => concern.Concern == 0);

    public List<PlayerConcern> GetAll() => [PlayerForm, ContractWage, ContractSquadStatus, ClubResults, ClubStatus, ColourCode, .. Others];

    /// <summary>Finds a concern without looking at the others, since it is called for every player of the world.</summary>
    private PlayerConcern? Find(ConcernType type) =>
        type switch
        {
            ConcernType.PlayerForm => PlayerForm,
            ConcernType.ContractWage => ContractWage,
            ConcernType.SquadStatus => ContractSquadStatus,
            ConcernType.ClubResults => ClubResults,
            ConcernType.ClubStatus => ClubStatus,
            ConcernType.ColourCode => ColourCode,
            _ => FindOther(type),
        };

    private PlayerConcern? FindOther(ConcernType type) => Array.Find(Others, concern => concern.PlayerConcernType == type);

    /// <summary>The total effect of these concerns on his morale. It builds no list, since every estimate of a price calls it.</summary>
    public int GetMoraleEffect(PlayerData player)
    {
        int effect =
            PlayerForm.GetMoraleEffect(player)
            + ContractWage.GetMoraleEffect(player)
            + ContractSquadStatus.GetMoraleEffect(player)
            + ClubResults.GetMoraleEffect(player)
            + ClubStatus.GetMoraleEffect(player)
            + ColourCode.GetMoraleEffect(player);
        foreach (var concern in Others)
            effect += concern.GetMoraleEffect(player);
        return effect;
    }

    /// <summary>Everything that lifts or lowers a player's morale.</summary>
    public static List<IMoraleHandler> GetAllConcerns(PlayerData player)
    {
        List<IMoraleHandler> all = [.. player.Concerns.GetAll()];
        if (player.FindStatusInfo()?.Concerns is { } atUserClub)
            all.AddRange(atUserClub.GetAll());
        return all;
    }

    /// <summary>
    /// A player's concern of a type; null when he has none. For the user's players some types have a more exact version, which is
    /// preferred.
    /// </summary>
    public static PlayerConcern? Find(PlayerData player, ConcernType type)
    {
        if (player.IsAtUserClub && player.ConcernsManagedClub is { } atUserClub)
            foreach (var handler in atUserClub.GetAll())
                if (handler is PlayerConcern concern && concern.PlayerConcernType == type)
                    return concern;
        return player.Concerns.Find(type);
    }

    /// <summary>The texts of all his reasons to be happy or concerned.</summary>
    public static List<(bool IsGood, string Text)> GetReasons(PlayerData player)
    {
        var handlers = GetAllConcerns(player);
        var concerns = handlers
            .OfType<PlayerConcern>()
            .Where(concern => concern.Concern != 0)
            .Select(concern => (concern.IsHappy, Text: concern.GetReasonTextID(player)))
            .Where(reason => reason.Text != "")
            .Select(reason => (reason.IsHappy, Translation.GetText(reason.Text)));
        var memories = handlers
            .OfType<EventMoraleModifier>()
            .Where(memory => memory.MoraleText != "")
            .DistinctBy(memory => memory.EventID)
            .Select(memory => (memory.MoraleModifier >= 0, memory.MoraleText));
        return [.. concerns, .. memories];
    }

    /// <summary>
    /// The concern that lowers his morale most and could make him leave. Form and results do not count, since they change quickly.
    /// </summary>
    public static PlayerConcern? GetSeriousConcernIfExists(PlayerData player) =>
        GetAllConcerns(player)
            .OfType<PlayerConcern>()
            .Where(concern => concern.IsConcerned && concern is not (PlayerConcernPlayerForm or PlayerConcernClubResults))
            .MinBy(concern => concern.GetMoraleEffect(player));

    public static bool HasSeriousConcern(PlayerData player) => GetSeriousConcernIfExists(player) != null;

    /// <summary>Whether a concern is paused. Only the user can do that, for his own players.</summary>
    public static bool IsConcernPaused(ConcernType type, PlayerData player) =>
        player.IsAtUserClub && player.FindStatusInfo()?.Concerns.GetConcernUnpauseDate(type).Date > Game.GetInstance().CurrentDate.Date;

    /// <summary>Lets a player of the user's club come to him with a question when a concern has grown.</summary>
    public static void OnConcernChange(PlayerData player, PlayerConcern concern, int change)
    {
        if (change > 0 && concern.IsConcerned && player.IsAtUserClub && concern.Question is { } type)
            PlayerQuestions.Wait(type, player.Id);
    }
}

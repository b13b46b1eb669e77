namespace Zor.World;

/// <summary>How much a player is concerned about one thing.</summary>
[Pending("Concerns: nothing raises them, so nobody is concerned.")]
public sealed class PlayerConcern(ConcernType type, sbyte maxValue) : IMoraleHandler
{
    public ConcernType PlayerConcernType => type;

    public sbyte MaxValue => maxValue;

    /// <summary>Below 0 happy, above 0 concerned.</summary>
    public sbyte Concern { get; set; }

    /// <summary>Why a squad status concerns him; see the player's wishes on the market.</summary>
    public int ConcernReason { get; set; }

    public GameDaysElapsedShort LastLevelChange { get; set; } = new();

    public bool IsEmpty => Concern == 0 && LastLevelChange.gameDaysElapsed == 0;

    public bool IsConcerned => Concern > 0;

    public bool IsMaxLevelConcern => Concern == MaxValue;

    public int GetMoraleEffect(PlayerData player) => -Concern;

    public void IncreaseConcern(PlayerData player) => Concern = Math.Min((sbyte)Math.Max(Concern + 1, 1), MaxValue);

    public void Reset() => Concern = 0;
}

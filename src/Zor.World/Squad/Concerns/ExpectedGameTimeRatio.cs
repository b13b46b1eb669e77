namespace Zor.World;

/// <summary>The share of his club's matches that a player expects, by his squad status.</summary>
public sealed class ExpectedGameTimeRatio(PlayerData player)
{
    private const float KeyPlayerExpectedRatio = 0.8f;
    private const float FirstTeamPlayerExpectedRatio = 0.65f;
    private const float RotationPlayerExpectedRatio = 0.25f;
    private const float BackupPlayerExpectedRatio = 0.1f;
    private const float KeeperExpectedRatio = 0.8f;
    private const int MiddleOfTraits = 10;

    /// <summary>The least share for a status. Goalkeepers expect to play nearly always or not at all.</summary>
    public float GetMinExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        status switch
        {
            ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam when player.IsGoalKeeper => KeeperExpectedRatio,
            _ when player.IsGoalKeeper => 0,
            ePlayerSquadStatus.KeyPlayer => KeyPlayerExpectedRatio,
            ePlayerSquadStatus.FirstTeam => FirstTeamPlayerExpectedRatio,
            ePlayerSquadStatus.Rotation => RotationPlayerExpectedRatio,
            ePlayerSquadStatus.Backup => BackupPlayerExpectedRatio,
            _ => 0,
        };

    /// <summary>The most for a status, which is where the next better one begins.</summary>
    public float GetMaxExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        status switch
        {
            ePlayerSquadStatus.KeyPlayer => 1,
            ePlayerSquadStatus.FirstTeam when player.IsGoalKeeper => 1,
            _ when player.IsGoalKeeper => KeeperExpectedRatio,
            ePlayerSquadStatus.FirstTeam => KeyPlayerExpectedRatio,
            ePlayerSquadStatus.Rotation => FirstTeamPlayerExpectedRatio,
            _ => RotationPlayerExpectedRatio,
        };

    /// <summary>How much the limits move by character: loyal players accept a little less, ambitious ones want a little more.</summary>
    public float GetGameTimeRatioLeeway() => (player.LoyaltyValue - player.AmbitionValue + MiddleOfTraits) * 0.5f / 100;

    public float CalculateMinExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        Math.Max(0, GetMinExpectedGameTimeRatio(status) - GetGameTimeRatioLeeway());

    public float CalculateMaxExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        GetMaxExpectedGameTimeRatio(status) + GetGameTimeRatioLeeway();
}

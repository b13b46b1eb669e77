namespace Zor.World;

/// <summary>The part of his club's matches that a player may expect for his squad status.</summary>
public sealed class ExpectedGameTimeRatio(PlayerData player)
{
    private const float KeyPlayerExpectedRatio = 0.8f;
    private const float FirstTeamPlayerExpectedRatio = 0.65f;
    private const float RotationPlayerExpectedRatio = 0.25f;
    private const float BackupPlayerExpectedRatio = 0.1f;
    private const float KeeperExpectedRatio = 0.8f;
    private const int MiddleOfTraits = 10;

    /// <summary>A keeper either plays or sits on the bench.</summary>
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

    /// <summary>Where the next better status begins.</summary>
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

    /// <summary>The loyal put up with a little less, the ambitious want a little more.</summary>
    public float GetGameTimeRatioLeeway() => (player.LoyaltyValue - player.AmbitionValue + MiddleOfTraits) * 0.5f / 100;

    public float CalculateMinExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        Math.Max(0, GetMinExpectedGameTimeRatio(status) - GetGameTimeRatioLeeway());

    public float CalculateMaxExpectedGameTimeRatio(ePlayerSquadStatus status) =>
        GetMaxExpectedGameTimeRatio(status) + GetGameTimeRatioLeeway();
}

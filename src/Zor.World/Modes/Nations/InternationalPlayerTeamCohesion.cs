namespace Zor.World;

/// <summary>How well a player has settled in his national team: who plays for his club brings his form along.</summary>
public sealed class InternationalPlayerTeamCohesion : PlayerTeamCohesion
{
    private const float RotationShare = 0.5f,
        BackupShare = 0.25f;

    protected override float Amounts => base.Amounts + BoostAmount;

    public void Set(PlayerData player)
    {
        (RGYBAmount, TrainingAmount) = (PercentageDistribution.Colours, 0);
        MatchAmount =
            player.FindStatusInfo()?.Cohesion.MatchAmount
            ?? PercentageDistribution.Matches
                * player.SquadStatus switch
                {
                    ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam => 1,
                    ePlayerSquadStatus.Rotation => RotationShare,
                    ePlayerSquadStatus.Backup => BackupShare,
                    _ => 0,
                };
    }
}

namespace Zor.Desktop;

/// <summary>What a player is to his club, in a sentence.</summary>
public static class SquadWords
{
    private const int DaysOfANewcomer = 60;

    public static string Of(PlayerData player) =>
        Translation.GetText(
            player.SquadStatus switch
            {
                ePlayerSquadStatus.KeyPlayer => "tranreport-star-player",
                ePlayerSquadStatus.FirstTeam => player.DaysAtClub < DaysOfANewcomer ? "tranreport-firstteam-new"
                // How often others play nobody here can tell.
                : player.IsAtUserClub && new Moment { Player = player }.IsPassedOver ? "tranreport-firstteam-spare"
                : "tranreport-firstteam-player",
                ePlayerSquadStatus.Rotation or ePlayerSquadStatus.Backup => player.IsGoalKeeper
                    ? "tranreport-backup-keeper"
                    : "tranreport-squad-player",
                ePlayerSquadStatus.HotProspect => "tranreport-prospect-player",
                ePlayerSquadStatus.Youngster => "tranreport-youngster-player",
                _ => "tranreport-fringe-player",
            },
            ("Player Name", player.GetSurname(false)),
            ("Club Name", Club.GetName(player.ClubId, false, false)),
            ("Parent Club Name", Club.GetName(player.ClubId, false, false))
        );
}

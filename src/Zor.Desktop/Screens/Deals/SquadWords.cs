namespace Zor.Desktop;

/// <summary>Describes in a sentence how important a player is to his club.</summary>
public static class SquadWords
{
    private const int DaysOfANewcomer = 60;

    public static string Of(PlayerData player) =>
        Translation.GetText(
            player.SquadStatus switch
            {
                ePlayerSquadStatus.KeyPlayer => "tranreport-star-player",
                ePlayerSquadStatus.FirstTeam => player.DaysAtClub < DaysOfANewcomer ? "tranreport-firstteam-new"
                // Only of the user's own players is it known whether others play in their place.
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

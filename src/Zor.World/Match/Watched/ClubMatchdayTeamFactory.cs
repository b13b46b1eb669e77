using ME;

namespace Zor.World;

/// <summary>Converts the side of a club into a team for the match engine.</summary>
public sealed class ClubMatchdayTeamFactory(Club club) : MatchdayTeamFactory
{
    protected override void SetTeamInfo(SeFixtureInfoTeamData teamInfo)
    {
        int manager = Club.GetManagerID(club.ID);
        teamInfo.clubDataID = club.ID;
        teamInfo.name = club.Name;
        teamInfo.manager = manager > 0 ? ManagerList.GetName(manager) : "";
        teamInfo.kitID = club.KitID.ToString(CultureInfo.InvariantCulture);
        teamInfo.kitIDAway = club.AwayKitID.ToString(CultureInfo.InvariantCulture);
        teamInfo.colour = club.HomeColour1;
        teamInfo.numberColour = club.HomeColour2;
        teamInfo.colourAway = club.AwayColour1;
        teamInfo.numberColourAway = club.AwayColour2;
        (teamInfo.shortsColour, teamInfo.socksColour) = (club.HomeShortsColour1, club.HomeShortsColour2);
        (teamInfo.shortsColourAway, teamInfo.socksColourAway) = (club.AwayShortsColour1, club.AwayShortsColour2);
        teamInfo.isAI = !club.IsUserManaged;
        teamInfo.sponsorID = teamInfo.isAI ? 0 : Game.GetInstance().CurrentManagedClub.CurrentSponsor.ID;
        teamInfo.sponsorLogoFile = SponsorUIData.GetLogoFileName(teamInfo.sponsorID);
        teamInfo.logoFilename = club.LogoFilename;
    }

    protected override byte GetPlayerFitness(PlayerData player) => (byte)player.Fitness;

    protected override byte GetPlayerMorale(PlayerData player) => (byte)player.Morale;

    protected override int? GetPlayerTeamCohesion(PlayerData player) => player.TeamCohesion?.Total;

    protected override int GetPlayerSquadNumber(PlayerData player, int place) => player.SquadNo;
}

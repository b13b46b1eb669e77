using ME;

namespace Zor.World;

/// <summary>Converts a national team into a team for the match engine.</summary>
public sealed class InternationalMatchdayTeamFactory(InternationalTeam nation) : MatchdayTeamFactory
{
    protected override void SetTeamInfo(SeFixtureInfoTeamData teamInfo)
    {
        teamInfo.clubDataID = nation.AssociationID;
        teamInfo.name = nation.Name;
        teamInfo.manager = nation.GetManagerId() is >= 0 and var id ? ManagerList.GetName(id) : "";
        teamInfo.kitID = nation.KitID.ToString(CultureInfo.InvariantCulture);
        teamInfo.kitIDAway = nation.AwayKitID.ToString(CultureInfo.InvariantCulture);
        teamInfo.colour = nation.HomeColour1;
        teamInfo.numberColour = nation.HomeColour2;
        teamInfo.colourAway = nation.AwayColour1;
        teamInfo.numberColourAway = nation.AwayColour2;
        teamInfo.isAI = !nation.IsUserManaged;
        teamInfo.sponsorLogoFile = SponsorUIData.GetLogoFileName(0);
        teamInfo.logoFilename = nation.LogoFilename;
    }

    protected override byte GetPlayerFitness(PlayerData player) => (byte)Called(player).Fitness;

    protected override byte GetPlayerMorale(PlayerData player) => (byte)Called(player).Morale;

    protected override int? GetPlayerTeamCohesion(PlayerData player) => Called(player).Cohesion?.Total;

    /// <summary>National teams number their players by their places in the line-up.</summary>
    protected override int GetPlayerSquadNumber(PlayerData player, int place) => place + 1;

    private static InternationalPlayer Called(PlayerData player) =>
        Game.GetInstance().InternationalController.PlayerController.CreateOrGetPlayer(player);
}

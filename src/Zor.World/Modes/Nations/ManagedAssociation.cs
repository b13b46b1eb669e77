namespace Zor.World;

/// <summary>The national team that the user manages.</summary>
public partial class ManagedAssociation
{
    /// <summary>0 when he manages none.</summary>
    public short AssociationID { get; set; }

    /// <summary>What is kept about each of the team's players.</summary>
    public OrderedDictionary<int, InternationalPlayerStatusInfo> PlayerStatus { get; set; } = [];

    public bool RequiresSquadSelection { get; set; }

    /// <summary>Its line-up holds player ids.</summary>
    public cTactics CurrentTactics { get; set; } = cTactics.CreateClean();

    /// <summary>The instructions that the user last set by hand; they are not saved.</summary>
    public cInstructions? OwnWay { get; set; }

    /// <summary>Null while he manages none.</summary>
    public InternationalTeam? Data => AssociationID == 0 ? null : Game.GetInternationalTeam(AssociationID);

    /// <summary>The user begins with the side that the country would send out today.</summary>
    public void Init(short associationId)
    {
        AssociationID = associationId;
        InitPlayerStatusInfo();
        var inst = CurrentTactics.inst ??= new cInstructions();
        inst.formationid = TacticsController.GetSuitedFormation(AssociationID, GameMode.International, (byte)Data!.FormationID);
        PickTeam();
    }

    /// <summary>Leaves the line-up and the instructions to the assistant, who chooses them for the next match.</summary>
    private void PickTeam()
    {
        var team = Game.GetInstance().g_tm[0];
        team.aim = Team.AimWin;
        PickSide(team);
        Team.PickInternationalTactics(team, 0, false, 0);
        team.WriteTo(CurrentTactics);
        TacticsController.AppointBest(CurrentTactics, Data!.Squad);
    }

    /// <summary>Picks the strongest side for the next match, in the present formation.</summary>
    internal void PickSide(Team team)
    {
        (team.teamID, team.TeamType) = (AssociationID, (int)GameMode.International);
        team.PickBestSide(CurrentTactics.inst!.formationid, Data!.NextFixure, justFirstTeam: false);
    }

    public void InitPlayerStatusInfo() => Data!.Squad.playerData.ForEach(AddPlayer);

    public void AddPlayer(PlayerData player)
    {
        if (PlayerStatus.ContainsKey(player.Id))
            return;
        var status = new InternationalPlayerStatusInfo();
        status.Init(player.Id);
        PlayerStatus[player.Id] = status;
    }

    public void RebuildPlayerStatusAfterAISquadBuild() => InitPlayerStatusInfo();

    public void SetFitness(PlayerData player, float fitness)
    {
        if (PlayerStatus.TryGetValue(player.Id, out var status))
            status.Fitness = (byte)fitness;
    }

    /// <summary>Lowers the fitness of those who played. Their fitness at the club stays the same.</summary>
    public void TireAfter(Fixture match)
    {
        foreach (var (id, status) in PlayerStatus)
            if (match.MinutesOf(id) is > 0 and var minutes && Game.playerData(id) is var player)
                SetFitness(player, Math.Max(0, status.Fitness - player.CostOf(minutes)));
    }

    /// <summary>Every morning.</summary>
    public void Process()
    {
        Validate();
        foreach (var status in PlayerStatus.Values)
        {
            status.Cohesion.AlterBoostAmount(PlayerTeamCohesion.DailyBoostReduction);
            status.ProcessFitness();
        }
    }

    /// <summary>Removes foreigners from the squad, and keeps records only of players in the squad or the line-up.</summary>
    public void Validate()
    {
        foreach (var stranger in Data!.Squad.playerData.Where(player => !Data.IsCompatriot(player)).ToList())
            Data.Squad.RemovePlayer(stranger.Id, eSquadAction.Ignore);
        InitPlayerStatusInfo();
        foreach (int id in PlayerStatus.Keys.Where(id => !Data!.Squad.players.Contains(id) && !CurrentTactics.lineUp.Contains(id)).ToList())
            PlayerStatus.Remove(id);
    }
}

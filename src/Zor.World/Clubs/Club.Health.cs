namespace Zor.World;

/// <remarks>A club must always be able to name a side.</remarks>
public partial class Club
{
    private const int SmallSquad = 18;
    private const int LeastAvailableOutfield = 18;

    /// <summary>Whether players are missing, above all in one position; emergency players are signed when that is asked for.</summary>
    public bool EnsureSquadAdequatePosition(int playerPos, bool addRespawn)
    {
        bool isSmall = squad.Count < SmallSquad;
        if (isSmall && addRespawn)
            EmergencyPlayerSigning.TrySignPlayer(this, (PlayerPosition)playerPos);
        int mask = Player.GetGenericPositionMask(playerPos);
        bool isShort = squad.CountPlayersByPos(mask) < LeastOf((PlayerPosition)mask);
        if (!isShort || !addRespawn)
            return isSmall || isShort;
        EmergencyPlayerSigning.TrySignPlayer(this, (PlayerPosition)mask);
        return true;
    }

    /// <summary>The user looks after his own squad.</summary>
    public void EnsureKeepers()
    {
        if (IsUserManaged)
            return;
        for (int missing = MinNumGoalkeepers - squad.NumKeepers; missing > 0; missing--)
            EmergencyPlayerSigning.TrySignPlayer(this, PlayerPosition.GK);
    }

    /// <summary>Fills up whoever is missing for a match. Each attempt counts as a success.</summary>
    public void SquadHealthCheck(Fixture? fixture, bool shouldUseRespawn)
    {
        int association = fixture == null ? -1 : GetAssociationID(fixture.TeamIDs[0]);
        int type = fixture?.competitiontype ?? -1;
        int competition = fixture?.CompetitionID ?? -1;
        bool hasKeeper = false;
        int outfield = 0;
        foreach (var player in squad.playerData)
        {
            if (player.AbsenceFrom(fixture) != null)
                player.NotAvailableForMatch(association, type, competition);
            else if (player.IsGoalKeeper)
                hasKeeper = true;
            else
                outfield++;
        }
        if (!hasKeeper)
        {
            Add(PlayerPosition.GK);
            // Whom the market had may be hurt himself, or away with his country.
            if (!squad.playerData.Exists(player => player.IsGoalKeeper && player.AbsenceFrom(fixture) == null))
                EmergencyPlayerSigning.GenerateRespawn(this, PlayerPosition.GK);
        }
        for (; outfield < LeastAvailableOutfield; outfield++)
            Add(PlayerPosition.AnyOutField);

        void Add(PlayerPosition position)
        {
            if (shouldUseRespawn)
                EmergencyPlayerSigning.GenerateRespawn(this, position);
            else
                EmergencyPlayerSigning.TrySignPlayer(this, position);
        }
    }

    private static int LeastOf(PlayerPosition group) =>
        group switch
        {
            PlayerPosition.GK => MinNumGoalkeepers,
            PlayerPosition.Def => MinNumDefenders,
            PlayerPosition.AnyMid => MinNumMidfielders,
            _ => MinNumForwards,
        };
}

namespace Zor.World;

/// <remarks>A club must always be able to name a side.</remarks>
public partial class Club
{
    private const int SmallSquad = 18;
    internal const int LeastAvailableOutfield = 18;

    /// <summary>Whether the squad lacks players, in all or in this position. Signs emergency players if asked to.</summary>
    public bool EnsureSquadAdequatePosition(int playerPos, bool addRespawn)
    {
        bool isSmall = squad.Count < SmallSquad;
        if (isSmall && addRespawn)
            EmergencyPlayerSigning.TrySignPlayer(this, (PlayerPosition)playerPos, squad.OwnGap());
        int mask = Player.GetGenericPositionMask(playerPos);
        int inLine = squad.CountPlayersByPos(mask),
            least = LeastOf((PlayerPosition)mask);
        bool isShort = inLine < least;
        if (!isShort || !addRespawn)
            return isSmall || isShort;
        EmergencyPlayerSigning.TrySignPlayer(this, (PlayerPosition)mask, new(SquadGapKind.Line, inLine, least, (PlayerPosition)mask));
        return true;
    }

    /// <summary>Signs goalkeepers for a club that has too few. The user looks after his own squad.</summary>
    public void EnsureKeepers()
    {
        if (IsUserManaged)
            return;
        for (int missing = MinNumGoalkeepers - squad.NumKeepers; missing > 0; missing--)
            EmergencyPlayerSigning.TrySignPlayer(this, PlayerPosition.GK);
    }

    /// <summary>Signs the players whom the club lacks for a match. It tries once for each of them, even when it finds nobody.</summary>
    /// <returns>The players who cannot play in the match.</returns>
    public List<PlayerData> SquadHealthCheck(Fixture? fixture, bool shouldUseRespawn)
    {
        List<PlayerData> absent = [];
        bool hasKeeper = false;
        int outfield = 0;
        foreach (var player in squad.playerData)
        {
            // For the user this runs days before the match, so players who will be back in time count as available.
            if (IsUserManaged ? !player.IsBackFor(fixture) : player.AbsenceFrom(fixture) != null)
                absent.Add(player);
            else if (player.IsGoalKeeper)
                hasKeeper = true;
            else
                outfield++;
        }
        if (!hasKeeper)
        {
            Add(PlayerPosition.GK, new(SquadGapKind.Keepers, 0, 1));
            // The goalkeeper who was signed may be injured himself, or away with his country.
            if (!squad.playerData.Exists(player => player.IsGoalKeeper && player.AbsenceFrom(fixture) == null))
                EmergencyPlayerSigning.GenerateRespawn(this, PlayerPosition.GK, new(SquadGapKind.Keepers, 0, 1));
        }
        for (; outfield < LeastAvailableOutfield; outfield++)
            Add(
                PlayerPosition.AnyOutField,
                new(SquadGapKind.NextMatch, outfield, LeastAvailableOutfield, Opponent: fixture?.OpponentId(ID) ?? 0)
            );
        return absent;

        void Add(PlayerPosition position, SquadGap gap)
        {
            if (shouldUseRespawn)
                EmergencyPlayerSigning.GenerateRespawn(this, position, gap);
            else
                EmergencyPlayerSigning.TrySignPlayer(this, position, gap);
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

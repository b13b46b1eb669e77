using Zor.Core;

namespace ME;

/// <summary>The best side for another formation, when a man has been sent off.</summary>
public sealed class BestSide(cTeam side) : TeamPart(side)
{
    private const int Forwards = (int)PlayerPosition.AnyFwd;

    /// <summary>
    /// How much better a man on the bench must be before he replaces one on the pitch: one man lost is no reason for three substitutions.
    /// </summary>
    private const int WorthOfPlaying = 15;

    /// <summary>What the places on the bench are kept for.</summary>
    private static readonly int[] bench =
    [
        (int)PlayerPosition.GK,
        (int)PlayerPosition.Def,
        (int)PlayerPosition.AnyMid,
        Forwards,
        (int)PlayerPosition.Def,
        (int)PlayerPosition.AnyMid,
        Forwards,
    ];

    /// <summary>For each place, the id of the man who should have it. After a sending-off the side gives up a forward, but not its only one.</summary>
    public int[] SelectBestPlayersForNewFormation(ISideManager manager, byte formationID)
    {
        var worth = new Dictionary<int, ManagedPlayer>();
        int[] chosen = new int[cTeam.totalPlayers],
            places = [.. manager.GetFormationPositions(formationID), .. bench];
        int free = chosen.Length;
        foreach (var player in team.playerCache.Values)
        {
            // Whoever has been substituted cannot come back.
            if (team.squad.isSubbedOff(player.playerNum - 1))
                chosen[--free] = player.playerSetup.id;
            else
                worth[player.playerSetup.id] = manager.Rate(player.playerSetup);
        }
        int[] candidates =
        [
            .. team
                .playerCache.Values.Where(player => worth.ContainsKey(player.playerSetup.id))
                .OrderBy(player =>
                    worth[player.playerSetup.id].rating
                    + (team.squad.currentLineUp[player.playerNum - 1] < cTeam.numStarting ? WorthOfPlaying : 0)
                )
                .Select(player => player.playerSetup.id),
        ];

        for (int i = candidates.Length - 1; i >= 0; i--)
        {
            if (FindPlace(worth[candidates[i]], chosen, places) is >= 0 and var place)
                chosen[place] = candidates[i];
        }
        for (int place = cTeam.totalPlayers - 1; place >= 0; place--)
        {
            if (chosen[place] == 0)
                chosen[place] = candidates.FirstOrDefault(id => chosen.Contains(id));
        }
        for (int place = 1; place < cTeam.numStarting; place++)
        {
            if (IsKeeper(chosen[place]) && candidates.FirstOrDefault(id => !IsKeeper(id) && !chosen.Contains(id)) is not 0 and var instead)
                chosen[place] = instead;
        }
        if (!IsKeeper(chosen[0]) && candidates.FirstOrDefault(IsKeeper) is not 0 and var keeper)
        {
            if (Array.IndexOf(chosen, keeper) is > 0 and var elsewhere)
                chosen[elsewhere] = chosen[0];
            chosen[0] = keeper;
        }
        foreach (int id in candidates.Where(IsPlayerSentOff))
            GiveUpForward(id, chosen, places, man => worth.GetValueOrDefault(man).position);
        ReplaceRepeats(chosen, candidates);
        return chosen;

        bool IsKeeper(int id) => id != 0 && (worth[id].position & (int)PlayerPosition.GK) != 0;
    }

    public bool IsPlayerSentOff(int id)
    {
        foreach (var player in team.playerCache.Values)
        {
            if (player.playerSetup.id == id && team.squad.isSentOff(player.playerNum - 1))
                return true;
        }
        return false;
    }

    /// <summary>A free place on the pitch that he likes, else the first free one that he can play, else -1.</summary>
    private static int FindPlace(ManagedPlayer man, int[] chosen, int[] places)
    {
        int possible = -1;
        for (int place = 0; place < places.Length; place++)
        {
            if (chosen[place] != 0 || (places[place] & man.position) == 0)
                continue;
            if (man.preferred < 1 || (place < cTeam.numStarting && (places[place] & man.preferred) != 0))
                return place;
            if (possible < 0 && place > 0)
                possible = place;
        }
        return possible;
    }

    /// <summary>
    /// Gives the place of the man who was sent off to one from the bench who can play there, and puts a forward on the bench. The only one
    /// stays on, and a man from the middle of midfield makes room.
    /// </summary>
    private void GiveUpForward(int sentOff, int[] chosen, int[] places, Func<int, int> positionOf)
    {
        int own = Array.IndexOf(chosen, sentOff);
        int[] forwards =
        [
            .. Enumerable.Range(2, cTeam.numStarting - 2).Where(place => IsForward(place) && !IsPlayerSentOff(chosen[place])),
        ];
        bool wasForward = own is > 1 and < cTeam.numStarting && IsForward(own),
            hasPartner = wasForward && forwards.Length > 0;
        if (own < 0 || forwards.Length == 0 && !wasForward)
            return;
        int given = hasPartner || forwards.Length > 1 ? forwards[^1] : MiddleOfMidfield(chosen, places),
            free = own;
        for (int place = cTeam.numStarting; place < cTeam.totalPlayers && own < cTeam.numStarting && free == own && !hasPartner; place++)
        {
            if ((positionOf(chosen[place]) & places[own]) != 0)
                free = place;
        }
        chosen[own] = chosen[free];
        chosen[free] = chosen[given];
        chosen[given] = sentOff;

        bool IsForward(int place) => (places[place] & ~Forwards) == 0;
    }

    /// <summary>An attacking midfielder's place if the formation has one, and not on the flanks, which nobody else would cover.</summary>
    private int MiddleOfMidfield(int[] chosen, int[] places) =>
        Enumerable
            .Range(2, cTeam.numStarting - 2)
            .Where(place => (places[place] & ~Forwards) != 0 && !IsPlayerSentOff(chosen[place]))
            .MaxBy(place => ((places[place] & (int)PlayerPosition.AMC) != 0, (places[place] & (int)PlayerPosition.MC) != 0, place));

    private static void ReplaceRepeats(int[] chosen, int[] candidates)
    {
        for (int place = 1; place < chosen.Length; place++)
        {
            if (Array.IndexOf(chosen, chosen[place]) < place && candidates.FirstOrDefault(id => !chosen.Contains(id)) is not 0 and var free)
                chosen[place] = free;
        }
    }
}

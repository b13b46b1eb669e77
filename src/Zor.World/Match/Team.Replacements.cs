namespace Zor.World;

/// <remarks>Repairs the user's line-up when somebody leaves it.</remarks>
public sealed partial class Team
{
    private static cTactics UserTactics => Game.GetInstance().CurrentManagedClub.currentTactics;

    /// <summary>Those of the user's squad who can play the next match.</summary>
    internal static List<PlayerData> Available
    {
        get
        {
            var club = Game.CurrentUserClubData!;
            var next = FixtureListHelpers.GetNextFixtureForTeam(club.ID, GameMode.Club)?.fixture;
            return club.squad.playerData.FindAll(player => player.AbsenceFrom(next) == null);
        }
    }

    /// <summary>
    /// The best man for the place: one who plays there, else one who plays near it; 0 when there is none.
    /// Who misses the next match is nobody's replacement as long as there is somebody else.
    /// </summary>
    public static int PickBestReplacementPlayer(PlayerData removedPlayerData) =>
        PickBestReplacementPlayer(removedPlayerData, Available) is > 0 and var available
            ? available
            : PickBestReplacementPlayer(removedPlayerData, Game.CurrentUserClubData!.squad.playerData);

    private static int PickBestReplacementPlayer(PlayerData removedPlayerData, List<PlayerData> candidates)
    {
        int favoured = removedPlayerData.FavouredPosition();
        int group = Helpers.GetPlayerBasicPositionMask(favoured);
        bool needsKeeper = group == (int)PlayerPosition.GK;
        (int Id, int Rating) exact = (0, 0),
            near = (0, 0);
        foreach (var player in candidates)
        {
            if (
                player.Id == removedPlayerData.Id
                || !needsKeeper && !player.IsFirstTeam
                || Array.IndexOf(UserTactics.lineUp, player.Id, 0, Starters) >= 0
            )
                continue;
            int rating = player.Rating;
            if ((player.Position & favoured) != 0)
                exact = rating >= exact.Rating ? (player.Id, rating) : exact;
            else if (rating >= near.Rating && (player.Position & (group | removedPlayerData.Position)) != 0)
                near = (player.Id, rating);
        }
        return exact.Id != 0 ? exact.Id : near.Id;
    }

    /// <summary>A substitute who has moved into the side leaves his place on the bench to somebody else.</summary>
    public static void replaceSubstitutePlayer(PlayerData removedSubPlayerData, PlayerData removedX11PlayerData)
    {
        int[] lineUp = UserTactics.lineUp;
        int place = Array.LastIndexOf(lineUp, removedSubPlayerData.Id);
        if (place == Array.IndexOf(lineUp, removedSubPlayerData.Id))
            return;
        int id = ReplaceDuplicate(removedSubPlayerData, removedX11PlayerData);
        if (id < 1)
            id = PlayerRespawnController.GiveRespawnToManagedClub(Game.GetInstance().CurrentManagedClubId, removedSubPlayerData.Position);
        lineUp[place] = id;
        if (id != 0)
            Game.playerData(id).SetFirstTeam();
    }

    /// <summary>
    /// The last of those who can play the next match, or else of the squad, who is either as good as the best before him
    /// or plays where he should; 0 when everybody is in the line-up. The reserves stay where they are while the first team has somebody.
    /// </summary>
    public static int ReplaceDuplicate(PlayerData substitute, PlayerData removed)
    {
        var available = Available;
        return ReplaceDuplicate(substitute, removed, available.FindAll(player => player.IsFirstTeam)) is > 0 and var member ? member
            : ReplaceDuplicate(substitute, removed, available) is > 0 and var other ? other
            : ReplaceDuplicate(substitute, removed, Game.CurrentUserClubData!.squad.playerData);
    }

    private static int ReplaceDuplicate(PlayerData substitute, PlayerData removed, List<PlayerData> candidates)
    {
        int best = 0,
            chosen = 0;
        foreach (var player in candidates)
        {
            if (player.Id == substitute.Id || player.Id == removed.Id || UserTactics.lineUp.Contains(player.Id))
                continue;
            int rating = player.GetRating();
            if (rating >= best || (player.Position & substitute.Position) != 0)
                (best, chosen) = (rating, player.Id);
            else if (chosen == 0)
                chosen = player.Id;
        }
        return chosen;
    }
}

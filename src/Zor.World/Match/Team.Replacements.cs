namespace Zor.World;

/// <remarks>Repairs the user's line-up when a player leaves it.</remarks>
public sealed partial class Team
{
    private static cTactics UserTactics => Game.GetInstance().CurrentManagedClub.currentTactics;

    /// <summary>The players of the user's club who can play in the next match.</summary>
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
    /// The id of the best replacement for a player: one with the same position, or else with a similar one; 0 when there is none. Players
    /// who miss the next match are only chosen when there is no other.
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

    /// <summary>Fills the place on the bench of a substitute who has moved into the eleven.</summary>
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
    /// Finds a substitute who is not in the line-up yet; 0 when there is none. Players who can play in the next match are tried first: for a
    /// keeper a keeper and for others anybody else, and the first team before the reserves. The last player in the list wins who is as good
    /// as the best before him, or who plays in the wanted position.
    /// </summary>
    public static int ReplaceDuplicate(PlayerData substitute, PlayerData removed)
    {
        var available = Available;
        var alike = available.FindAll(player => player.IsGoalKeeper == substitute.IsGoalKeeper);
        return new[] { FirstTeam(alike), alike, FirstTeam(available), available, Game.CurrentUserClubData!.squad.playerData }
            .Select(candidates => ReplaceDuplicate(substitute, removed, candidates))
            .FirstOrDefault(id => id > 0);

        static List<PlayerData> FirstTeam(List<PlayerData> players) => players.FindAll(player => player.IsFirstTeam);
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

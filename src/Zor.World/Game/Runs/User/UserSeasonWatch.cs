namespace Zor.World;

/// <summary>Records the user's seasons while a career is played automatically.</summary>
public sealed class UserSeasonWatch(Game game)
{
    private readonly HashSet<int> injured = [];
    private List<ClubObjectivesData> asked = [];
    private UserSeason? ending;
    private double lowest = game.CurrentManagedClub.Balance;
    private int injuries,
        questions,
        messages,
        nextMessage = game.CurrentManagedClub.MessageCounter;

    public List<UserSeason> Seasons { get; } = [];

    /// <summary>Whether the season of the user's country begins this month.</summary>
    public bool IsSeasonTurn => Association.GetTopDivision(game.CurrentManagedClub.AssociationID)?.SeasonOneStart == game.CurrentDate.Month;

    public void EndDay()
    {
        var user = game.CurrentManagedClub;
        lowest = Math.Min(lowest, user.Balance);
        var hurt = Game.CurrentUserClubData!.squad.playerData.Where(player => player.IsInjured).Select(player => player.Id).ToHashSet();
        injuries += hurt.Count(id => !injured.Contains(id));
        injured.Clear();
        injured.UnionWith(hurt);
        var written = user.messages.Where(message => message.Id >= nextMessage).ToList();
        messages += written.Count;
        questions += written.Count(message => message.HasResponses);
        nextMessage = user.MessageCounter;
    }

    /// <summary>Called before a month in which seasons may begin, while the old table and the old books still exist.</summary>
    public void BeforeNewSeasons()
    {
        // If the user has changed clubs since the last match, his season was recorded with the old club.
        if (IsSeasonTurn && ending == null)
            EndSeason();
    }

    /// <summary>Writes down what the season has brought at the club that the user leads now.</summary>
    public void EndSeason()
    {
        if (Game.CurrentUserClubData is not { NumberOfLeagueGamesPlayed: > 0 } club)
            return;
        var user = game.CurrentManagedClub;
        var books = new BalanceSheet();
        user.BalanceSheet.ForEach(books.AddSheet);
        var trust = game.ManagedClubProfile.CurrentClubConfidence;
        asked = [.. game.ManagedClubProfile.ObjectivesList.ClubObjectives];
        ending = new UserSeason
        {
            Season = game.g_season.SeasonID,
            Club = club.Name,
            Name = game.g_ManagerController.UserManager.Rating,
            League = LeagueData.GetName(club.LeagueID),
            Division = club.Division + 1,
            Place = LeagueList.GetLeaguePosition(club.ID),
            Clubs = club.League.NumTeams,
            ExpectedPlace = user.expectedLeaguePos,
            Rating = club.GetTopFifteenTeamDisplayRating(15),
            Players = club.NumPlayers,
            Balance = user.Balance,
            LowestBalance = lowest,
            Books = books,
            BoardTrust = trust.BoardConfidence,
            FanTrust = trust.FanConfidence,
            Injuries = injuries,
            Messages = messages,
            Questions = questions,
            Football = UserFootball.Of(game),
            Objectives = [],
        };
        injuries = questions = messages = 0;
        lowest = user.Balance;
    }

    /// <summary>Called after the board has given its verdict.</summary>
    public void AfterNewSeasons()
    {
        if (ending == null || !IsSeasonTurn)
            return;
        Seasons.Add(
            ending with
            {
                Objectives =
                [
                    .. asked
                        .Where(objective => objective.Completed || objective.Failed)
                        .Select(objective => (objective.SubType, objective.Completed)),
                ],
            }
        );
        ending = null;
    }
}

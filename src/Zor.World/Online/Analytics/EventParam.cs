namespace Zor.World;

/// <summary>Values that many events contain. Each is a function, called only when the event is recorded.</summary>
public static class EventParam
{
    private const string NoSave = "noSaveLoaded";

    public static readonly (string Name, object? Value) ClubName = Of("clubName", GetClubNameParamValue);
    public static readonly (string Name, object? Value) CurrentLeague = Of("currentLeague", GetLeagueNameParamValue);
    public static readonly (string Name, object? Value) LeagueName = Of("leagueName", GetLeagueNameParamValue);
    public static readonly (string Name, object? Value) StartingLeague = Of("startingLeague", GetStartingLeagueParamValue);
    public static readonly (string Name, object? Value) GameMode = Of("gameMode", GetGameModeParamValue);
    public static readonly (string Name, object? Value) SaveID = Of("saveID", GetsaveUIDParamValue);
    public static readonly (string Name, object? Value) MatchesPlayed = Of("matchesPlayed", GetMatchesPlayedParamValue);
    public static readonly (string Name, object? Value) GameLanguage = Of("gameLanguage", () => AppState.CustomerLang);
    public static readonly (string Name, object? Value) ClubBalance = Of(
        "clubBalance",
        () => string.Create(CultureInfo.InvariantCulture, $"{Game.CurrentUserClub?.Balance ?? 0:0}")
    );

    /// <summary>By how much the user's side is better than the other.</summary>
    public static (string Name, object? Value) RatingDifference(Fixture fixture, short own)
    {
        return Of("ratingDifference", () => $"{RatingOf(own) - RatingOf(fixture.OpponentId(own))}");

        int RatingOf(short team) =>
            fixture.IsClubMode
                ? Game.clubData(team)?.GetTopFifteenTeamDisplayRating(15) ?? 0
                : (int)(Game.GetInternationalTeam(team)?.Rating ?? 0);
    }

    private static (string, object?) Of(string name, Func<string> value) => (name, value);

    /// <summary>The club's number instead of its name, since the user may have invented the name.</summary>
    private static string GetClubNameParamValue() =>
        Save.SaveSlotLoaded && Game.CurrentUserClubData is { } club ? $"{club.ClubDataID}" : "No Save Loaded";

    private static string GetLeagueNameParamValue() => Save.SaveSlotLoaded ? NameOf(Game.CurrentUserClubData?.LeagueID ?? 0) : NoSave;

    private static string GetStartingLeagueParamValue() => Save.SaveSlotLoaded ? NameOf(Game.GetInstance().g_startLeagueID) : NoSave;

    private static string GetGameModeParamValue() =>
        !Save.SaveSlotLoaded
            ? NoSave
            : (Game.GetInstance().IsCreateClubSave ? "CaC" : "Club") switch
            {
                "CaC" when Shell.Mode == World.GameMode.International => "CaCInternational",
                "Club" when Shell.Mode == World.GameMode.International => "ClubInternational",
                var mode => mode,
            };

    private static string GetsaveUIDParamValue() => Save.SaveSlotLoaded ? Save.saveUID : NoSave;

    private static string GetMatchesPlayedParamValue() => $"{Settings.GetInt(Constants.PREFS_GAMES_PLAYED)}";

    private static string NameOf(int league) =>
        LeagueData.GetLeague(league) is { } data ? $"{CountryData.GetCode(data.AssociationID)}Div{data.Division}" : "";
}

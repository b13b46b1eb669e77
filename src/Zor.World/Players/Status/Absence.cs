namespace Zor.World;

/// <summary>Why a player cannot play, and until when.</summary>
/// <param name="Reason">One of the statuses in which a player cannot play.</param>
/// <param name="IsForCountry">Whether he misses matches of his national team, not of his club.</param>
public readonly record struct Absence(PlayerData Player, PlayerStatus Reason, bool IsForCountry)
{
    private const int Week = 7;

    /// <summary>The day on which he is back; null when he misses a number of matches instead.</summary>
    public DateTime? ReturnDate { get; init; }

    /// <summary>How many matches he misses, because of a ban or because the user rests him.</summary>
    public int Matches { get; init; }

    /// <summary>A short text for tables.</summary>
    public string Mark =>
        Reason switch
        {
            PlayerStatus.Injured => TimeLeft,
            PlayerStatus.Suspended => Counted.Matches(Matches),
            PlayerStatus.International => Translation.GetText("until-day", ("Date", TimeDateHelpers.Write(ReturnDate!.Value, "d MMM"))),
            _ => Translation.GetText("away"),
        };

    /// <summary>The full text.</summary>
    public string Text =>
        Reason switch
        {
            PlayerStatus.Injured => Injury,
            PlayerStatus.Suspended => Translation.GetText("banned-for", ("Number", Matches.ToString(AppState.Culture))),
            PlayerStatus.International => Translation.GetText("with-country-until", ("Date", ReturnDay)),
            _ when ReturnDate != null => Translation.GetText("away-until", ("Date", ReturnDay)),
            _ => Translation.GetText("rests-next-match"),
        };

    public string NameAndText => Written.Named(Player.GetSurname(true), Text);

    /// <summary>The matches of the next months that he will miss.</summary>
    public IEnumerable<Fixture> MissedMatches
    {
        get
        {
            var player = Player;
            var ahead = Game.GetInstance()
                .g_season.Schedule.Index.OfTeamBetween(
                    IsForCountry ? player.CountryDataID : player.ClubId,
                    IsForCountry ? GameMode.International : GameMode.Club,
                    Game.GetInstance().CurrentDate,
                    // He can already play at the very time of his return.
                    ReturnDate?.AddTicks(-1) ?? DateTime.MaxValue
                );
            return ReturnDate != null ? ahead
                : Reason == PlayerStatus.Suspended ? ahead.Where(player.IsSuspendedFrom).Take(Matches)
                : ahead.Take(Matches);
        }
    }

    private string ReturnDay => TimeDateHelpers.FullDate(ReturnDate!.Value);

    private string TimeLeft
    {
        get
        {
            double left = (ReturnDate!.Value - Game.GetInstance().CurrentDate).TotalDays;
            int days = Math.Max((int)Math.Ceiling(left), 1);
            return days < Week ? Counted.Days(days) : Counted.Weeks(Math.Max((int)Math.Round(left / Week), 1));
        }
    }

    private string Injury
    {
        get
        {
            int missed = MissedMatches.Count();
            return Translation.GetText(
                missed == 0 ? "injured-between-matches" : "injured-until",
                ("Injury", Player.InjuryName),
                ("Date", ReturnDay),
                ("Number", missed.ToString(AppState.Culture))
            );
        }
    }
}

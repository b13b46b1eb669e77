namespace Zor.World;

/// <remarks>Whether the squad that the user has named may travel.</remarks>
public partial class ManagedAssociation
{
    public const int MaxSquadInjuries = 3;
    public const int MaxSquadSuspensions = 3;
    public const int LowDefendersWarningNum = 8;
    public const int LowMidfieldersWarningNum = 8;
    public const int LowForwardsWarningNum = 3;

    /// <summary>How many men of each line a squad should have.</summary>
    private static readonly (SquadWarningCode Warning, ePlayerPosition Role, int Least)[] Lines =
    [
        (SquadWarningCode.LowOnDefenders, ePlayerPosition.Defender, LowDefendersWarningNum),
        (SquadWarningCode.LowOnMidfielders, ePlayerPosition.Midfielder, LowMidfieldersWarningNum),
        (SquadWarningCode.LowOnForwards, ePlayerPosition.Attacker, LowForwardsWarningNum),
    ];

    /// <summary>The day on which the calendar stops for the user to name the squad; null when it is named or no match is known.</summary>
    public DateTime? SquadDue =>
        Data?.NextFixure is { } match && NamingFor(match) is var due && due > Game.GetInstance().CurrentDate ? due : null;

    /// <summary>What is wrong with the squad. A country with too few players may name those it has.</summary>
    public List<SquadValidationError> GetSquadSelectionErrors()
    {
        var squad = Data!.Squad.playerData.FindAll(Data.IsCompatriot);
        var able = PlayerList.AvailablePlayersForAssoc(AssociationID, Data.NextFixure, ignoreAvailability: true);
        List<SquadValidationError> errors = [];
        AtLeast(SquadErrorCode.NotEnoughKeepers, InternationalTeam.MinKeeperCount, player => player.IsGoalKeeper);
        AtLeast(SquadErrorCode.NotEnoughPlayers, InternationalTeam.MaxSquadSize, _ => true);
        AtMost(SquadErrorCode.TooManyInjuredPlayers, MaxSquadInjuries, Data.GetInjuredPlayers().Count);
        AtMost(SquadErrorCode.TooManySuspendedPlayers, MaxSquadSuspensions, Data.GetSuspendedPlayers().Count);
        return errors;

        void AtLeast(SquadErrorCode code, int wanted, Predicate<PlayerData> counts)
        {
            int there = squad.FindAll(counts).Count;
            if (there < Math.Min(wanted, able.Count(player => counts(player))))
                errors.Add(new(code, wanted, there));
        }

        void AtMost(SquadErrorCode code, int wanted, int there)
        {
            if (there > wanted)
                errors.Add(new(code, wanted, there));
        }
    }

    /// <summary>The lines of the team in which the squad is short of players.</summary>
    public List<SquadValidationWarning> GetSquadSelectionWarnings() =>
        [
            .. Lines
                .Select(line => new SquadValidationWarning(
                    line.Warning,
                    line.Least,
                    Data!.Squad.playerData.Count(player => player.PrimaryRole == line.Role)
                ))
                .Where(warning => warning.Actual < warning.Expected),
        ];

    /// <summary>Whether a man of the squad may be sent out in a match.</summary>
    public bool CanPlay(PlayerData player, Fixture? match) =>
        Data!.Squad.players.Contains(player.Id) && player.AbsenceFromCountry(match) == null;

    public bool IsValidSquadSelection() => GetSquadSelectionErrors().Count == 0;

    /// <returns>False while something is wrong with the squad; then the calendar goes on waiting.</returns>
    public bool ConfirmSquadSelection()
    {
        if (!IsValidSquadSelection())
            return false;
        RequiresSquadSelection = false;
        // Players who were left out also leave the line-up now, so that the user does not find the gaps just before the match.
        if (Shell.Mode == GameMode.International)
            TacticsController.AutoPickIfInvalid();
        SendSquadConfirmedMessage();
        return true;
    }

    /// <summary>Sends the user a letter that his squad is confirmed, also before a friendly.</summary>
    public void SendSquadConfirmedMessage()
    {
        if (Data!.NextFixure is not { } match)
            return;
        if (match.competitiontype == (int)CompetitionType.International)
            MessageManager.InternationalSquadConfirmed(match.CompetitionID, Data.Name);
        else
            MessageManager.InternationalSquadOfFriendlyConfirmed(Data.Name);
    }

    private static DateTime NamingFor(Fixture match) =>
        match.competitiontype == (int)CompetitionType.International
            ? Game.GetInstance().g_competitions[match.CompetitionID].InternationalSquadSelectionDeadline
            : match
                .Time.Date.AddDays(-InternationalFriendly.DaysBeforeFriendlyForSquadSelection)
                .AddHours(InternationalConfig.SquadSelectionDeadlineHour);
}

namespace Zor.Desktop;

/// <summary>Describes the task of a scout in words.</summary>
public static class ScoutTexts
{
    /// <summary>The player or the country that a scout searches, short enough for a card.</summary>
    public static string Target(ScoutSearch search)
    {
        if (search.Kind == ScoutAssignmentTypes.Player)
            return Game.playerData(search.id[0]).ShortName;
        if (search.league != 0)
            return LeagueData.GetName(search.league);
        return search.countries.Count > 0
            ? Written.List(search.countries.Select(CountryData.GetName))
            : Continent(CountryData.GetContinent(Game.CurrentUserClubData!.AssociationID));
    }

    [TextFamily("continent-", "1..6")]
    public static string Continent(int id) => Translation.GetText("continent-" + id.ToString(AppState.Culture));

    /// <summary>All criteria of a search.</summary>
    public static List<Fact> Wishes(ScoutSearch search)
    {
        if (search.Kind == ScoutAssignmentTypes.Player)
            return [new(Translation.GetText("player"), Game.playerData(search.id[0]).FullName)];
        List<Fact> facts = [new(Translation.GetText(search.league != 0 ? "league" : "region"), Target(search))];
        if (search.positions != 0)
            Add(
                "position",
                Written.List(
                    Enum.GetValues<PlayerPosition>()
                        .Where(place => int.PopCount((int)place) == 1 && (search.positions & (int)place) != 0)
                        .Select(place => Helpers.GetSpacedPositionString((int)place))
                )
            );
        if (search.roleID != 0)
            Add("player-role", Helpers.GetPlayerDescriptionString(search.roleID));
        if (search.age[0] != 0)
            Add("Squad-Age", search.age[1] >= PlayerSearch.HighestAge ? $"{search.age[0]}+" : $"{search.age[0]}–{search.age[1]}");
        if (search.value[1] != 0)
            Add(
                "Squad-Value",
                search.value[1] == int.MaxValue
                    ? Money(search.value[0]) + "+"
                    : Written.Range(Money(search.value[0]), Money(search.value[1]))
            );
        if (search.contractLength != 0)
            Add("contract-expiry", ContractLengthSearch.GetContractSearchStringFromMonths(search.contractLength));
        if (search.transferStatus > 0)
            Add("transfer-status", Translation.GetText(StatusKey((ScoutTransferStatus)search.transferStatus)));
        if (search.nationality != 0)
            Add("nationality", CountryData.GetNationality(search.nationality));
        return facts;

        void Add(TextKey key, string value) => facts.Add(new(Translation.GetText(key), value));
    }

    public static TextKey StatusKey(ScoutTransferStatus status) =>
        status switch
        {
            ScoutTransferStatus.NOT_LISTED => "not-listed",
            ScoutTransferStatus.LOAN_LISTED => "loan-listed",
            ScoutTransferStatus.TRANSFER_LISTED => "transfer-listed",
            ScoutTransferStatus.FREE_AGENT => "free-agent",
            _ => "any",
        };

    private static string Money(double amount) => MonetaryHelpers.GetValueText(amount, true);
}

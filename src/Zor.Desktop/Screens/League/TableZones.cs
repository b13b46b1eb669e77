namespace Zor.Desktop;

/// <summary>Says what each place of a league leads to, such as promotion.</summary>
public static class TableZones
{
    /// <param name="continental">The last place that qualifies for each continental competition, the best competition first.</param>
    /// <param name="place">The place in the table, from 1.</param>
    /// <param name="canStayUp">Whether the last safe club and the first one to be relegated meet in a play-off.</param>
    public static TableZone Of(
        int place,
        int clubs,
        IReadOnlyCollection<int> continental,
        int promoted,
        int playOffs,
        int relegated,
        bool canStayUp = false
    )
    {
        int open = continental.Count(last => place <= last);
        // The winner of the play-offs is one of the promoted clubs.
        int direct = playOffs > 0 ? promoted - 1 : promoted;
        int worse = clubs - place;
        return canStayUp && (worse == relegated || worse == relegated - 1) ? TableZone.PlayOff
            : worse < relegated ? TableZone.Relegation
            : place == 1 ? TableZone.Champions
            : place <= direct ? TableZone.Promotion
            : playOffs > 0 && place <= direct + playOffs ? TableZone.PlayOff
            : open == 1 && continental.Count > 1 ? TableZone.LowerContinental
            : open > 0 ? TableZone.Continental
            : TableZone.None;
    }

    /// <summary>
    /// The zone of a place in a league of the career. In a league with conferences, the title is won in play-offs and not by the table.
    /// </summary>
    public static TableZone Of(ChosenLeague league, int place, int club, IReadOnlyCollection<int> continental)
    {
        var data = league.LeagueData;
        if (data.Id == ChosenLeague.ConferenceLeague)
            return MLSPlayoffs.DidTakePartInPlayoffs((short)club) ? TableZone.TitlePlayOff : TableZone.None;
        var (promoted, playOffs) = data.IsTopDivision ? (0, 0) : (data.NumPromoted, data.NumPlayoffPromoted);
        return Of(place, league.NumClubs, continental, promoted, playOffs, data.NumRelegated, data.NumPlayoffRelegated > 0);
    }

    public static string NameOf(TableZone zone) =>
        Translation.GetText(
            zone switch
            {
                TableZone.Champions => "zone-champions",
                TableZone.Continental => "zone-continental",
                TableZone.LowerContinental => "zone-lower-continental",
                TableZone.Promotion => "zone-promotion",
                TableZone.PlayOff => "zone-play-off",
                TableZone.TitlePlayOff => "zone-title-play-off",
                _ => "zone-relegation",
            }
        );
}

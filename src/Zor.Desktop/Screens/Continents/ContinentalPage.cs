using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the pages about continental competitions and national tournaments share: the competition that the user looks at.</summary>
public abstract class ContinentalPage : GamePage
{
    private int CompetitionID
    {
        get => Hub.Choices[Group];
        set => Hub.Choices[Group] = value;
    }

    public override object? Choice
    {
        get => CompetitionID;
        set => CompetitionID = value as int? ?? GroupChoices.None;
    }

    private Constants.ScreenGroup Group =>
        Constants.IsMemberOfScreenGroup(ScreenID, Constants.ScreenGroup.InternationalCup)
            ? Constants.ScreenGroup.InternationalCup
            : Constants.ScreenGroup.ContinentalCup;

    private GameMode Mode => Group == Constants.ScreenGroup.InternationalCup ? GameMode.International : GameMode.Club;

    protected abstract Control Draw(Competition competition, bool compact);

    protected override void OnOpened()
    {
        if (Subject is int asked)
            CompetitionID = asked;
    }

    protected override Control Draw(bool compact) =>
        Shown() is { } competition ? Draw(competition, compact) : new EmptyNote { Title = Translation.GetText("no-continental") };

    /// <summary>The chosen competition, else the first one of the world, or of the continent for a club of the United States.</summary>
    private Competition? Shown()
    {
        var competitions = Game.GetInstance().g_competitions;
        if (competitions.TryGetValue(CompetitionID, out var chosen) && chosen.Mode == Mode)
            return chosen;
        if (Mode == GameMode.International)
            return Tournaments.FirstOrDefault();
        var first =
            Game.CurrentUserClubAssociationID == Association.UnitedStatesID
                ? World.CompetitionID.NorthCentralAmerican
                : World.CompetitionID.UefaChampionsLeague;
        return competitions.GetValueOrDefault((int)first) ?? competitions.Values.FirstOrDefault(competition => competition.IsClubMode);
    }

    /// <summary>The drop-down of the competitions. A competition of a single country is not listed among the continental ones.</summary>
    protected OptionsBar Choices(Competition shown)
    {
        var competitions = Offered(shown);
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center };
        bar.Add(
            Translation.GetText("choose-competition"),
            competitions.Select(competition => new ChoiceView(
                competition.IsInternationalMode ? competition.PackName : competition.Name,
                Looks.Of(competition.IsInternationalMode ? ImageType.InternationalCup : ImageType.ContiComp, competition.ID)
            )),
            index => Choose(competitions[index]),
            competitions.IndexOf(shown)
        ).Width = 280;
        return bar;
    }

    /// <summary>The competitions in the drop-down while one of them is shown.</summary>
    protected static List<Competition> Offered(Competition shown) =>
        shown.IsInternationalMode
            ? Tournaments
            : Game.GetInstance()
                .g_competitions.Values.Where(competition => competition.IsClubMode && competition.IsOfOneCountry == shown.IsOfOneCountry)
                .ToList();

    /// <summary>The page's content before a competition has begun.</summary>
    protected static Control NotBegun(Competition competition, bool compact) =>
        competition.IsInternationalMode
            ? InternationalCompetitionOverviewScreen.Ahead(competition, compact)
            : new EmptyNote { Title = Translation.GetText("continental-not-begun", ("Name", competition.Name)) };

    protected virtual void Choose(Competition competition)
    {
        CompetitionID = competition.ID;
        Redraw();
    }

    /// <summary>The tournaments of national teams that have been held or have a date.</summary>
    private static List<Competition> Tournaments =>
        [
            .. Game.GetInstance()
                .g_competitions.Values.Where(competition =>
                    competition.IsInternationalMode
                    && (
                        competition.Status != ContinentalCompStatus.NotInitialised
                        || competition.GetStartDateForFutureCompetition() != DateTime.MinValue
                    )
                ),
        ];
}

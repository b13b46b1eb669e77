using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What the pages about a continent share: the competition that the user looks at.</summary>
public abstract class ContinentalPage : GamePage
{
    private static (UI? Hub, int Competition) choice;

    /// <summary>-1 until the user has chosen one.</summary>
    private static int CompetitionID
    {
        get => choice.Hub == Hub ? choice.Competition : -1;
        set => choice = (Hub, value);
    }

    protected abstract Control Draw(Competition competition, bool compact);

    protected override void OnOpened()
    {
        if (Subject is int asked)
            CompetitionID = asked;
    }

    protected override Control Draw(bool compact) =>
        Shown() is { } competition ? Draw(competition, compact) : new EmptyNote { Title = Translation.GetText("no-continental") };

    /// <summary>The chosen one, else that in which the user's club plays, else the first.</summary>
    private static Competition? Shown()
    {
        var competitions = Game.GetInstance().g_competitions;
        if (competitions.TryGetValue(CompetitionID, out var chosen))
            return chosen;
        int own = Competition.GetCompetitionForClub(Game.GetCurrentUserClubID());
        var open = competitions.Values.Where(competition => competition is { IsClubMode: true, IsOfOneCountry: false }).ToList();
        return open.Find(competition => competition.ID == own) ?? open.FirstOrDefault();
    }

    /// <summary>The drop-down of the competitions. One that belongs to a single country stands there alone, when somebody asks for it.</summary>
    protected OptionsBar Choices(Competition shown)
    {
        var competitions = Game.GetInstance().g_competitions.Values
            .Where(competition => competition.IsClubMode && competition.IsOfOneCountry == shown.IsOfOneCountry)
            .ToList();
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center };
        bar.Add(Translation.GetText("choose-competition"), competitions.Select(competition => new ChoiceView(competition.Name, Looks.Of(ImageType.ContiComp, competition.ID))),
            index => Choose(competitions[index]), competitions.IndexOf(shown)).Width = 280;
        return bar;
    }

    protected virtual void Choose(Competition competition)
    {
        CompetitionID = competition.ID;
        Redraw();
    }
}

using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// What the pages about domestic cups share: the country and the cup that the user looks at, which stay the same from page to page.
/// </summary>
public abstract class CupGamePage : GamePage
{
    private static int Chosen
    {
        get => Hub.Choices[Constants.ScreenGroup.DomesticCup];
        set => Hub.Choices[Constants.ScreenGroup.DomesticCup] = value;
    }

    public override object? Choice
    {
        get => Chosen;
        set => Chosen = value as int? ?? GroupChoices.None;
    }

    /// <summary>The similar page about continental competitions. Cups that begin with groups are shown there.</summary>
    protected abstract int PageWithGroups { get; }

    protected abstract Control Draw(Cup cup, bool compact);

    protected override void OnOpened()
    {
        if (Subject is Cup asked)
            Chosen = asked.CupDataID;
    }

    protected override Control Draw(bool compact)
    {
        // The chosen cup may not exist in the new season.
        var cups = Game.GetInstance().g_season.Cups.FindAll(cup => cup.Turn.Count > 0);
        if ((cups.Find(cup => cup.CupDataID == Chosen) ?? cups.Find(cup => cup.AssocID == Game.CurrentUserClubAssociationID)) is { } shown)
            return Draw(shown, compact);
        if (cups.FirstOrDefault() is not { } other)
            return new EmptyNote { Title = Translation.GetText("no-cups") };
        var page = Draw(other, compact);
        if (Game.CurrentUserClub is not { } club || Association.GetAllCups(club.AssociationID).Count > 0)
            return page;
        // Whoever looks for his own cup would take this one for it.
        var note = Pose.Marked("Information", Translation.GetText("no-cups-in-country"), Paint.Info).Id("NoCup");
        DockPanel.SetDock(note, Dock.Top);
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { note, page } };
    }

    /// <summary>The drop-downs for country and cup, for the top of the page.</summary>
    protected OptionsBar Choices(Cup shown)
    {
        var cups = Game.GetInstance().g_season.Cups.FindAll(cup => cup.Turn.Count > 0 || CompetitionRules.OfCup(cup.CupDataID) != null);
        var countries = cups.Select(cup => cup.AssocID).Distinct().ToList();
        var ofCountry = cups.FindAll(cup => cup.AssocID == shown.AssocID);
        var bar = new OptionsBar { VerticalAlignment = VerticalAlignment.Center, [DockPanel.DockProperty] = Dock.Top };
        bar.Add(
            Translation.GetText("choose-country"),
            countries.Select(ChoiceView.Country),
            index => Choose(cups.Find(cup => cup.AssocID == countries[index])!),
            countries.IndexOf(shown.AssocID)
        );
        bar.Add(
            Translation.GetText("choose-cup"),
            ofCountry.Select(cup => new ChoiceView(CupData.GetName(cup.CupDataID), Looks.Of(ImageType.Cup, cup.CupDataID))),
            index => Choose(ofCountry[index]),
            ofCountry.IndexOf(shown)
        ).Width = 232;
        return bar;
    }

    protected virtual void Choose(Cup cup)
    {
        if (CompetitionRules.OfCup(cup.CupDataID) is { } groups)
        {
            Hub.TryOpen(PageWithGroups, (int)groups.ID);
            return;
        }
        Chosen = cup.CupDataID;
        Redraw();
    }
}

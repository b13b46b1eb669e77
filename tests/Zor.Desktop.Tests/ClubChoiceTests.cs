using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public sealed class ClubChoiceTests : IDisposable
{
    private readonly ClubChoice choice = new();

    public ClubChoiceTests()
    {
        var game = Game.instance = new Game();
        short club = 0;
        short league = 0;
        foreach (var (id, code, leagues) in new[] { (5, "ESP", 1), (7, "ENG", 3), (9, "ITA", 0), (12, "BRA", 1) })
        {
            game.g_CountryData[id] = new CountryData { Code = code, Name = code };
            for (int division = 1; division <= leagues; division++)
            {
                game.g_LeagueData[++league] = new LeagueData
                {
                    Id = league,
                    AssociationID = (short)id,
                    Division = (byte)division,
                    Name = $"{code} {division}",
                    ClubIDs = [(short)(club + 1), (short)(club + 2)],
                };
                game.g_ClubData[++club] = new Club { ID = club, Name = $"Wold {club}" };
                game.g_ClubData[++club] = new Club { ID = club, Name = $"Ash {club}" };
            }
        }
    }

    public void Dispose() => Game.instance = null;

    [AvaloniaFact]
    public void ARegionOffersItsCountriesThatPlay()
    {
        choice.SelectContinent(0);
        Assert.Equal([7, 5], choice.Countries);
        Assert.Equal(("ENG 1", "Ash 4"), (choice.League.Name, choice.Club.Name));

        choice.SelectContinent(1);
        Assert.Equal([12], choice.Countries);
    }

    [AvaloniaFact]
    public void LeaguesGoRound()
    {
        choice.SelectContinent(0);
        choice.SelectTeam(choice.Clubs[1]);

        choice.ChangeLeague(choice.LeagueIndex - 1);
        Assert.Equal(("ENG 3", "Ash 8"), (choice.League.Name, choice.Club.Name));
        choice.ChangeLeague(choice.LeagueIndex + 1);
        Assert.Equal("ENG 1", choice.League.Name);
    }

    [AvaloniaFact]
    public void ACareerNeedsACountry()
    {
        choice.SelectContinent(0);

        Assert.False(choice.Confirm([]));
        Assert.Equal([7, 5], choice.Countries);
        Assert.True(choice.Confirm([5]));
        Assert.Equal((5, "ESP 1"), (choice.Country, choice.League.Name));
    }
}

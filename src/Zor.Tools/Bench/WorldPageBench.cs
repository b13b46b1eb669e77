using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Threading;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures the World page, from a press on a club to its squad, including a change of the league.</summary>
public sealed class WorldPageBench : IBench
{
    private const int Rounds = 4;

    public IEnumerable<BenchLine> Run()
    {
        using var photographer = new Photographer(new Findings());
        // As in the game, pictures are drawn in the background.
        Pictures.DrawAtOnce = false;
        WorldLoader.Load();
        // Players only have a fitness once the calendar has begun.
        Game.GetInstance().CurrentDate = new DateTime(2023, 7, 1);
        var browser = new WorldBrowser(compact: false);
        var stage = new Stage();
        stage.Page.Show(browser);
        var window = new Window
        {
            Width = 1920,
            Height = 1080,
            Content = stage,
        };
        _ = new Frames(window);
        window.Show();
        var clubs = Game.GetInstance().g_LeagueData.Values.Select(league => league.Clubs[^1]).ToList();
        // The best of several rounds counts for each club, since other programs can only make a round slower.
        var rounds = Enumerable.Range(0, Rounds).Select(_ => clubs.ConvertAll(club => Measure.Milliseconds(() => Open(club)))).ToList();
        double time = clubs.Index().Average(club => rounds.Min(round => round[club.Index]));
        window.Close();
        yield return new BenchLine("world page: a league and a squad", time, 100, "ms");

        void Open(Club club)
        {
            browser.Open(club);
            Dispatcher.UIThread.RunJobs();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        }
    }
}

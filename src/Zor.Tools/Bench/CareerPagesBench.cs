using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Threading;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Measures the pages of a career after twenty seasons, from the press of a button to the picture, and a day from one press of Continue to
/// the next.
/// </summary>
public sealed class CareerPagesBench : IBench
{
    private const int Seasons = 20,
        Rounds = 10,
        Week = 7;

    public IEnumerable<BenchLine> Run()
    {
        using var photographer = new Photographer(new Findings());
        // As in the game, pictures are drawn in the background.
        Zor.Desktop.Pictures.DrawAtOnce = false;
        using var career = LongCareer.Open(Seasons);
        var hub = new UI();
        var stage = new Stage();
        var window = new Window
        {
            Width = 1920,
            Height = 1080,
            Content = stage,
        };
        _ = new Frames(window);
        window.Show();
        stage.Page.Show(hub.Frame);
        var own = Game.CurrentUserClubData!;
        var pages = new (string Name, int Screen, object? Subject)[]
        {
            ("squad", Constants.SQUAD_LIST_SCREEN, null),
            ("a player", Constants.PLAYER_PROFILE_SCREEN, own.squad.players[0]),
            ("a player's career", Constants.PLAYER_PROFILE_SCREEN, new PlayerPast(own.squad.players[0])),
            ("another club", Constants.UNMANAGED_OVERVIEW_SCREEN, own.League.ClubIDs.First(club => club != own.ID)),
            ("players for sale", Constants.SEARCH_SCREEN, null),
            ("club transfers", Constants.CLUB_TRANSFERS_SCREEN, null),
            ("world transfers", Constants.TRANSFERS_WORLD_SCREEN, null),
            ("inbox", Constants.INBOX_SCREEN, null),
            ("league table", Constants.LEAGUE_TABLE_SCREEN, null),
            ("league statistics", Constants.LEAGUE_STATS_SCREEN, null),
            ("league history", Constants.LEAGUE_HISTORY_SCREEN, null),
            ("continental groups", Constants.CONTINENTALCUP_TABLE_SCREEN, null),
            ("continental history", Constants.CONTINENTALCUP_HISTORY_SCREEN, null),
            ("next opponent", Constants.TACTICS_SQUAD_SCREEN, null),
            ("finances", Constants.FINANCE_SCREEN, null),
        };
        // The pages are opened in turn. Otherwise the first one would be measured while the shared code is still being compiled. Each round
        // begins with another page, because memory is cleared after so many bytes, which would be during the same page of every round.
        double[] best = [.. pages.Select(_ => double.MaxValue)];
        for (int round = 0; round < Rounds; round++)
        for (int turn = 0; turn < pages.Length; turn++)
        {
            int i = (round + turn) % pages.Length;
            best[i] = Math.Min(best[i], Open(pages[i].Screen, pages[i].Subject));
        }
        for (int i = 0; i < pages.Length; i++)
            yield return new($"twenty seasons, open: {pages[i].Name}", best[i], 50, "ms");
        // The quietest day of a week counts.
        yield return new("twenty seasons, a quiet day from press to press", Enumerable.Range(0, Week).Min(_ => PassDay()), 40, "ms");
        window.Close();
        UI.Close();

        double Open(int screen, object? subject)
        {
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            Draw();
            return Measure.Milliseconds(() =>
            {
                hub.ChangeScreen(screen, subject, forceRedraw: true);
                // Pages fade in, so the picture only counts after that.
                Routines.Current.Frame(Motion.Page);
                Draw();
            });
        }

        double PassDay()
        {
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            Draw();
            var game = career.Game;
            return Measure.Milliseconds(() =>
            {
                var day = hub.Work(() => new ContinueRun(game).To(game.CurrentDate.AddDays(1)));
                while (!day.IsCompleted)
                    Dispatcher.UIThread.RunJobs();
                Draw();
            });
        }

        static void Draw()
        {
            Dispatcher.UIThread.RunJobs();
            AvaloniaHeadlessPlatform.ForceRenderTimerTick();
        }
    }
}

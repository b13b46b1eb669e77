using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;
using ME;

namespace Zor.Desktop;

/// <summary>A match of two real clubs in 3D, from every camera, and what is heard of it.</summary>
public sealed class MatchScenePage : IGalleryPage
{
    public string Name => "Match in 3D";

    public Control Wide() => new Overlay();

    private sealed class Overlay : Panel
    {
        private static readonly string[] Names =
            "Verhaldt Marsham Duvallier Holtvik Nwoyedi Vidrin Orvalho Rydale Okonjolu Vallorin Ekdahlen Marchetto Stanwick Pellaro Iversby Quarless Tamboura Wexley Brennoch Solvane Kestrup Adebarro Lindqvar Corravo Haldane Mirovek Thorley Fennimar Osterby Jalloway Prudhoe Castellar Winslade Beckovic Nakamori Rowntree".Split(
                ' '
            );

        private static readonly string[] Cameras = ["As the match asks", .. Enum.GetNames<CameraTypes>()];

        // csharpier-ignore
        private static readonly (string Name, MatchTimeOfDay Day)[] Days =
        [
            ("Night", Day(MatchWeather.SUNNY, night: true)), ("Sun", Day(MatchWeather.SUNNY)), ("Overcast", Day(MatchWeather.OVERCAST)), ("Light rain", Day(MatchWeather.LIGHT_RAIN)),
            ("Heavy rain at night", Day(MatchWeather.HEAVY_RAIN, night: true)), ("Light snow", Day(MatchWeather.LIGHT_SNOW)), ("Heavy snow at night", Day(MatchWeather.HEAVY_SNOW, night: true)),
        ];

        private static readonly (string Name, GroundLook Ground)[] Grounds =
        [
            ("Great ground", GroundLook.Sample),
            ("Village ground", Ground(1, 0, 1, 0, 2, 0, 0, 0)),
            ("Town ground", Ground(3, 2, 2, 0, 4, 0, 3, 0)),
            ("Largest ground", Ground(8, 8, 8, 8, 8, 8, 8, 8)),
            ("Neutral ground", GroundLook.Sample with { IsNeutral = true }),
            (
                "Building site",
                GroundLook.Sample with
                {
                    Pieces =
                    [
                        .. GroundLook.Sample.Pieces.Select(piece =>
                            piece.Place == StadiumPos.SOUTH ? piece with { Level = 4, Next = 8, Done = .5f } : piece
                        ),
                    ],
                }
            ),
        ];

        private static readonly (string Name, float Speed)[] Paces = [("Pause", 0), ("1×", 1), ("4×", 4), ("30×", 30)];

        // What can be shown instead of normal play, and the engine's state in which it begins.
        private static readonly (string Name, int State, TeamID Trophy)[] Scenes =
        [
            ("Play", engineStates.KICK_OFF, TeamID.UNDEFINED),
            ("Entrance", engineStates.MATCH_FIRST_STATE, TeamID.UNDEFINED),
            ("Half time", engineStates.HALF_END_DEPART, TeamID.UNDEFINED),
            ("Win", engineStates.MATCH_END_DEPART, TeamID.UNDEFINED),
            ("Draw", engineStates.MATCH_END_DEPART, TeamID.UNDEFINED),
            ("Trophy", engineStates.MATCH_END_DEPART, TeamID.HOME),
            ("Shoot-out won", engineStates.SHOOTOUT_CELEBRATE, TeamID.UNDEFINED),
        ];

        private MatchPlayback play;
        private GoalReplay replay;
        private readonly ReplayCover cover = new(
            SampleClubs.League[0],
            SampleClubs.League[1],
            ClubPaint.Pair(SampleClubs.League[0], SampleClubs.League[1])
        );
        private MatchScene scene;
        private SceneHost? host;
        private MatchAudio? sound;

        public Overlay()
        {
            Margin = new Thickness(24);
            Begin(0);
            var days = new ComboBox
            {
                ItemsSource = Days.Select(day => day.Name).ToArray(),
                SelectedIndex = 0,
                Width = 160,
            };
            var grounds = new ComboBox
            {
                ItemsSource = Grounds.Select(ground => ground.Name).ToArray(),
                SelectedIndex = 0,
                Width = 160,
            };
            var moments = new ComboBox
            {
                ItemsSource = Scenes.Select(moment => moment.Name).ToArray(),
                SelectedIndex = 0,
                Width = 160,
            };
            scene = Scene(0, 0);
            Children.Add(cover);
            var views = new ComboBox
            {
                ItemsSource = Cameras,
                SelectedIndex = 0,
                Width = 260,
            };
            views.SelectionChanged += (_, _) =>
                scene.FixedCamera = views.SelectedIndex == 0 ? null : Enum.Parse<CameraTypes>(Cameras[views.SelectedIndex]);
            moments.SelectionChanged += (_, _) =>
            {
                Begin(moments.SelectedIndex);
                Change();
            };
            days.SelectionChanged += (_, _) => Change();
            grounds.SelectionChanged += (_, _) => Change();
            Children.Add(
                Over(
                    Pose.Row(
                        12,
                        moments,
                        days,
                        grounds,
                        views,
                        Pose.Button("Next goal", () => play.RunTo(sample => sample.State.engineState == engineStates.GOAL), "primary")
                    ),
                    HorizontalAlignment.Left,
                    VerticalAlignment.Bottom
                )
            );
            var paces = new Tabs { Classes = { "segments" } };
            foreach (var (name, _) in Paces)
                paces.Items.Add(new Tab { Content = name });
            paces.SelectedIndex = 1;
            paces.SelectionChanged += (_, _) => play.Speed = Paces[paces.SelectedIndex].Speed;
            Children.Add(Over(paces, HorizontalAlignment.Right, VerticalAlignment.Bottom));

            void Change()
            {
                var camera = scene.FixedCamera;
                scene = Scene(days.SelectedIndex, grounds.SelectedIndex);
                (scene.FixedCamera, scene.Trophy) = (camera, Scenes[moments.SelectedIndex].Trophy);
                host?.Show(scene);
            }
        }

        [MemberNotNull(nameof(play), nameof(replay))]
        private void Begin(int index)
        {
            var (name, state, _) = Scenes[index];
            var input = Match(SampleClubs.League[0], SampleClubs.League[1]);
            Hush();
            if (index > 1)
                (input.setup.periods.halfTime, input.setup.periods.fullTime) = (20, 40);
            input.fixture.penalties = state == engineStates.SHOOTOUT_CELEBRATE;
            play = new(input);
            if (index != 1)
                play.RunTo(sample => sample.State.engineState == state);
            if (name == "Win")
                play.Match.matchStats.teams[0].score++;
            if (replay != null)
                replay.OnTransition -= cover.Wipe;
            replay = new GoalReplay(play.Match, 7);
            replay.OnTransition += cover.Wipe;
        }

        private MatchScene Scene(int day, int ground) =>
            new(
                play.Match,
                SampleClubs.League[0],
                SampleClubs.League[1],
                Days[day].Day,
                Grounds[ground].Ground,
                new MarkRecipe(3, "NC"),
                isFinal: true,
                coaches: [SampleLooks.All[7], null]
            )
            {
                Replay = replay,
                Moment = () => replay.currentReplayPhase == eMatchReplayPhase.NONE ? play.Shown.Time : replay.Time,
            };

        protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnAttachedToVisualTree(e);
            host = this.FindAncestorOfType<Stage>()!.Scene;
            host.Show(scene);
            Routines.Current.Start(Run(), this);
            _ = AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
        }

        protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
        {
            base.OnDetachedFromVisualTree(e);
            host!.Hide();
            Hush();
            _ = AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        }

        private void Hush()
        {
            sound?.Dispose();
            sound = null;
        }

        private IEnumerable<Wait> Run()
        {
            while (true)
            {
                yield return Wait.NextFrame;
                float seconds = (float)Routines.Current.FrameTime;
                replay.Update(play.Live, seconds, isEnabled: true);
                cover.IsReplay = replay.currentReplayPhase != eMatchReplayPhase.NONE;
                if (!cover.IsReplay)
                    play.Advance(seconds);
                sound ??= new MatchAudio(play.Match, AudioController.Instance);
                sound.UpdateSound(play.Shown.Time, play.Speed == 0, play.Speed);
            }
        }

        private static MatchTimeOfDay Day(MatchWeather weather, bool night = false)
        {
            bool shadows = !night && weather == MatchWeather.SUNNY;
            return new(weather, night, !shadows, shadows, 3.5f, 5500f, default);
        }

        private static GroundLook Ground(params int[] levels) =>
            new([.. levels.Select((level, i) => new PieceLook((StadiumPos)i, level, i % 4 == 0 || level > 4, level))], 1);

        private static MatchInput Match(ClubLook home, ClubLook away)
        {
            var input = TestMatch.Create(7, ClipTable.BuiltIn);
            Dress(input.fixture.home, home);
            Dress(input.fixture.away, away);
            return input;
        }

        private static void Dress(SeFixtureInfoTeamData side, ClubLook club)
        {
            (side.name, side.colour, side.numberColour, side.colourAway, side.numberColourAway) = (
                club.Name,
                club.Colour1,
                club.Colour2,
                club.AwayColour1 ?? club.Colour2,
                club.AwayColour2 ?? club.Colour1
            );
            // Any design with the pattern of the club.
            side.kitID = Enumerable
                .Range(1, 400)
                .First(id => Club.GetKitStyle((short)id) == club.Kit)
                .ToString(CultureInfo.InvariantCulture);
            foreach (var (i, player) in side.players.Index())
                if (player != null)
                    (player.surName, player.kitName) = (
                        Names[(i * 7 + club.Id * 18) % Names.Length],
                        Names[(i * 7 + club.Id * 18) % Names.Length]
                    );
        }

        private static Border Over(Control content, HorizontalAlignment across, VerticalAlignment down) =>
            new()
            {
                Classes = { "overScene" },
                Padding = new Thickness(16),
                HorizontalAlignment = across,
                VerticalAlignment = down,
                Child = content,
            };
    }
}

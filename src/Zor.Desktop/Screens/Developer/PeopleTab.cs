using System.Globalization;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>
/// How players develop: the squad now and next season, potentials by age, one player's attributes, and how new players replace retired
/// ones.
/// </summary>
public sealed class PeopleTab : DeveloperTab
{
    private const int Oldest = 50;
    private const float MostMissing = 0.2f;

    public override string Name => "Players";

    /// <summary>The player whose page was opened last.</summary>
    public static int? LastProfile =>
        Game.App.screenStack.FindLast(page => page.ScreenID == Constants.PLAYER_PROFILE_SCREEN).Options as int?;

    public override Control Draw()
    {
        var shown = new Panel();
        var age = Number("17");
        var id = Number($"{LastProfile ?? (Game.CurrentUserClub != null ? UserSquad[0].Id : Game.g_PlayerData.Keys.First())}");
        var (rating, potential) = (Number(""), Number(""));
        (rating.PlaceholderText, potential.PlaceholderText) = ("Rating", "Potential");
        (rating.Width, potential.Width) = (100, 100);
        var seasons = Number("5");
        var weeks = Number("4");
        var bar = new WrapPanel
        {
            ItemSpacing = 12,
            LineSpacing = 8,
            Margin = new Avalonia.Thickness(0, 0, 0, 12),
            Children =
            {
                Do("Squad next season", () => Show(Squad())),
                Line(age, Do("Potentials at this age", () => Show(Potentials(Read(age))))),
                Line(
                    id,
                    rating,
                    potential,
                    Do("Attributes of this player", () => Show(Attributes(Read(id), Read(rating), Read(potential))))
                ),
                Do("Newcomers", () => Show(Newcomers())),
                Do("Try the population", () => Show(DataSheet.OfLines("Population", TryPopulation()))),
                Line(seasons, Do("Train for so many seasons on a copy", () => Train(Read(seasons)))),
            },
        };
        if (Game.CurrentUserClub != null)
            bar.Children.AddRange([
                Line(weeks, Change("Train for so many weeks today", () => TrainToday(Read(weeks)))),
                new StepBar(
                    "Grown players are taken to play",
                    ["as they do", "little", "much"],
                    Game.g_trainingManager.DebugYouthTraining,
                    chosen => Game.g_trainingManager.DebugYouthTraining = chosen
                )
                {
                    Width = 320,
                },
            ]);
        DockPanel.SetDock(bar, Dock.Top);
        Show(Game.CurrentUserClub != null ? Squad() : Newcomers());
        return new DockPanel { Children = { bar, shown } };

        void Show(Control sheet) =>
            Hub.Look(() =>
            {
                shown.Children.Clear();
                shown.Children.Add(sheet);
            });
    }

    private static DataSheet Squad()
    {
        int country = World.Game.CurrentUserClubAssociationID;
        var start = Association.GetSeasonStartDate(country, Season.GetNextSeasonID(Association.GetCurrentSeasonID(country)));
        return new(
            ("Name", 0),
            ("Position", 200),
            ("Age", 60),
            ("Rating", 80),
            ("Next season", 120),
            ("Attributes", 120),
            ("Next season", 120)
        )
        {
            Rows =
            [
                .. UserSquad.Select(player =>
                {
                    float now = Attribs.SetAttributesForPlayer(player).attrsDisplay.Sum(),
                        then = Attribs.SetAttributesForPlayer(player, new AttrOpts { date = start }).attrsDisplay.Sum();
                    return new[]
                    {
                        player.ShortName,
                        Helpers.GetPlayerPositionString(player.FavouredPosition(), false),
                        $"{player.Age}",
                        $"{player.RatingQuick}",
                        Against(player.GetRating(start), player.RatingQuick),
                        Text(now),
                        Against(then, now),
                    };
                }),
            ],
        };
    }

    private static DataSheet Potentials(int age) =>
        new(("Id", 90), ("Name", 0), ("Rating", 80), ("Position", 200), ("Potential", 120), ("Between", 120), ("Declines", 90))
        {
            Rows =
            [
                .. Game
                    .ActivePlayers.All.Where(player => player.Age == age)
                    .OrderByDescending(player => player.GeneratedPotential)
                    .ThenByDescending(player => player.RatingQuick)
                    .Select(player =>
                    {
                        byte startAge = player.IsRespawn ? (byte)0 : player.AgeAtDate(Game.StartDate);
                        int spread = PlayerPotentialManager.GetPlayerPotentialRandomness(startAge),
                            position = player.PreferredPosition == 0 ? player.Position : player.PreferredPosition,
                            least = PlayerPotentialManager.GetMinimumPlayerPotential(startAge, player.StartRating),
                            most = PlayerPotentialManager.GetMaximumPlayerPotential(startAge, position, player.StartRating);
                        return new[]
                        {
                            $"{player.Id}",
                            player.ShortName,
                            $"{player.StartRating}",
                            Helpers.GetPlayerPositionString(player.FavouredPosition(), false),
                            $"{player.GeneratedPotential} ({player.SupposedPotential})",
                            $"{Math.Max(player.GeneratedPotential - spread, least)} - {Math.Min(player.GeneratedPotential + spread, Math.Max(most, player.GeneratedPotential))}",
                            player.StartInDecline ? "yes" : "",
                        };
                    }),
            ],
        };

    /// <summary>A player's attributes, how one more point of rating would change them, and which strengths a scout would name.</summary>
    /// <param name="rating">The rating to calculate with, or 0 for the player's own. The same holds for the potential.</param>
    private static Control Attributes(int id, int rating, int potential)
    {
        if (!Game.g_PlayerData.TryGetValue(id, out var player))
            return Pose.Text("No player has this number.", "t2");
        (rating, potential) = (rating > 0 ? rating : player.StartRating, potential > 0 ? potential : player.SupposedPotential);
        var now = With(rating);
        var better = With(rating + 1);
        var top = (now.orderedAttrsVotes ?? [])
            .Take(Attribs.GetNumberOfVotedAttributesToUse(potential, now.desc))
            .Where(vote => vote.Rank > 0)
            .Select(vote => vote.Attribute)
            .ToHashSet();
        double average = Math.Ceiling(
            now.attrs.Sum() / (now.isKeeper ? Attribs.allAttributesKeeper : Attribs.allAttributesOutfield).Length
        );
        byte[] order =
        [
            .. AttributesFunctions.GetTechnicalAttributesDisplayOrder(now.isKeeper),
            .. AttributesFunctions.GetMentalAttributesDisplayOrder(now.isKeeper),
            .. AttributesFunctions.GetPhysicalAttributesDisplayOrder(now.isKeeper),
        ];
        return new DataSheet(($"{player.ShortName}, {rating} of {potential}", 0), ("Value", 90), ("One point better", 160), ("Scout", 300))
        {
            Rows =
            [
                .. order.Select(attribute =>
                    new[]
                    {
                        AttributesFunctions.GetAttributeName(attribute, now.isKeeper),
                        Text(now.attrsDisplay[attribute]),
                        Against(better.attrsDisplay[attribute], now.attrsDisplay[attribute]),
                        now.attrs[attribute] < average
                            ? "<color=red>NOT RECOMMENDED</color>"
                            : $"<color=lime>RECOMMENDED {(top.Contains(attribute) ? "(Top attribute)" : "(Position Based)")}</color>",
                    }
                ),
            ],
        };

        PlayerAttributes With(int value)
        {
            var input = Attribs.GetPlayerDataObj(player);
            (input.rating, input.potential) = (value, potential);
            return Attribs.SetAttributesForPlayer(input, new AttrOpts());
        }
    }

    private static DataSheet Newcomers() =>
        new(("Id", 90), ("Came", 120), ("Name", 0), ("Country", 200), ("Club", 240))
        {
            Rows =
            [
                .. Game
                    .g_PlayerData.Values.Where(player => player.Status == ePlayerStatus.RESPAWNED)
                    .OrderByDescending(player => player.Id)
                    .Select(player =>
                        new[]
                        {
                            $"{player.Id}",
                            player.RespawnDate.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture),
                            player.ShortName,
                            CountryData.GetName(player.CountryDataID),
                            player.ClubData?.Name ?? "",
                        }
                    ),
            ],
        };

    private static IEnumerable<string> TryPopulation()
    {
        var profile = Game.g_player_respawnprofile;
        profile.FillRespawnProfile(false);
        profile.FillSummaryForRequiredRespawns();
        var missing =
            from band in Enumerable.Range(0, profile.diffsummary.GetLength(0))
            from category in Enumerable.Range(0, profile.diffsummary.GetLength(1))
            where profile.diffsummary[band, category] > 0
            select $"{RatingBand.RatingBandToString((eRatingBand)band)}[{category}] needs: {profile.diffsummary[band, category]}";
        return
        [
            Verdict(
                $"Players should be retired before they reach the age of {Oldest}",
                Game.ActivePlayers.All.Where(player => player.Age > Oldest)
                    .Select(player => $"{player.ShortName}[{player.Id}] = {player.Age}")
            ),
            Verdict(
                $"The distribution of players across age and country should be no more than x{Text(MostMissing)} different to the original profile",
                missing
            ),
            Verdict(
                "All players should have a player potential set that is greater than 60 and less than 100",
                Game.ActivePlayers.All.Where(player => player.SupposedPotential is < 60 or > 99)
                    .Select(player => $"{player.ShortName}[{player.Id}] = {player.SupposedPotential}")
            ),
        ];

        static string Verdict(string rule, IEnumerable<string> faults) =>
            $"{rule}: {(faults.Any() ? $"<color=red>FAIL</color> {string.Join(", ", faults)}" : "<color=lime>PASS</color>")}";
    }

    /// <summary>Trains the squad without moving the calendar on, so that no match is missed.</summary>
    private static void TrainToday(int weeks)
    {
        var (today, last) = (Game.CurrentDate, Game.g_trainingManager.LastSessionDate);
        for (int i = 0; i < weeks; i++)
            TrainingSheet.TrainAWeek();
        (Game.CurrentDate, Game.g_trainingManager.LastSessionDate) = (today, last);
        Say($"The squad has trained for {weeks} weeks");
    }

    private static void Train(int seasons)
    {
        string file = "";
        _ = Background.Watch(
            TrialRun.OnACopy(() => file = TrainingSheet.Write(seasons), "Training", () => Say($"Created training debug sheet: {file}"))
        );
    }

    private static string Against(float value, float before) =>
        value == before ? Text(value) : $"<color={(value > before ? "lime" : "red")}>{Text(value)}</color>";

    private static string Text(float value) => value.ToString("0.##", CultureInfo.InvariantCulture);
}

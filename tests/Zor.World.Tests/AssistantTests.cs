using System.Text.Json;
using System.Text.RegularExpressions;
using ME;

namespace Zor.World.Tests;

/// <summary>The assistant beside the user: what he says and when, whether it is true, and what his buttons do.</summary>
[Collection(ProcessWide.Name)]
public sealed class AssistantTests : IClassFixture<FewCountries>, IDisposable
{
    private static readonly Lazy<string[]> keys = new(() =>
        [
            .. JsonDocument
                .Parse(Assets.Text("Translation_File_en_EN")!)
                .RootElement.EnumerateObject()
                .Select(text => text.Name)
                .Where(key => key.StartsWith("am-", StringComparison.Ordinal)),
        ]
    );

    private readonly Game game;
    private readonly List<Fixture> fixtures;

    public AssistantTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = new HeadlessShell();
        game = FewCountries.NewCareer();
        fixtures =
        [
            .. game.g_season.Schedule.Index.OfTeam(game.CurrentManagedClub.ClubID, GameMode.Club).Where(known => known.TeamsInitialised),
        ];
        new ContinueRun(game).To(fixtures[0].Time.Date);
        TacticsController.AutoPickTeam();
    }

    public void Dispose()
    {
        TacticsController.MatchTactics = null;
        Shell.Current = new HeadlessShell();
    }

    [Fact]
    public void EverythingHeSaysIsSoAndHisButtonsDoWhatTheySay() => Listen(matches: 2);

    /// <summary>Takes minutes, so it runs only when asked for: -explicit only.</summary>
    [Fact(Explicit = true)]
    public void NothingThatHeSaysIsWrongInFiftyMatches() => Listen(matches: 50);

    private void Listen(int matches)
    {
        int remarks = 0;
        for (int seed = 1; seed <= matches; seed++)
        {
            var match = Begin(seed);
            var window = new PressedWindow(match);
            match.Assistant.Window = window;
            float last = float.NegativeInfinity;
            var heard = new HashSet<AssistantManagerAction>();
            var (goals, lastGoal) = (0, 0f);
            List<AssistantManagerAction> saidBefore = [];
            while (!match.HasFinishedMatch)
            {
                match.Update(.25);
                if (match.matchStats.teams[(int)match.homeAway].score is var now && now != goals)
                    (goals, lastGoal, saidBefore) = (now, match.time, [.. match.Assistant.Advice.actionsShowing]);
                // Nobody reads that the forwards have to do more when one of them has just scored.
                if (match.time > lastGoal + 60f)
                    Assert.DoesNotContain(
                        match.Assistant.Advice.actionsShowing.Intersect(saidBefore),
                        said => said.ShoutMood != Mood.Happy && said.warningContent == ShoutContent.AttackerAnalysis
                    );
                match.EndBreak();
                if (match.Assistant.Advice.actionsShowing.LastOrDefault() is not { } newest || !heard.Add(newest))
                    continue;
                string words = newest.GetMessageToDisplay();
                string[] told = [.. KeysOf(words)];
                string where =
                    $"Match {seed}, {AssistantManager_UI2.FormatTime(newest.TimeSuggested)}: {words} ({string.Join(", ", told)})";
                Assert.True(told.Length > 0, where);
                Assert.DoesNotMatch("[{}#]|  ", words);
                Assert.True(match.time - last > 200f, $"{where} comes too soon");
                Assert.All(told, key => Assert.True(Holds(match, newest, key), $"{where}; {Figures(match)}"));
                Assert.True(window.DoesWhatItSays(newest), $"{where} [{newest.primaryActionText}]");
                last = match.time;
            }
            remarks += heard.Count;
        }
        Assert.InRange(remarks, 8 * matches, 20 * matches);
    }

    [Theory]
    [InlineData(DebugFouls.Auto, true)]
    [InlineData(DebugFouls.Red, false)]
    public void HeComparesTheElevensOnlyWhileThereAreTwo(DebugFouls fouls, bool compares)
    {
        var match = Begin(1);
        match.debug.debugForceFouls[(int)match.homeAway] = fouls;
        while (match.Clock < 900f)
        {
            match.Update(.25);
            if (match.Break == MatchBreak.SendingOff)
                match.debug.debugForceFouls[(int)match.homeAway] = DebugFouls.Auto;
            match.EndBreak();
        }
        Assert.Equal(compares, match.Assistant.Advice.actionsShowing.Any(said => said.warningContent == ShoutContent.RatingComparison));
    }

    [Theory]
    [InlineData(1, "the national cup")]
    [InlineData(3, "the super cup")]
    public void HeSpeaksOfEachFinal(int cup, string name)
    {
        var match = fixtures[1];
        match.competitiontype = (int)CompetitionType.Cup;
        match.CompetitionID = game.g_CupData.First(known => known.Value is { CountryCode: "ENG" } data && data.CupOrderIndex == cup).Key;
        match.finalCompetitionFixture = true;
        var watched = Begin(1);
        while (watched.Clock < 1000f)
        {
            watched.Update(.25);
            watched.EndBreak();
        }
        Assert.True(watched.Assistant.Advice.actionsShowing.Any(said => said.warningContent == ShoutContent.FixtureInfo), name);
    }

    [Fact]
    public void HeAsksForNobodyWhoWasPromisedThatHeStaysOn()
    {
        Assert.True(WantsToReplaceTheTired());
        foreach (int player in game.CurrentManagedClub.Club.squad.players)
            game.eventSystemController.PooledEvents.Add(
                new SubbedOffAngryEvent
                {
                    EventID = (int)EventTypes.SubbedOffAngry,
                    Int1 = player,
                    CurrentNodeID = 1,
                }
            );
        Assert.False(WantsToReplaceTheTired());

        bool WantsToReplaceTheTired()
        {
            var match = Begin(1);
            while (!match.HasFinishedMatch)
            {
                match.Update(.25);
                match.EndBreak();
            }
            return match.Assistant.Advice.actionsShowing.Any(said =>
                said.warningContent == ShoutContent.Fitness && said.primaryActionText == Translation.GetText("am-swap-players")
            );
        }
    }

    /// <summary>The user brings on the very man whom the assistant wants, but for somebody else.</summary>
    [Fact]
    public void HeOffersNobodyWhoIsOnAlready()
    {
        var match = Begin(1);
        var said = match.Assistant.Advice.actionsShowing;
        while (!said.Any(WantsToReplace) || !match.AreTacticsOpen)
            Pass();
        var offer = said.First(WantsToReplace);
        var side = TacticsController.MatchTactics = new MatchTactics(match);
        int[] lineUp = side.Edited.lineUp;
        int other = Array.FindIndex(lineUp, 1, id => id != match.IdOf(match.homeAway, offer.Man));
        TacticsController.SwapPlayer(other, Array.IndexOf(lineUp, match.IdOf(match.homeAway, offer.Substitute)));
        Assert.True(side.Submit());

        while (!side.Squad.IsOnPitch(offer.Substitute - 1))
        {
            Assert.Contains(offer, said);
            Pass();
        }
        Pass();

        Assert.True(side.Squad.IsOnPitch(offer.Man - 1));
        Assert.DoesNotContain(offer, said);

        void Pass()
        {
            match.Update(.25);
            match.EndBreak();
        }

        static bool WantsToReplace(AssistantManagerAction said) => said.primaryActionText == Translation.GetText("am-swap-players");
    }

    [Fact]
    public void HisRemarksCanBeReadOneByOne()
    {
        var advice = new AssistantManager_UI2();
        var remarks = new List<AssistantManagerAction>();
        for (int i = 0; i < 3; i++)
        {
            remarks.Add(new AssistantManagerAction_Warning(1, 0f, $"{i}", ShoutContent.Fitness, Mood.Neutral));
            advice.RenderAction(remarks[i], 2712.4f);
        }
        Assert.Equal(("3/3", true, false, "45:12"), Shown());
        advice.OnPreviousShoutClick();
        advice.OnPreviousShoutClick();
        advice.OnPreviousShoutClick();
        Assert.Equal(("1/3", false, true, "45:12"), Shown());
        // The remark that is being read stays when another one is removed.
        advice.RemoveAction(remarks[2]);
        Assert.Equal(remarks[0], advice.Shown);
        // Nor does its button change while the pointer is over it.
        advice.Hold(true);
        advice.RenderAction(remarks[2], 2800f);
        Assert.Equal(remarks[0], advice.Shown);
        advice.Hold(false);
        Assert.Equal(remarks[2], advice.Shown);
        advice.DismissAdvice();
        advice.DismissAdvice();
        advice.DismissAdvice();
        Assert.Null(advice.Shown);

        (string, bool, bool, string) Shown() =>
            (advice.Counter, advice.HasPrevious, advice.HasNext, AssistantManager_UI2.FormatTime(advice.Shown!.TimeSuggested));
    }

    /// <summary>
    /// The strength of each flank. A weaker player is a weakness, unless his side has more players there; the greatest of several counts.
    /// </summary>
    [Theory]
    [InlineData(70, 60, 70, 60, GridSection.Right, null)]
    [InlineData(70, 60, 75, 60, GridSection.Left, null)]
    [InlineData(60, 70, 60, 75, null, GridSection.Left)]
    [InlineData(70, 60, 60, 70, GridSection.Right, GridSection.Left)]
    [InlineData(70, 70, 70, 70, null, null)]
    public void FlanksAreCompared(int right, int theirLeft, int left, int theirRight, GridSection? advantage, GridSection? weakness)
    {
        Assert.Equal(
            (advantage, weakness),
            AssistantManager_PlayerComparison.CompareSegments(
                [Winger(GridSection.Right, right), Winger(GridSection.Left, left)],
                [Winger(GridSection.Right, theirRight), Winger(GridSection.Left, theirLeft)]
            )
        );

        static SeenMan Winger(GridSection side, int rating) => new(2, new SePlayerInfo(), TacticalPos.MLR, side, rating, 100f);
    }

    [Theory]
    [InlineData(PlayerPosition.DL, PlayerPosition.DL, 2)]
    [InlineData(PlayerPosition.DL, PlayerPosition.DC, 1)]
    [InlineData(PlayerPosition.DL, PlayerPosition.DR, 0)]
    [InlineData(PlayerPosition.DR, PlayerPosition.DR, 1)]
    [InlineData(PlayerPosition.FC, PlayerPosition.FR, 1)]
    [InlineData(PlayerPosition.MC, PlayerPosition.AMC, 0)]
    [InlineData(PlayerPosition.MC, PlayerPosition.GK, -30)]
    [InlineData(PlayerPosition.GK, PlayerPosition.GK, 5)]
    public void SubstitutesSuitTheirOwnLine(PlayerPosition off, PlayerPosition on, int expected) =>
        Assert.Equal(expected, AssistantManager_PlayerFitness.GetPositionWeight((int)off, (int)on));

    /// <summary>The keys of the texts that a remark consists of.</summary>
    private static IEnumerable<string> KeysOf(string words) =>
        keys.Value.Where(key =>
            Translation.GetText(key).Trim() is { Length: > 10 } text
            && Regex.IsMatch(words, Regex.Replace(Regex.Escape(text), @"\\\{.*?}", ".+"))
        );

    private static string Figures(SeController match) =>
        string.Join(" | ", match.matchStats.teams.Select(team => $"{team.score} goals, {team.shotot} of {team.shot} shots on target"));

    /// <summary>Checks a text against the statistics of the match, which say more than the assistant reads.</summary>
    private static bool Holds(SeController match, AssistantManagerAction advice, string key)
    {
        var own = match.matchStats.teams[(int)match.homeAway];
        var other = match.matchStats.teams[1 - (int)match.homeAway];
        var man = own.playerStats[advice.Man];
        bool isOn = advice.Man > 0 && match.match.squads[(int)match.homeAway].IsOnPitch(advice.Man - 1);
        var tie = match.match.fixtureInfo;
        int before = tie.isLeg2 ? tie.leg1AwayScore - tie.leg1HomeScore : 0;
        int lead = own.score - other.score + (match.homeAway == TeamID.HOME ? before : -before);
        float spent = advice.Man > 0 ? match.match.fixtureInfo.Side(match.homeAway).players[advice.Man]!.fitness.value - man.fitness : 0f;
        return Regex.Replace(key["am-".Length..], @"\d+$", "") switch
        {
            "easywin" => lead >= 3,
            "hopelessloss" => lead <= -2,
            "halftimewin" or "nearendwin" => lead > 0,
            "halftimedraw" or "nearenddraw" => lead == 0,
            "halftimelose" or "nearendloss" => lead < 0,
            // They ask for a first goal.
            "midfieldwelldraw" or "midfieldwelllose" when key[^1] == '1' && own.score > 0 => false,
            var text when text.EndsWith("wellwin") || text.EndsWith("poorwin") => lead > 0,
            var text when text.EndsWith("welldraw") || text.EndsWith("poordraw") => lead == 0,
            var text when text.EndsWith("welllose") || text.EndsWith("poorlose") => lead < 0,
            "playertired" => (man.fitness < 62 || spent > 13) && isOn,
            "playervtired" => man.fitness < 47 && isOn,
            "tired" or "tired-swap" => (man.fitness < 47 || spent > 13) && isOn,
            "far" or "far-swap" => (man.fitness < 70 || spent > 18) && isOn,
            "yellowcard" => man.yellowCards > 0 && isOn,
            "injury" => own.injIDs.Contains(advice.Man) && isOn,
            "numshots" => own.shot < 7,
            _ => true,
        };
    }

    private SeController Begin(int seed)
    {
        (game.g_tm, game.g_tm_aim, game.g_tacticinfo, game.g_tacticaction) = ([new(), new()], new int[2], new(), new());
        var fixture = fixtures[seed % fixtures.Count];
        fixture.PreFixture(fixture.Time);
        game.Random.SetSeed(seed);
        var day = new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, seed, game.g_tm[0], game.g_tm[1]);
        // Every other match is a second leg, whose score includes the first one.
        var tie = day.matchFixture.SeFixture;
        (tie.isLeg2, tie.leg1HomeScore, tie.leg1AwayScore) = (seed % 2 == 0, 2, 0);
        return new SeController(day);
    }

    /// <summary>Presses every button at once, and looks at the tactics that it would open.</summary>
    private sealed class PressedWindow(SeController match) : IAdviceWindow
    {
        private string opened = "";

        public void OpenTactics(Action? prepare)
        {
            var board = TacticsController.MatchTactics = new MatchTactics(match);
            string before = Describe(board);
            prepare?.Invoke();
            opened =
                prepare == null ? "am-open-tactics"
                : Describe(board) == before ? ""
                : board.SubsLeft < NumberOfSubs.GetMaxSubsInGame() - board.Squad.numSubsMade ? "am-swap-players"
                : "am-make-change";
            TacticsController.MatchTactics = null;
        }

        public void ShowIssue(PitchIssue issue) =>
            opened = issue.Marks.Count > 0 || issue.Share is >= 0 and <= 100 ? "assistantmanager-showme" : "";

        public void ShowOpponent() => opened = "assistantmanager-showme";

        public bool DoesWhatItSays(AssistantManagerAction advice)
        {
            advice.PerformPrimaryAction();
            return opened != "" && advice.primaryActionText == Translation.GetText(opened);
        }

        private static string Describe(MatchTactics board) =>
            $"{string.Join(' ', board.Edited.lineUp)} {board.Edited.inst!.mentality.value} {board.Edited.inst.attackingstyle.value}";
    }
}

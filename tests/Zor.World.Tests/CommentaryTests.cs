using System.Text.RegularExpressions;
using ME;

namespace Zor.World.Tests;

/// <summary>The commentary on a match.</summary>
public sealed class CommentaryTests
{
    private static readonly string[] names = ["Player Name", "Player Name 1", "Player Name 2", "Goalkeeper Name", "Club Name"];

    public static TheoryData<string, int, int, int> Tables =>
        new()
        {
            { nameof(cActionCommentary.Save), 156, 18, 127 },
            { nameof(cActionCommentary.Goal), 203, 43, 169 },
            { nameof(cActionCommentary.Shot), 274, 39, 189 },
            { nameof(cActionCommentary.Miss), 147, 30, 128 },
            { nameof(cActionCommentary.Pass), 157, 70, 120 },
            { nameof(cActionCommentary.Foul), 145, 5, 103 },
        };

    [Theory]
    [MemberData(nameof(Tables))]
    public void EveryLineHasItsWordsAndItsCondition(string table, int written, int conditions, int spoken)
    {
        var lines = (cEditCommentary[])typeof(cMakeCommentary).GetField(table)!.GetValue(null)!;
        var kind = (CommentaryTable)typeof(cActionCommentary).GetField(table)!.GetValue(null)!;
        var rows = kind.Spoken;
        var bits = kind.Conditions.ToDictionary(word => word.Name, word => word.Bit);
        bits[cMakeCommentary.Always] = 0;
        // The source text that the developers' window writes has the same conditions.
        Assert.All(
            lines,
            line =>
            {
                string[] words = kind.Write(line).Split(' ');
                Assert.Equal(line.mask, words.Sum(word => bits[word.TrimStart('!')]));
                Assert.Equal(line.flags, words.Where(word => word[0] != '!').Sum(word => bits[word]));
            }
        );
        Assert.Equal((written, conditions, spoken), (lines.Length, rows.Length, rows.Sum(row => row.keys.Count)));
        Assert.All(lines, line => Assert.Equal(line.flags, line.flags & line.mask));
        foreach (string key in lines.Select(line => line.key).Concat(rows.SelectMany(row => row.keys)))
        {
            Assert.True(Translation.Has(key), key);
            Assert.All(Regex.Matches(Translation.GetText(key), "{(.*?)}"), hole => Assert.Contains(hole.Groups[1].Value, names));
        }
    }

    [Theory]
    [InlineData("\n")]
    [InlineData("\r\n")]
    public void TablesAreReadAlikeWithBothKindsOfLineEnds(string end)
    {
        var lines = cMakeCommentary.Read<saveFlags>("save-", string.Join(end, "always: 1 2", "    3", "Dive !Catch: 4", ""));
        Assert.Equal(["save-1", "save-2", "save-3", "save-4"], lines.Select(line => line.key));
        Assert.Equal(((int)saveFlags.Dive, (int)(saveFlags.Dive | saveFlags.Catch)), (lines[3].flags, lines[3].mask));
    }

    /// <summary>How many lines fit an action, and the first and the last of them.</summary>
    [Theory]
    [InlineData(nameof(cActionCommentary.Save), 0, 60, "savec-HSW-1", "savec-PENSL-3")]
    [InlineData(nameof(cActionCommentary.Save), (int)(saveFlags.Dive | saveFlags.Catch), 68, "savec-HSW-4", "savec-PENSL-3")]
    [InlineData(nameof(cActionCommentary.Foul), 0, 62, "comm-15-10", "foulc-219-5")]
    [InlineData(nameof(cActionCommentary.Pass), 0, 20, "comm-3-DEF_WMID-2-0", "comm-3-FWD_MID-0-0")]
    [InlineData(nameof(cActionCommentary.Miss), (int)missFlags.Wide, 19, "missc-HSW-8", "missc-SLOT-5")]
    [InlineData(nameof(cActionCommentary.Shot), (int)shotFlags.Header, 33, "shotc-4ALD-2-0", "shotc-4SLO-23-0")]
    public void ConditionsDecideWhatCanBeSaid(string table, int action, int count, string first, string last)
    {
        var rows = ((CommentaryTable)typeof(cActionCommentary).GetField(table)!.GetValue(null)!).Spoken;
        string[] keys = [.. rows.Where(row => row.Matches(action)).SelectMany(row => row.keys)];
        Assert.Equal((count, first, last), (keys.Length, keys[0], keys[^1]));
    }

    [Theory]
    [InlineData(6f, 0f, missFlags.Wide | missFlags.NearPost)]
    [InlineData(6.16f, 0f, missFlags.Wide)]
    [InlineData(3f, 4.44f, missFlags.OverBar)]
    [InlineData(-3f, 3f, missFlags.OverBar | missFlags.NearBar)]
    [InlineData(3f, 2.44f, default(missFlags))]
    public void MissesAreSeen(float aside, float height, missFlags expected) =>
        Assert.Equal(expected, cCommentary.getMissFlags(new v3d(52f, aside, height), speed: 20f, dived: false));

    /// <summary>The direction of the shot counts, even if a player blocks the ball at once.</summary>
    [Theory]
    [InlineData(30f, 0f, 31f, 0f, shotFlags.LongRange)]
    [InlineData(29f, 0f, 31f, 0f, shotFlags.LongRange | shotFlags.FarOut)]
    [InlineData(40f, 0f, 41f, 0f, default(shotFlags))]
    [InlineData(48f, 1f, 52f, 3f, shotFlags.ShortRange | shotFlags.GoalCorner)]
    [InlineData(51f, 10f, 51f, 9f, shotFlags.NarrowAngle)]
    public void ShotsAreSeen(float fromX, float fromY, float toX, float toY, shotFlags expected) =>
        Assert.Equal(
            expected,
            cCommentary.getShotFlags(new v3d(fromX, fromY), new v3d(toX, toY), new v3d(cSoccerEngine.pitchHalfLength, 0f))
        );

    [Theory]
    [InlineData(0f, 0f, 10f, 2f, passFlags.forward)]
    [InlineData(0f, 0f, 0f, 0f, passFlags.square)]
    [InlineData(0f, 30f, 0f, 10f, passFlags.square | passFlags.longPass | passFlags.onWing | passFlags.infield)]
    [InlineData(0f, 30f, 0f, -10f, passFlags.square | passFlags.longPass | passFlags.onWing | passFlags.infield | passFlags.crossfield)]
    [InlineData(10f, 5f, 0f, 6f, passFlags.backward)]
    public void PassesAreSeen(float fromX, float fromY, float toX, float toY, passFlags expected) =>
        Assert.Equal(expected, cCommentary.getPassFlags(new v3d(fromX, fromY), new v3d(toX, toY), goalDirection: 1, intoPenArea: false));

    [Fact]
    public void AMatchIsToldWithoutBeingChanged()
    {
        var input = TestMatch.Create(7, ClipTable.BuiltIn);
        var (told, silent) = (
            new cSoccerEngine(input, new HeadlessHost()),
            new cSoccerEngine(TestMatch.Create(7, ClipTable.BuiltIn), new HeadlessHost())
        );
        var commentary = new cCommentary(told.match);
        var lines = new List<string>();
        for (float time = 0f; time < 600f; time += .25f)
        {
            told.match.update(time);
            silent.match.update(time);
            while (commentary.updateCommentary() is { } said)
                lines.Add(said.text);
        }
        Assert.Equal(silent.rand.getSeed(), told.rand.getSeed());
        Assert.True(lines.Distinct().Count() > 100);
        Assert.DoesNotContain(lines, line => line.Contains('{') || line.Contains("###"));
    }

    /// <summary>At a fast pace three seconds of the match pass between two frames, so a shot is over by the next one.</summary>
    [Fact]
    public void HoweverSeldomSomebodyLooksNothingIsMissing()
    {
        var (often, seldom) = (Told(.1f), Told(3f));
        Assert.True(often.Count > 200);
        Assert.Equal(often, seldom);

        static List<cCommentaryRes> Told(float step)
        {
            var match = new cSoccerEngine(TestMatch.Create(7, ClipTable.BuiltIn), new HeadlessHost()).match;
            var commentary = new cCommentary(match);
            var told = new List<cCommentaryRes>();
            for (float time = 0f; ; time = MathF.Min(time + step, 900f))
            {
                match.update(time);
                while (commentary.updateCommentary() is { } said)
                    told.Add(said);
                if (time == 900f)
                    return told;
            }
        }
    }

    [Fact]
    public void WhoeverReadsOfAShotReadsWhatBecomesOfIt()
    {
        int shots = 0;
        foreach (var (match, said) in Matches(3))
        {
            if (match.Shown.prevAction != actions.SHOOT)
                continue;
            // A block has no line of its own.
            if (match.Shown.engineState == engineStates.INTERCEPT)
                continue;
            // The next line is about the goal, or about the woodwork that prevented it.
            bool goesOn =
                match.Shown is
                { engineState: engineStates.KEEPER_MAKING_SAVE, nextEngineState: engineStates.GOAL or engineStates.HITTING_POST };
            Assert.Equal(goesOn, said.text == "");
            if (goesOn)
                continue;
            Assert.Equal(CommentaryRank.Event, said.rank);
            shots++;
        }
        Assert.True(shots > 30);
    }

    /// <summary>Keepers also stop shots that would have missed. Whoever reads of any other save finds it among the shots on target.</summary>
    [Fact]
    public void OnlyASaveFromAShotOnTargetIsCalledOne()
    {
        int counted = 0;
        var saves = new List<bool>();
        foreach (var (match, said) in Matches(3))
        {
            int now = match.matchStats.teams.Sum(team => team.shotot);
            bool isOnTarget = now > counted;
            counted = now;
            if (match.Shown.engineState != engineStates.KEEPER_MAKING_SAVE || said.text == "")
                continue;
            Assert.Equal(isOnTarget, !Regex.IsMatch(said.text, "takes no chances|makes sure of it"));
            saves.Add(isOnTarget);
        }
        Assert.True(saves.Count(isOnTarget => !isOnTarget) > 2 && saves.Count(isOnTarget => isOnTarget) > 10);
    }

    /// <summary>Most lines say "A plays it to B"; only a few begin with the receiver.</summary>
    [Fact]
    public void APassIsToldOfWhoPlaysItToWhom()
    {
        int told = 0,
            passerFirst = 0;
        foreach (var (match, said) in Matches(3))
        {
            if (match.Shown is not { action: actions.PASS } state || state.nextTeamInPlay != state.teamInPlay)
                continue;
            var side = match.fixtureInfo.Side(state.teamInPlay);
            int passer = Find(state.playerOnBall),
                receiver = Find(state.nextPlayerOnBall);
            if (passer < 0 || receiver < 0 || passer == receiver)
                continue;
            told++;
            passerFirst += passer < receiver ? 1 : 0;

            int Find(int player) => said.text.IndexOf(side.players[player]!.CalledName, StringComparison.Ordinal);
        }
        Assert.True(told > 900 && passerFirst > .75 * told, $"{passerFirst} of {told}");
    }

    /// <summary>A sliding foul has a line of its own, too, not only the referee's decision.</summary>
    [Fact]
    public void EveryFoulIsTold()
    {
        var kinds = new HashSet<int>();
        foreach (var (match, said) in Matches(8))
        {
            if (match.Shown.action != actions.FOUL)
                continue;
            Assert.NotEqual("", said.text);
            kinds.Add(match.Shown.engineState);
        }
        Assert.Contains(engineStates.SLIDING_TACKLE, kinds);
    }

    /// <summary>Each line is a letter and its time: p is open play, c a corner, t a failed attempt, s a save, g a goal.</summary>
    [Theory]
    [InlineData("p1 p2 s3 p4 p5", .7, 1f, "p1 s3 p5")]
    [InlineData("s1 s2 p3 p4 p5 p6", 1, 1f, "s1 s2 p5 p6")]
    [InlineData("p1 g2 p3", .5, 1f, "p1 g2 p3")]
    [InlineData("p1 p2 s3 p4 p5", .7, 90f, "s3")]
    [InlineData("p1 p1 p1 p2", 6, 1f, "p1 p2")]
    [InlineData("s1 c2 s3 c4 c5", .7, 1f, "s1 s3 c5")]
    [InlineData("c1 s2 c3 s4 s5", .7, 90f, "s2 s4 s5")]
    [InlineData("t1 s2 t3 t4", 2, 1f, "t1 s2 t3 t4")]
    [InlineData("t1 s2 t3 t4", 2, 90f, "s2")]
    public void WhatMattersIsToldAndPlayFillsTheRest(string lines, double apart, float timeScale, string expected)
    {
        var feed = new CommentaryFeed();
        var shown = new List<string>();
        foreach (string text in lines.Split(' '))
            Look(
                new cCommentaryRes(
                    text,
                    TeamID.HOME,
                    flashing: text[0] == 'g',
                    rank: text[0] == 'p' ? CommentaryRank.Play
                        : text[0] == 'c' ? CommentaryRank.Stoppage
                        : CommentaryRank.Event,
                    isAttempt: text[0] == 't'
                ),
                apart
            );
        for (int i = 0; i < 10; i++)
            Look(null, 1);
        Assert.Equal(expected, string.Join(' ', shown));
        Assert.Null(feed.Shown);
        // The list has every important line, even if there was no time to show it.
        Assert.All(
            lines.Split(' ').Where(line => line[0] != 'p'),
            line => Assert.Contains(feed.allCommenteryData, told => told.message == line)
        );

        void Look(cCommentaryRes? said, double seconds)
        {
            feed.Update(seconds, said, 1, timeScale);
            if (feed.Shown is { } now && now.message != shown.LastOrDefault())
                shown.Add(now.message);
        }
    }

    /// <summary>Fast forward skips the minute before a corner, and the lines about it.</summary>
    [Fact]
    public void AKickIsAnnouncedOnceTheMatchRunsAtItsOwnPace()
    {
        var feed = new CommentaryFeed();
        var corner = new cCommentaryRes("corner", TeamID.HOME, flashing: false, rank: CommentaryRank.Stoppage);
        feed.Update(2, corner, 1, timeScale: 25f);
        Assert.Null(feed.Shown);
        feed.Update(2, corner, 1, timeScale: 1f);
        Assert.Equal("corner", feed.Shown?.message);
        feed.Update(6, null, 1, timeScale: 1f);
        feed.Update(2, corner, 1, timeScale: 1f);
        Assert.Null(feed.Shown);
        Assert.Single(feed.allCommenteryData);
    }

    /// <summary>The states of a replay follow each other faster than anybody reads. A goal does not wait.</summary>
    [Fact]
    public void ALineAboutAReplayStaysUntilItIsRead()
    {
        var feed = new CommentaryFeed();
        Assert.Equal(["pass", "pass", "shot", "goal"], new[] { "pass", "run", "shot", "goal" }.Select(text => Hear(text)));

        string? Hear(string text)
        {
            feed.Repeat(.8, new cCommentaryRes(text, TeamID.HOME, flashing: text == "goal"), 1);
            return feed.Shown?.message;
        }
    }

    /// <summary>All lines of the first matches, each at the moment when it is shown.</summary>
    private static IEnumerable<(cMatch Match, cCommentaryRes Said)> Matches(int count)
    {
        for (int seed = 1; seed <= count; seed++)
        {
            var match = new cSoccerEngine(TestMatch.Create(seed, ClipTable.BuiltIn), new HeadlessHost()).match;
            var commentary = new cCommentary(match);
            while (!match.finished)
            {
                match.update(match.Shown.nextStateTime);
                if (commentary.updateCommentary() is { } said)
                    yield return (match, said);
            }
        }
    }
}

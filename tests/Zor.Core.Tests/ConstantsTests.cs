using System.Security.Cryptography;
using System.Text;

namespace Zor.Core.Tests;

public class ConstantsTests
{
    [Theory]
    [InlineData(4, true, Constants.ScreenGroup.Home)]
    [InlineData(9, true, Constants.ScreenGroup.Squad)]
    [InlineData(203, true, Constants.ScreenGroup.InternationalCup)]
    [InlineData(10, false, Constants.ScreenGroup.Home)]
    [InlineData(255, false, Constants.ScreenGroup.Home)]
    public void ScreensKnowTheirGroup(byte screen, bool found, Constants.ScreenGroup group)
    {
        Assert.Equal((found, group), Constants.GetScreenGroup(screen));
        Assert.Equal(found, Constants.IsMemberOfScreenGroup(screen, group));
        Assert.False(Constants.IsMemberOfScreenGroup(screen, (Constants.ScreenGroup)16));
    }

    [Fact]
    public void PositionMasksHaveTheirStoredValues() =>
        Assert.Equal(
            [127, 65408, 72, 18, 37440, 2336, 9360, 57344, 14, 8176, 57344],
            (int[])
                [
                    Constants.DefensivePosMask,
                    Constants.AttackingPosMask,
                    Constants.DefenceRightMask,
                    Constants.DefenceLeftMask,
                    Constants.MidfieldRightMask,
                    Constants.MidfieldCentreMask,
                    Constants.MidfieldLeftMask,
                    Constants.ForwardCentreMask,
                    .. Constants.outfieldPos,
                ]
        );

    /// <summary>Who enters the continental cups, and in which order, decides their draws.</summary>
    [Fact]
    public void ContinentalPlacesAreUnchanged()
    {
        var rows = Rows(nameof(Constants.ChampionsLeagueQualifiers), Constants.ChampionsLeagueQualifiers)
            .Concat(Rows(nameof(Constants.ChampionsLeagueGroupQualifiers), Constants.ChampionsLeagueGroupQualifiers))
            .Concat(Rows(nameof(Constants.EuropaLeagueQualifiers), Constants.EuropaLeagueQualifiers))
            .Concat(Rows(nameof(Constants.EuropaLeagueGroupStageQualifiers), Constants.EuropaLeagueGroupStageQualifiers))
            .Concat(Rows(nameof(Constants.EuropaConferenceLeagueQualifiers), Constants.EuropaConferenceLeagueQualifiers))
            .Concat(
                Rows(nameof(Constants.EuropaConferenceLeagueGroupStageQualifiers), Constants.EuropaConferenceLeagueGroupStageQualifiers)
            );
        Assert.Equal("7D61A49FDD1BCBDE", Digest(rows));

        var counts = new[]
        {
            (nameof(Constants.CONST_COPA_LIB_GROUPS), Constants.CONST_COPA_LIB_GROUPS),
            (nameof(Constants.CONST_COPA_SUB_GROUPS), Constants.CONST_COPA_SUB_GROUPS),
            (nameof(Constants.CONST_ASIAN_CHAMP_GROUPS), Constants.CONST_ASIAN_CHAMP_GROUPS),
            (nameof(Constants.CONST_NORTH_AMERICAN_CHAMP_GROUPS), Constants.CONST_NORTH_AMERICAN_CHAMP_GROUPS),
        };
        Assert.Equal(
            "CF47636191DD213A",
            Digest(counts.Select(table => table.Item1 + string.Concat(table.Item2.Select(row => $" {row.Key} {row.Value}"))))
        );

        static string Digest(IEnumerable<string> lines) =>
            Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', lines))))[..16];

        static IEnumerable<string> Rows<T>(string name, OrderedDictionary<T, string[]> table)
            where T : notnull => table.Select(row => $"{name} {row.Key} {string.Join(' ', row.Value)}");
    }
}

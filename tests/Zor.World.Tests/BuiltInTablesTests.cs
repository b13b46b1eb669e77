using System.Security.Cryptography;
using System.Text;

namespace Zor.World.Tests;

public class BuiltInTablesTests
{
    private static readonly int[] Longest = [.. Enumerable.Range(130, 15), .. Enumerable.Range(500, 13), 523];

    [Theory]
    [InlineData(1, new[] { 100, 101, 102, 103, 104, 105, 106, 109 })]
    [InlineData(3, new[] { 100, 101, 102, 103, 104, 105, 106, 109, 145, 146, 149, 206 })]
    [InlineData(15, new[] { 112, 113, 114, 115, 116, 205, 300, 301, 302, 303, 304, 305, 306, 307, 308 })]
    [InlineData(84, null)]
    [InlineData(0, new[] { 100 })]
    [InlineData(85, new[] { 100 })]
    public void ALengthFitsItsInjuriesInOrder(int days, int[]? expected) =>
        Assert.Equal(expected ?? Longest, InjuriesData.GetInjuryIDsFromLength(days));

    /// <summary>Random draws pick rows by their position, so a changed table changes every career.</summary>
    [Fact]
    public void TheTablesAreUnchanged()
    {
        Assert.Equal(
            "8BC73612F4051A63",
            Digest(
                InjuriesData.g_newInjuries.Select(row =>
                    $"{row.Key} {row.Value.NameKey} {row.Value.MinDays} {row.Value.MaxDays} {row.Value.Severity} {row.Value.Cause} {row.Value.Height} {row.Value.Direction}"
                )
            )
        );
        Assert.Equal(
            "2FE36D0FF56AEB63",
            Digest(WeatherStaticData.WEATHER_PER_COUNTRY.Select(row => $"{row.Key} {string.Join(' ', row.Value.pattern)}"))
        );
        Assert.Equal(
            "7C036446F9AA47F4",
            Digest(
                new[]
                {
                    WeatherStaticData.DEFAULT_COLD_N,
                    WeatherStaticData.DEFAULT_MEDIUM_N,
                    WeatherStaticData.DEFAULT_HOT_N,
                    WeatherStaticData.DEFAULT_COLD_S,
                    WeatherStaticData.DEFAULT_MEDIUM_S,
                    WeatherStaticData.DEFAULT_HOT_S,
                }.Select(months => string.Join(' ', months))
            )
        );
        Assert.Equal("98F16997D4CDF167", Digest(TransferLeagueData.CLUB_RIVALS.Select(row => $"{row.Key} {string.Join(' ', row.Value)}")));
    }

    [Fact]
    public void LeaguesHaveAPlanOfTheirWeeks()
    {
        using var database = new SQLite.SQLiteConnection(":memory:");
        var plans = new LeagueScheduleTbl(database);
        plans.Create();
        var rows = plans.ReadForLeague(38);
        Assert.Equal([false, true], rows.Select(row => row.isMidweek));
        Assert.Equal([30, .. new byte[42]], rows[1].BuildWeekList());
        Assert.Empty(plans.ReadForLeague(1));
    }

    [Fact]
    public void TheLicenceCoversItsClubsOnly()
    {
        Assert.Equal(36, Enumerable.Range(0, 5000).Count(ClubIDData.IsBundesligaTeam));
        Assert.Equal(
            (false, true, false),
            (ClubIDData.IsBundesligaTeam(389), ClubIDData.IsBundesligaTeam(2968), DflLicenseHelper.IsDflLicensedClub(88))
        );
    }

    private static string Digest(IEnumerable<string> rows) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', rows))))[..16];
}

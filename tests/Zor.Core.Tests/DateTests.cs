namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class DateTests
{
    [Theory]
    [InlineData("1970-01-01 00:00:00", 0)]
    [InlineData("1970-01-02 00:00:00", 86400)]
    [InlineData("1969-12-31 23:59:59.5", 0)]
    [InlineData("2038-01-19 03:14:07", int.MaxValue)]
    [InlineData("2050-06-01 00:00:00", int.MaxValue)]
    [InlineData("1900-01-01 00:00:00", int.MinValue)]
    public void EpochSecondsFollowTheClockReading(string date, int expected)
    {
        var reading = Date(date);
        Assert.Equal(expected, reading.GetEpochSeconds());
        Assert.Equal(expected, DateTime.SpecifyKind(reading, DateTimeKind.Local).GetEpochSeconds());
    }

    /// <summary>Careers before 2038 keep their random numbers, and later seasons don't repeat each other.</summary>
    [Fact]
    public void EveryDateBeginsChanceAnew()
    {
        var last = Date("2038-01-19 03:14:07");
        Assert.Equal(int.MaxValue, last.GetEpochSeed());
        Assert.Equal(int.MinValue, last.AddSeconds(1).GetEpochSeed());
        Assert.NotEqual(Date("2044-08-13").GetEpochSeed(), Date("2045-08-12").GetEpochSeed());
    }

    [Fact]
    public void EpochSecondsLeadBack()
    {
        Assert.Equal(new DateTime(1970, 1, 2, 0, 0, 0, DateTimeKind.Utc), default(DateTime).FromEpochSeconds(86400));
        var date = new DateTime(2031, 8, 17, 20, 45, 13);
        Assert.Equal(date, date.FromEpochSeconds(date.GetEpochSecondsLong()));
        Assert.Throws<ArgumentOutOfRangeException>(() => date.FromEpochSeconds(long.MaxValue / 2));
    }

    [Theory]
    [InlineData("2022-01-01", 1, 1)]
    [InlineData("2022-01-02", 2, 2)]
    [InlineData("2000-12-31", 54, 6)]
    [InlineData("2024-03-01", 9, 1)]
    [InlineData("2024-03-03", 10, 2)]
    [InlineData("2024-03-31", 14, 6)]
    public void WeeksBeginOnSunday(string date, int ofYear, int ofMonth) =>
        Assert.Equal((ofYear, ofMonth), (Date(date).GetWeekOfYear(), Date(date).GetWeekOfMonth()));

    [Fact]
    public void DatesRoundUpFromOneTickBeforeTheHalf()
    {
        var hour = TimeSpan.FromHours(1);
        var half = new DateTime(2024, 1, 1, 10, 30, 0);
        Assert.Equal(11, half.AddTicks(-1).Round(hour).Hour);
        Assert.Equal(10, half.AddTicks(-2).Round(hour).Hour);
        Assert.Equal((10, 11), (half.Floor(hour).Hour, half.Ceil(hour).Hour));
    }

    [Theory]
    [InlineData(2, DayOfWeek.Saturday, 8, 2024, "2024-08-10")]
    [InlineData(5, DayOfWeek.Saturday, 8, 2024, "2024-08-31")]
    [InlineData(5, DayOfWeek.Monday, 2, 2023, "0001-01-01")]
    [InlineData(1, DayOfWeek.Friday, 13, 2024, "2025-01-03")]
    [InlineData(0, DayOfWeek.Thursday, 8, 2024, "2024-08-01")]
    [InlineData(6, DayOfWeek.Thursday, 8, 2024, "2024-08-01")]
    public void FindsTheNthWeekdayOfAMonth(int index, DayOfWeek day, int month, int year, string expected) =>
        Assert.Equal(Date(expected), TimeDateHelpers.GetNthDayOfMonth(index, day, month, year));

    [Fact]
    public void MonthsKnowTheirEnds()
    {
        Assert.Equal(new DateTime(2024, 2, 29, 23, 59, 59), TimeDateHelpers.GetEndOfMonth(new DateTime(2024, 2, 7)));
        Assert.Equal(28, TimeDateHelpers.GetDaysInMonth(new DateTime(2023, 2, 7)));
        Assert.Equal(
            "",
            TimeDateHelpers.GetShortMonthName(13) + TimeDateHelpers.GetShortDayNameByDay(7) + TimeDateHelpers.GetFullMonthName(0)
        );
        Assert.Equal("7 Aug 2024", TimeDateHelpers.GetCurrentDateString(new DateTime(2024, 8, 7)));
    }

    [Theory]
    [InlineData("en_EN", "10 May 2024", "10 May 9:05")]
    [InlineData("zh_CN", "2024-05-10", "2024-05-10")]
    [InlineData("th_TH", "10 พ.ค. 2024", "10 พ.ค. 9:05")]
    [InlineData("ar_EG", "10/05/2024", "10 مايو 9:05")]
    [InlineData("de_DE", "10. Mai 2024", "10. Mai 9:05")]
    [InlineData("ja_JP", "2024年5月10日", "5月10日 9:05")]
    public void DatesFollowTheLanguageOfTheGame(string language, string shortDate, string fixture)
    {
        const string writtenFromTheRight = "\u200F";
        ProcessWide.Speak(language);
        var date = new DateTime(2024, 5, 10, 9, 5, 0);
        Assert.Equal(shortDate, TimeDateHelpers.FormatShortDateForVersion(date).Replace(writtenFromTheRight, ""));
        Assert.Equal(fixture, TimeDateHelpers.FormatShortDateForFixture(date));
        ProcessWide.Speak("en_EN");
    }

    [Theory]
    [InlineData("en_EN", "Friday 10 May 2024", "Fri 10 May", "May 2024")]
    [InlineData("de_DE", "Freitag, 10. Mai 2024", "Fr 10. Mai", "Mai 2024")]
    [InlineData("es_ES", "viernes, 10 de mayo de 2024", "vie 10 may", "mayo de 2024")]
    [InlineData("pt_PT", "sexta-feira, 10 de maio de 2024", "sex. 10 mai.", "maio de 2024")]
    [InlineData("tr_TR", "10 Mayıs 2024 Cuma", "10 May Cum", "Mayıs 2024")]
    [InlineData("ja_JP", "2024年5月10日金曜日", "5月10日(金)", "2024年5月")]
    [InlineData("ko_KR", "2024년 5월 10일 금요일", "5월 10일 (금)", "2024년 5월")]
    [InlineData("ru_RU", "пятница, 10 мая 2024", "пт 10 мая", "май 2024")]
    public void LanguagesArrangeADateInTheirOwnWay(string language, string full, string inLittleRoom, string month)
    {
        ProcessWide.Speak(language);
        var date = new DateTime(2024, 5, 10);
        Assert.Equal(
            (full, inLittleRoom, month),
            (
                TimeDateHelpers.Write(date, "dddd d MMMM yyyy"),
                TimeDateHelpers.FormatDayAndMonth(date),
                TimeDateHelpers.Write(date, "MMMM yyyy")
            )
        );
        ProcessWide.Speak("en_EN");
    }

    [Theory]
    [InlineData("en_EN", "1 July 2025")]
    [InlineData("el_GR", "1η Ιουλίου 2025")]
    [InlineData("fr_FR", "1er juillet 2025")]
    [InlineData("pt_BR", "1º de julho de 2025")]
    public void TheFirstOfAMonthIsCounted(string language, string date)
    {
        ProcessWide.Speak(language);
        Assert.Equal(date, TimeDateHelpers.FullDate(new DateTime(2025, 7, 1)));
        ProcessWide.Speak("en_EN");
    }

    [Fact]
    public void DaysOfACareerCountFromItsStart()
    {
        ProcessWide.OpenCareer();
        var start = Career.Current.StartDate;
        Assert.Equal(0, new GameDaysElapsedShort(start).gameDaysElapsed);
        var later = new GameDaysElapsedShort(start.AddDays(30).AddHours(5));
        Assert.Equal(30, later.gameDaysElapsed);
        Assert.Equal(-10, later.DaysBetween(start.AddDays(20)));
        Assert.Equal(TimeSpan.FromDays(-30), new GameDaysElapsedShort() - later);

        var log = new LogWatch();
        Assert.Equal(65535, GameDaysElapsedShort.GetDaysElapsed(start.AddDays(-1)));
        Assert.Equal(["Cannot be less than game start date"], log.End());
    }

    [Fact]
    public void TheStopwatchShowsHundredthsAndNoDays()
    {
        var clock = new HandClock();
        var before = AppState.Clock;
        AppState.Clock = clock;
        Assert.Equal("00:00:00.00", EasyStopwatch.StopStopwatch());
        EasyStopwatch.StartStopwatch();
        clock.Elapsed = new TimeSpan(0, 1, 2, 3, 456);
        var log = new LogWatch();
        EasyStopwatch.StartStopwatch();
        Assert.Equal(["CAN'T START STOPWATCH AS ITS ALREADY RUNNING"], log.End());
        Assert.Equal("01:02:03.45", EasyStopwatch.StopStopwatch());
        EasyStopwatch.StartStopwatch();
        clock.Elapsed += TimeSpan.FromHours(25);
        Assert.Equal("01:00:00.00", EasyStopwatch.StopStopwatch());
        AppState.Clock = before;
    }

    private static DateTime Date(string text) => DateTime.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    private sealed class HandClock : TimeProvider
    {
        public TimeSpan Elapsed { get; set; }

        public override long TimestampFrequency => TimeSpan.TicksPerSecond;

        public override long GetTimestamp() => Elapsed.Ticks;
    }
}

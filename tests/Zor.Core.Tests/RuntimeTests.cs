namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public class RuntimeTests
{
    [Fact]
    public void ObjectsComeFromTheConstructorThatFits()
    {
        Assert.IsType<List<int>>(InstanceFactory.CreateInstance(typeof(List<int>)));
        Assert.Equal(7, ((List<int>)InstanceFactory.CreateInstance(typeof(List<int>), 7)).Capacity);
        Assert.Equal("xxx", InstanceFactory.CreateInstance(typeof(string), ['x', 3]));
        Assert.Equal(new DateTime(2024, 2, 3), InstanceFactory.CreateInstance(typeof(DateTime), 2024, 2, 3));
        Assert.Throws<MissingMethodException>(() => InstanceFactory.CreateInstance(typeof(List<int>), "no"));
    }

    [Fact]
    public void WaitingIsRefusedOnTheInterfaceThread()
    {
        var before = SynchronizationContext.Current;
        try
        {
            SynchronizationContext.SetSynchronizationContext(new SynchronizationContext());
            Assert.Throws<InvalidOperationException>(() => AsyncHelper.RunSync(() => Task.FromResult(1)));
            SynchronizationContext.SetSynchronizationContext(null);
            Assert.Equal(
                5,
                AsyncHelper.RunSync(async () =>
                {
                    await Task.Yield();
                    return 5;
                })
            );
            Assert.Throws<FormatException>(() => AsyncHelper.RunSync(() => Task.FromException(new FormatException())));
        }
        finally
        {
            SynchronizationContext.SetSynchronizationContext(before);
        }
    }

    [Fact]
    public void WholeObjectsFitIntoASetting()
    {
        Assert.Null(StoredSettingSerializer.Load<AverageValue>("test-object"));
        StoredSettingSerializer.Save("test-object", new AverageValue { Total = 1.5f, Counter = 3 });
        Assert.Equal(0.5f, StoredSettingSerializer.Load<AverageValue>("test-object")!.Calculate);
        Settings.SetString("test-object", "{ half");
        var log = new LogWatch();
        Assert.Null(StoredSettingSerializer.Load<AverageValue>("test-object"));
        Assert.Single(log.End());
        Settings.DeleteKey("test-object");
    }

    [Fact]
    public void AveragesAndBoundsRun()
    {
        var average = new AverageValue();
        average.Add(0);
        average.Add(3);
        Assert.Equal((1.5f, 1), (average.Calculate, average.Counter0));
        average.RemoveOne(3);
        Assert.Equal((0f, 1, 1), (average.Calculate, average.Counter, average.Counter0));

        var range = new MinMaxAvgValue();
        Assert.Equal((true, false), (range.IsInRange(0), range.IsInRange(1)));
        range.AddValue(-2);
        Assert.Equal((-2, 0), (range.MinValue, range.MaxValue));
        range.Initialise(20, 30, 25.5f);
        Assert.Equal((true, false), (range.IsInRange(30), range.IsInRange(31)));

        Assert.Equal("Min must be less than Max", Assert.Throws<ArgumentException>(() => MathZor.Clamp(1, 10, 0)).Message);
        Assert.Equal((100, 5, 1f), (MathZor.Clamp(150, 0, 100), MathZor.Clamp(5, 5, 5), MathZor.Clamp(float.NaN, 1f, 2f)));
        Assert.Equal(
            "16:9 20:9 0:0",
            string.Join(' ', new[] { 1920, 2400, 1080 }.Zip([1080, 1080, 0], AspectRatioCalculator.GetAspectRatio))
        );
    }

    [Fact]
    public void OnlyTheFirstLastingObjectStays()
    {
        var (first, second) = (new Lasting(), new Lasting());
        first.Awake();
        second.Awake();
        first.Awake();
        Assert.Equal((first, false, true), (Lasting.Instance, first.Destroyed, second.Destroyed));

        var single = Single.Instance;
        Assert.Same(single, Single.Instance);
        single!.OnDestroy();
        Assert.Null(Single.Instance);
    }

    private sealed class Lasting : DontDestroySingleton<Lasting>
    {
        public bool Destroyed { get; private set; }

        protected override void OnDestroy() => Destroyed = true;
    }

    private sealed class Single : Singleton<Single>;
}

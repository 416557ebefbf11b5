using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>A small game in which time counts: a rock comes every second, and the boat has one heart.</summary>
public sealed class SmallGameTests
{
    private const float FirstLook = 1.5f, Lasts = 5;

    private Boat boat = null!;

    [Fact]
    public void WhoGoesOnAfterALossKeepsHisTimeAndCantBeHurtAtOnce()
    {
        using var level = new LevelStage(Launch);
        boat.Restart();
        level.Hand.Wait(FirstLook + 1.5f);
        Assert.Equal(["lost"], level.Log);
        var way = boat.Way!.Value;
        level.Hand.Wait(10);
        Assert.Equal(way, boat.Way.Value);

        boat.GoOn();
        level.Hand.Wait(0.9f);
        Assert.Equal(["lost"], level.Log);
        boat.Steers = true;
        level.Hand.Wait(Lasts);
        Assert.Equal(["lost", "won"], level.Log);
        Assert.True(level.Has("Across"));
    }

    [Fact]
    public void WhoTriesAgainKeepsSomeOfTheWayAndWhoStartsOverDoesnt()
    {
        using var level = new LevelStage(Launch);
        boat.Restart();
        level.Hand.Wait(FirstLook + 1.5f);
        Assert.Equal(["lost"], level.Log);
        boat.Restart();
        Assert.Equal(Boat.Reached / Lasts, boat.Way!.Value);
        boat.Restart();
        Assert.Equal(0, boat.Way.Value);
    }

    [Fact]
    public void WithoutHeartsTheNewsreelMakesItSlower()
    {
        using var level = new LevelStage(Launch);
        boat.Hearts.Clear();
        boat.Restart();
        level.Hand.Wait(FirstLook + 1.5f);
        Assert.Equal(["lost"], level.Log);
        var way = boat.Way!.Value;
        boat.Steers = true;
        boat.GoOnWithAll();
        level.Hand.Wait(2);
        Assert.InRange(boat.Way.Value - way, 1.2f / Lasts, 1.6f / Lasts);
    }

    private void Launch(LevelStage stage)
    {
        boat = LevelStage.Empty(stage.Background, "boat").Add<Boat>();
        boat.Hearts.Add(LevelStage.Empty(boat.Object, "heart").Add<Image>());
        boat.Way = LevelStage.Empty(boat.Object, "way").Add<ProgressBar>();
        boat.Lost.Add(() => stage.Log.Add("lost"));
        boat.Completed.Add(() => stage.Log.Add("won"));
    }

    private sealed class Boat : SmallGame
    {
        public const float Reached = 0.5f;

        public bool Steers;

        public Boat() => (Marker, Seconds, Delay) = ("Across", Lasts, 0.5f);

        protected override float Kept => Reached;

        protected override void Begin() => Later(1, Rock);

        protected override void Play(float seconds) { }

        private void Rock()
        {
            Later(1, Rock);
            if (!Steers)
                Hurt();
        }
    }
}

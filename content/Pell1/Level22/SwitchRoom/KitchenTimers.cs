using System.Globalization;
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Solving timers = null!;

    /// <summary>Five kitchen timers guard the key of the boat.</summary>
    private void AtKitchenTimers()
    {
        var glass = ZoomShot(22, switches.Area("kitchen timers", SwitchVault.TimersAt), TimerShelf.Ground);
        var key = glass.Collectable(BoatKey, TimerShelf.Key).Hidden();
        var door = glass.Part(TimerShelf.Door);
        switches.BehindFromAfar(door, SKRectI.Create(40, 30, 1180, 800), SKRectI.Create(1118, 396, 194, 150), things: key);
        timers = Lock(9, glass, new TimersBoard(), script.TimersHaveRung, tips: 18).Refuses("Pell_L22_Ringing");
        StepsIn(23, glass).Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Show(key).Vanish(door, 0.1f, 0.8f)).Hides(timers);
    }
}

/// <summary>Which one rings first? A red wedge shows how many minutes are left.</summary>
public sealed class TimersBoard() : InOrder(LevelManager_22.TimersBoardSolved, [1, 3, 0, 4, 2], [.. KitchenTimer.All.Select((timer, i) => (timer.Name, TimerShelf.PlaceOf(i)))], 190);

/// <summary>One of those that guard the key, and how long it will still do so.</summary>
internal sealed record KitchenTimer(string Name, int Minutes, Action<Clay> Body)
{
    public static KitchenTimer[] All { get; } =
    [
        new("egg", 20, c =>
        {
            Material shell = Glaze(new(240, 222, 190));
            c.Ball(shell, new(0, -9, 0), new Vector3(7.4f, 9, 7));
            for (var i = 0; i < 9; i++)
                c.Ball(Crust, c.Skin(new(0, -9, 0), new(MathF.Sin(i * 2.4f), -0.9f + i * 0.1f, 0.6f)), 0.4f);
        }),
        new("hen", 5, c =>
        {
            Material white = Glaze(new(238, 234, 226)), comb = Glaze(new(222, 62, 58));
            c.Ball(white, new(0, -7, 0), new Vector3(8, 7, 7));
            c.Ball(white, new(0, -15, 1), new Vector3(4, 4.4f, 4), join: 2.4f);
            for (var i = 0; i < 3; i++)
                c.Ball(comb, new(i * 1.9f - 1.9f, -19.6f - i % 2, 1), new Vector3(1.2f, 1.7f, 1.2f));
            c.Rod(Glaze(new(244, 170, 60)), 1.2f, 0.2f, 0, new(0, -15, 4.6f), new(0, -14.2f, 7.4f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(AnimalParts.Black, new(side * 1.7f, -16.2f, 4.3f), 0.6f);
                c.Ball(white.Lit(-0.1f), new(side * 7.8f, -7.6f, 0), new Vector3(1.6f, 4, 4));
            }
        }),
        new("tomato", 40, c =>
        {
            c.Ball(Glaze(new(216, 58, 48)), new(0, -7.6f, 0), new Vector3(8.8f, 7.6f, 7.6f));
            for (var i = 0; i < 5; i++)
                using (c.At(0, -14.6f, 0, i * 72))
                    c.Rod(Green, 1, 0.3f, 0, new(0, 0, 0), new(0, 0.4f, 4.8f));
            c.Bend(Green, 0.8f, 0.7f, 0, new(0, -14.4f, 0), new(0.6f, -17, 0), new(2, -18, 0));
        }),
        new("pot", 10, c =>
        {
            Material blue = Glaze(new(70, 120, 196));
            c.Turned(blue, "M0 0L7.2 0L7.6 -1L7.6 -12L0 -12Z", 0.5f);
            c.Hoop(White, -12, 7.6f, 0.7f);
            c.Turned(blue.Lit(0.1f), "M0 -12L7.2 -12C6 -14.6 3 -15.4 0 -15.6Z", 0.4f);
            c.Ball(White, new(0, -16.6f, 0), 1.3f);
            foreach (var side in AnimalParts.Sides)
                c.Bend(White, 0.8f, 0.8f, 0, new(side * 7.4f, -9.6f, 0), new(side * 10.2f, -9.4f, 0), new(side * 10, -6.4f, 0), new(side * 7.4f, -6.6f, 0));
        }),
        new("lemon", 30, c =>
        {
            Material peel = Glaze(new(246, 206, 62));
            c.Ball(peel, new(0, -8.4f, 0), new Vector3(7.6f, 8.2f, 7));
            c.Ball(peel, new(0, -16.6f, 0), new Vector3(2.2f, 2.2f, 2.2f), join: 2.4f);
            c.Leaf(Green, new(1, -17, 0), 5, roll: 60);
        }),
    ];

    /// <summary>About 17 wide and 18 high. On its belly the time runs out.</summary>
    public Sculpture Look { get; } = new(c =>
    {
        Body(c);
        using var dial = c.At(0, -7.4f, c.Skin(new(0, -7.4f, 0), Vector3.UnitZ).Z + 0.3f);
        using (c.At(0, 0, 0, 0, 90))
            c.Turned(White.Lit(0.06f), "M0 -0.8L5 -0.8L5 0.6L0 0.6Z", 0.2f);
        c.Ring(Brass, new(0, 0, 0.4f), 5.1f, 0.5f);
        using (c.At(0, 0, 0.9f))
            c.Cut(Glaze(new(222, 44, 42)), Wedge(Minutes), 0.7f, 0.1f);
        for (var i = 0; i < 12; i++)
            c.Ball(Dark, new(MathF.Sin(i * MathF.Tau / 12) * 4.2f, -MathF.Cos(i * MathF.Tau / 12) * 4.2f, 1), i % 3 == 0 ? 0.4f : 0.24f);
        c.Ball(Brass, new(0, 0, 1.3f), 0.8f);
    });

    /// <summary>An hour would be the whole dial.</summary>
    private static string Wedge(int minutes) => "M0 0" + string.Concat(Enumerable.Range(0, minutes + 1).Select(minute =>
    {
        var (sin, cos) = MathF.SinCos(minute * MathF.Tau / 60);
        return string.Create(CultureInfo.InvariantCulture, $"L{sin * 3.7f:0.00} {-cos * 3.7f:0.00}");
    })) + "Z";
}

/// <summary>A case with two boards. Below the timers there is a little door, and it listens to them.</summary>
internal sealed class TimerShelf() : SwitchView(1210, 460, Unit, above: 3, far: 330)
{
    private const float Unit = 12.4f, Upper = 2, Lower = 30;

    private static readonly TimerShelf View = new();
    public static Painting Ground { get; } = View.Background("timers-near");
    public static Painting Key { get; } = View.Part("boats-key");
    public static Painting Door { get; } = View.Part("little-door");

    /// <summary>In pixels of the close-up.</summary>
    public static SKPoint PlaceOf(int timer) => new(CloseUp.Width / 2f + (timer - 2) * 17.6f * Unit, CloseUp.Height / 2f + (Upper - 10) * Unit);

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(SwitchClay.Wood, new(0, 1, -8), new(99, 66, 30), 4, 2.4f);
            c.Block(SwitchClay.Enamel.Lit(-0.24f), new(0, 1, -20), new(94, 60, 2), 0.6f);
            c.Block(SwitchClay.Wood.Lit(0.1f), new(0, Upper + 1.4f, -6), new(94, 2.8f, 26), 0.8f);
            foreach (var (i, timer) in KitchenTimer.All.Index())
                using (c.At((i - 2) * 17.6f, Upper, -2, scale: 0.96f))
                    c.Put(timer.Look);
            c.Block(SwitchClay.Wood.Lit(-0.1f), new(0, 17.4f, -6), new(31, 26, 22), 1.6f);                    // the little safe between the boards
            c.Block(SwitchClay.Enamel.Lit(-0.5f), new(0, 17.4f, 0), new(24, 20, 18), 1, cut: true);
            c.Block(SwitchClay.Enamel, new(0, -24.6f, 2), new(84, 9, 2), 2);
            c.Raise(SwitchClay.Ivory, "IT OPENS WHEN ALL HAVE RUNG", new(0, -22.8f, 3), 5, 0.6f);
        });
        set.Put(Finds.Honey, -36, Lower + 1, -8, 20, scale: 0.9f);
        set.Put(Finds.Egg, -24, Lower + 1, -6, -16, scale: 0.9f);
        set.Put(Finds.Salt, 25, Lower + 1, -8, 20, scale: 0.9f);
        set.Put(Finds.EggCup, 38, Lower + 1, -6, -16, scale: 0.9f);
        set.Apart("boats-key", SwitchFinds.BoatKey, 0, 27, -2, 12, scale: 0.86f);
        set.Apart("little-door", new(c =>
        {
            c.Block(SwitchClay.Enamel.Lit(0.1f), new(0, 17.4f, 6), new(26, 22, 2), 1.4f);
            c.Sign(SwitchClay.Ivory, "anchor", new(0, 16.8f, 7), 12, 0.7f);
            c.Ball(Brass, new(9.4f, 17.4f, 7.6f), 1.2f);
        }), 0, 0, 0);
    }
}

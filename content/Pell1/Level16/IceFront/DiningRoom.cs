using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private Place eight = null!;

    private void AtDiningRoom()
    {
        var window = ZoomShot(7, front.Area("dining-room window", 916, 394, 150, 150), DiningRoom.Ground);
        window.Area("nobody at the table", DiningRoom.Eating.Area).Says(Line(75));
        eight = window.Group("eight at the table");
        window.Greets(Line(1), of: eight).Greets(Line(75));
        var (waving, eating) = (eight.Part(DiningRoom.Waving).Touchable().Says(Line(2)).Hidden(), eight.Part(DiningRoom.Eating));
        StepsIn(1, window).Click(eating).Sounds(InterfaceSounds.WoodKnock).Plays(1.2f, clip => clip.At(0.3f, Sound(InterfaceSounds.WoodKnock).Play).Show(waving, 0.7f).Hide(eating, 0.7f).At(0.8f, Sound(StationSounds.Spoons).Play));
        eating.Clicked.Says(Line(2));
    }
}

/// <summary>Through a round window: eight people at soup. Over their heads hangs what to do in case of smoke.</summary>
internal sealed class DiningRoom() : SmallSet(StationLight.Corridor, centimetre: 5.6f, above: 3, far: 230)
{
    private static readonly DiningRoom View = new();
    public static Painting Ground { get; } = View.Background("dining-room");
    public static Painting Eating { get; } = View.Part("eight-at-soup");
    public static Painting Waving { get; } = View.Part("eight-wave-their-spoons");

    protected override void Behind(Painter p) => p.Fill(Whole, new(236, 196, 128), 0);

    /// <summary>They take it along wherever they go.</summary>
    private static void Soup(Clay c, float table)
    {
        for (var i = 0; i < Crew.Count; i++)
            using (c.At(i * 20 - 70, table, -46, i * 50, scale: 0.8f))
                c.Put(Finds.Soup);
        using (c.At(0, table, -70, scale: 2))
            c.Put(Finds.Pot);
    }

    protected override void Build(Set set)
    {
        const float table = 44;
        set.Reach = 18;
        set.Shape(c =>
        {
            c.Block(new(new(226, 186, 126), Grain.Wood, 1.4f, 0.5f), new(0, 0, -176), new(420, 300, 6), 1);
            for (var i = -9; i <= 9; i++)
                c.Rod(new(new(196, 150, 96), Grain.Wood), 0.7f, 0.7f, 0, new(i * 20, -140, -172.6f), new(i * 20, 100, -172.6f));
            Notice(c, -62, Smoke);
            Notice(c, 0, Walkers);
            Notice(c, 62, Flag);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Glaze(Red), 2.4f, 0.8f, 0, new(side * 31 - 6, -62, -168), new(side * 31 + 5, -62, -168));
            c.Block(StationLight.Honey, new(0, table + 3, -62), new(300, 6, 60), 2);
        });
        foreach (var (name, areWaving) in new[] { ("eight-at-soup", false), ("eight-wave-their-spoons", true) })
            set.Apart(name, new(c =>
            {
                Eight(c, table, areWaving);
                Soup(c, table);
            }), 0, 0, 0);
        // The wall, and the frame of the window.
        set.Shape(c =>
        {
            c.Block(IceClay.Hull, new(0, 0, 4), new(320, 240, 10), 1);
            using (c.At(0, 0, 4, 0, 90))
                c.Turned(IceClay.Hull, "M0 -20L64 -20L64 20L0 20Z", cut: true);
        });
        set.Shape(c =>
        {
            c.Ring(IceClay.Stripe, new(0, 0, 10), 67, 5.4f);
            for (var i = 0; i < 12; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 12);
                c.Ball(Brass, new(sin * 67, cos * 67, 15.4f), 2.2f);
            }
            IceClay.Snow(c, 0, 66, 16, 50, 6, 7);
            foreach (var x in new[] { -98f, 98 })
                for (var i = 0; i < 9; i++)
                    c.Ball(IceClay.Hull.Lit(0.16f), new(x, i * 19 - 76, 9.4f), 2);
        });
    }

    private static float Seat(int number) => number * 17 - 59.5f;

    private static void Eight(Clay c, float table, bool areWaving)
    {
        for (var i = 0; i < Crew.Count; i++)
        {
            var pose = Pose.Sitting with
            {
                IsLeaning = false, Lean = areWaving ? 0 : 5, Look = areWaving ? 0 : i * 4 - 14, Nod = areWaving ? -3 : 5, Tilt = i % 3 * 4 - 4, LeftHand = new(-9, -84, areWaving && i % 2 == 1 ? 13 : 30), Grip = 0.8f,
                RightHand = areWaving ? new(17, -132 - i % 3 * 5, 20) : new(14, -84, 31), Face = areWaving ? Feeling.Glad : Feeling.Calm,
            };
            using (c.At(Seat(i), table + 60 - i % 2 * 19, -104 - i % 2 * 26, scale: 0.82f))
            {
                c.Put(new(body =>
                {
                    body.Put(Crew.Of(i).In(pose, (spoon, held) =>
                    {
                        var hand = held.Fist(1);
                        spoon.Rod(Steel.Lit(0.2f), 1, 1, 0, hand + new Vector3(0, 5, 1), hand - new Vector3(areWaving ? -5 : 3, 12, -2));
                        spoon.Ball(Steel.Lit(0.2f), hand - new Vector3(areWaving ? -6 : 4, 16, -2), new Vector3(4, 5.6f, 1.8f));
                    }));
                    body.CutBelow(-64);
                }));
            }
        }
    }

    private static void Notice(Clay c, float x, Action<Clay> picture)
    {
        using var there = c.At(x, -58, -171);
        c.Block(Glaze(new(240, 232, 212)), default, new(50, 44, 2), 1);
        c.Block(Glaze(Red), new(0, -20.6f, 0.6f), new(50, 4, 2), 0.6f);
        using (c.At(0, 0, 1.4f))
            picture(c);
    }

    private static readonly Material ink = Glaze(new(58, 70, 108));

    /// <summary>A house, as it is drawn on signs. Its chimney smokes.</summary>
    internal static void Smoke(Clay c)
    {
        c.Block(ink, new(0, 10, 0), new(28, 13, 1.4f), 1);
        c.Cut(ink, "M-17 4L0 -3L17 4Z", 1.4f, 0.3f);
        c.Block(ink, new(8, -2, 0), new(5, 8, 1.4f), 0.3f);
        HutClay.DrawnSmoke(c, new(8, -7, 0), 1.5f);
    }

    private static void Walkers(Clay c)
    {
        for (var i = -1; i <= 1; i++)
            using (c.At(i * 14, 2, 0))
            {
                c.Ball(ink, new(0, -13, 0), new Vector3(3, 3, 1));
                c.Rod(ink, 1.7f, 1.5f, 0, new(0, -9, 0), new(0, 3, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(ink, 1.3f, 1.1f, 0, new(0, 3, 0), new(side * 5, 13, 0));
                foreach (var side in new[] { -1, 1 })
                    c.Rod(ink, 1.1f, 0.9f, 0, new(0, -8, 0), new(side * 4.4f, -4, 0), new(side * 5.4f, 1, 0));
            }
    }

    private static void Flag(Clay c)
    {
        c.Rod(ink, 1, 1, 0, new(-4, 16, 0), new(-4, -15, 0));
        c.Cut(Glaze(Red), "M-3 -15L13 -13L13 -4L-3 -5Z", 1.2f, 0.3f);
        foreach (var x in new[] { -15f, 4, 13 })
        {
            c.Ball(ink, new(x, 5, 0), new Vector3(2.6f, 2.6f, 1));
            c.Rod(ink, 1.8f, 2.4f, 0, new(x, 9, 0), new(x, 16, 0));
        }
    }
}

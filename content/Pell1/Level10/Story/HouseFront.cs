using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>A wet street, a narrow house with one yellow window, and a hedge. The car has been waiting since the soup.</summary>
internal sealed class HouseFront : Room
{
    private static readonly HouseFront View = new();
    public static Painting Ground { get; } = View.Background("pension-front");
    public static IReadOnlyList<Painting> Velmira { get; } =
        [View.Part("front-velmira-0"), View.Part("front-velmira-1"), View.Part("front-velmira-2")];
    public static Painting Suitcase { get; } = View.Part("front-suitcase");
    public static Painting DoorOpen { get; } = View.Part("front-door-open");
    public static Painting DoorShut { get; } = View.Part("front-door-shut");
    public static Painting Bowler { get; } = View.Part("front-bowler");
    public static Painting Hedge { get; } = View.Part("front-hedge");
    public static IReadOnlyList<Painting> Waiter { get; } =
        [View.Part("front-waiter-0"), View.Part("front-waiter-1"), View.Part("front-waiter-2")];

    private static readonly SKRect Door = new(1160, 600, 1300, 860);

    /// <summary>Everybody else in the street is asleep.</summary>
    internal static void Neighbour(Painter p, float x, float width, float top)
    {
        p.Shape(new SKRect(x, top, x + width, 860), new(new(44, 54, 104), Grain.Plaster));
        p.Form($"M{x - 24} {top + 6}L{x + width / 2} {top - 120}L{x + width + 24} {top + 6}Z",
            new(new(30, 36, 80), Grain.Stone), 3);
        for (var i = 0; i < 6; i++)
            p.Fill(Paths.Rect(x + width * 0.18f + i % 2 * width * 0.4f, top + 50 + i / 2 * 130, width * 0.2f, 80),
                new(28, 36, 84));
    }

    private static void FrontDoor(Painter p) => p.Door(Door, PensionLight.Navy.Lit(0.1f), panels: 2);

    private static readonly SKColor Lamp = new(255, 206, 112);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(16, 20, 78), Contrast: 0.26f, Bloom: 0.6f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 116, 176), new(92, 100, 156));
        s.Lamp(1230, 620, 300, Lamp, 0.9f, reach: 520, size: 60);
        s.OnBack(p =>
        {
            var all = SKRect.Create(1920, 1080);
            p.Blend(all, new(22, 30, 88), new(48, 60, 124), new(62, 72, 130));
            foreach (var (x, width, top) in new[] { (-40f, 330f, 330f), (300, 260, 250), (590, 330, 380),
                (1500, 280, 300), (1760, 260, 360) })
                Neighbour(p, x, width, top);
            // The Pension Aurora: narrow, mustard, and one window awake.
            p.Form(new SKRect(990, 130, 1450, 872), PensionLight.Mustard.Of(new(214, 150, 60)), 5);
            p.Form("M950 140L1220 -50L1490 140Z", PensionLight.Navy, 6, 10);
            for (var i = 0; i < 4; i++)
            {
                var window = Paths.Rect(1060 + i % 2 * 210, 190 + i / 2 * 190, 110, 130);
                p.Form(window.Shrink(-14), PensionLight.Navy, 5);
                p.Blend(window, i == 1 ? new SKColor(255, 226, 150) : new(30, 40, 90),
                    i == 1 ? new SKColor(250, 178, 84) : new(44, 56, 112));
                if (i == 1)
                {
                    p.Shining(Paths.Box(window));
                    p.Later(q => q.Glow(window.MidX, window.MidY, 240, Lamp, 0.6f));
                }
                p.Line(window.MidX, window.Top, window.MidX, window.Bottom, PensionLight.Navy.Color, 7);
                p.Line(window.Left, window.MidY, window.Right, window.MidY, PensionLight.Navy.Color, 7);
            }
            FrontDoor(p);
            p.Form("M1140 560C1140 536 1320 536 1320 560L1310 574L1150 574Z", Material.Brass, 4, 5);
            p.Later(q => q.Glow(1230, 600, 210, Lamp, 0.7f));
            p.Form(new SKRect(1100, 856, 1360, 900), Material.Granite.Of(new(150, 150, 170)), 5);
            p.Blend(new SKRect(0, 890, 1920, 1080), new(64, 74, 128), new(34, 42, 92));
            p.Blend(new SKRect(1040, 892, 1420, 1080), Lamp.Fade(0.36f), Lamp.Fade(0));
            p.Put(new Prop(Cars.Saloon(new(30, 34, 66))), 1676, 1010, 190);
            p.Later(q => q.Glow(1490, 960, 120, new(255, 230, 160), 0.8f));
            p.Rain(all);
        });
        s.Apart("front-door-open", p =>
        {
            p.Blend(Door, new(255, 214, 130), new(214, 122, 70));
            p.Fill(new SKRect(Door.Left, Door.Bottom - 40, Door.Right, Door.Bottom), new(150, 72, 60));
            p.Shining(Paths.Box(Door), 0.9f);
            p.Hollow(Door, 20);
            p.Form($"M{Door.Left} {Door.Top}L{Door.Left - 62} {Door.Top + 18}L{Door.Left - 62} {Door.Bottom + 22}L{Door.Left} {Door.Bottom}Z",
                PensionLight.Navy.Lit(0.16f), 4);
        });
        s.Apart("front-door-shut", FrontDoor);
        // From Mum, full of stamps. It goes in with her.
        s.Apart("front-suitcase", p => p.Put(Furnishings.Suitcase, 1340, 884, 96));
        foreach (var (step, pose) in Pose.Run.Index())
            s.Apart($"front-velmira-{step}", p => p.Put(Companions.VelmiraWithButton(pose).Seen(212), 1230, 1030, 306));
        // He rises behind the hedge, looks up, and sinks.
        s.Apart("front-bowler",
            p => p.Put(NightPeople.Burglar(Pose.Standing with { Look = 34, Nod = -14 }, (c, j) => c.CutBelow(j.Neck.Y + 26)),
            990, 880, 210, Footing.Free));
        s.Apart("front-hedge", p =>
        {
            using var hedge = Paths.Parse("M-40 1090L-40 900C60 850 160 880 240 856C340 820 440 868 520 850"
                + "C640 820 740 866 850 850C940 830 1040 850 1076 890C1090 960 1090 1020 1066 1090Z");
            p.Foliage(hedge, new(40, 84, 86), 26);
        });
        // One cup, no file.
        foreach (var step in Enumerable.Range(0, 3))
            s.Apart($"front-waiter-{step}",
                p => p.Put(NightPeople.Waiter(Pose.Run[step] with { Lean = 3, Wind = 6 }, PensionThings.FullCup).Seen(56),
                1300, 1046, 356));
    }
}

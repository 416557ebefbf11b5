/*
 * Paints the clearing with the cage, and each movable picture of bear, door and cloth. The static
 * paintings ask View for a part by name, and Build stands a sculpture under that same name; what
 * has no name gets no painting of its own. Light sets the lamps and the sky, Air the haze and
 * glow. Places are mostly given as points in the picture, which Lens turns into places on the
 * ground. TheBear and WalkOut show, hide and shift the parts.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level23.CageClay;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Blue under the firs, and one hard yellow lamp. In the middle something large under a cloth, like furniture in a house that is shut.</summary>
internal sealed class CageRoom() : WideSet(centimetre: 2, above: Above, far: Far)
{
    /// <summary>
    /// Above and Far go to the base class and to Lens alike. Level is the height of the ground;
    /// heights grow downwards, so what stands on it has smaller numbers.
    /// </summary>
    private const float Above = 5, Far = 1150, Level = 130;

    /// <summary>
    /// Points in the picture. Light, beam, glow and moths all follow Bulb, but the lamp itself is
    /// stood by its foot in Build, so move both together. WalkFrom is the one spot for both steps
    /// and the look back.
    /// </summary>
    private static readonly SKPoint Bulb = new(436, 344), WalkFrom = new(800, 950);

    /// <summary>
    /// Has to agree with the numbers given to the base class, or things would stand beside the
    /// places meant for them. The centimetre is written out in both.
    /// </summary>
    private static StageLens Lens => new(Centimetre: 2, Above, Far, Level);

    /// <summary>
    /// Comes before the paintings, whose initialisers run after it in this order and would
    /// otherwise find null.
    /// </summary>
    private static readonly CageRoom View = new();
    public static Painting Ground { get; } = View.Background("cage");
    public static Painting Winter { get; } = View.Part("winter-on-the-cage");
    public static Painting BearFromBehind { get; } = View.Part("bear-leans-on-the-door");
    public static Painting BearHasRoom { get; } = View.Part("bear-has-room");
    public static Painting Door { get; } = View.Part("cage-door");
    public static Painting DoorAjar { get; } = View.Part("cage-door-ajar");
    public static Painting DoorHalfOpen { get; } = View.Part("cage-door-half-open");
    public static Painting OpenDoor { get; } = View.Part("cage-door-open");
    public static Painting BearComesOut { get; } = View.Part("bear-comes-out");
    public static Painting BearStretches { get; } = View.Part("bear-stretches");
    /// <summary>
    /// The index is the step: Build names these two by the number of its loop.
    /// </summary>
    public static Painting[] BearWalks { get; } = [View.Part("bear-walks-0"), View.Part("bear-walks-1")];
    public static Painting BearLooksBack { get; } = View.Part("bear-looks-back");
    /// <summary>
    /// Touch area for both the bear's back and the door. They can share it because the second
    /// scratch hides one and shows the other.
    /// </summary>
    public static readonly SKRectI CageAt = SKRectI.Create(676, 270, 576, 540);

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 84), Contrast: 0.22f, Bloom: 0.56f, Corners: 0.24f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(136, 160, 226), new(118, 132, 196));
        // The yellow lamp reaches 1300 and so leaves the edges to the night. The blue one is far
        // outside the picture and reaches 12000, which spreads its weak light over everything.
        s.Lamp(Bulb.X, Bulb.Y, 560, new(255, 200, 96), 5, reach: 1300, size: 60);
        s.Lamp(4200, -2600, 900, new(132, 160, 255), 0.34f, reach: 12000, size: 400);
        s.OnBack(p =>
        {
            p.Blend(new SKRect(0, 0, 1920, 760), new(34, 52, 122), new(58, 88, 156), new(92, 128, 174));
            p.Stars(new SKRect(700, 0, 1300, 260), 40, p.Dice(Whole));
            p.Later(q => q.Moon(1326, 236, 44, new(150, 180, 255, 150)));
            // The paler firs come first, so that the darker row covers them and seems nearer.
            p.Firs(-40, 1960, 640, 560, new(36, 58, 112), p.Dice(new SKRect(0, 0, 10, 10)));
            p.Firs(-40, 1960, 690, 470, new(26, 44, 92), p.Dice(new SKRect(0, 0, 20, 10)));
            Lit(p, Whole, 0.96f);
            p.Later(q => q.SoftFill(Paths.Box(new SKRect(-60, 560, 1980, 660)), new SKColor(150, 190, 246).Fade(0.4f), 44));           // mist between the trunks
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 34;
        set.Shape(Needles);
        foreach (var (i, (px, py, scale)) in new[] { (560f, 660f, 2f), (700, 640, 1.8f), (1240, 640, 1.9f), (1400, 650, 2.2f), (1600, 670, 2.1f), (1760, 700, 2.4f), (60, 690, 2.1f), (1960, 860, 2.8f) }.Index())
            Lens.Stand(set, CliffClay.Fir(i), px, py, i * 24, scale);
        // A far row of small firs. The remainders break its evenness: tree 4 is at 190 + 640 + 30
        // = 860, height 618, scale 1.24.
        for (var i = 0; i < 11; i++)
            Lens.Stand(set, CliffClay.Fir(i), 190 + i * 160 + i % 3 * 30, 618 + i % 2 * 8, i * 40, 1 + i % 3 * 0.24f);
        // The turn comes from the place, between -20 and 20: 300 gives 0, 330 gives -10 and 1268
        // gives 8.
        foreach (var (x, y, size) in new[] { (300f, 896f, 1.1f), (330, 884, 0.8f), (1268, 892, 1), (1730, 830, 1.3f) })
            Lens.Stand(set, CliffClay.RedOne, x, y, x % 40 - 20, size);
        Lens.Stand(set, CageClay.Lamp, 400, 720, 20);
        // Cage, bears inside, doors, cloth and comforts all use this scale with the same point and
        // turn. Change one and you must change all, or they no longer fit into each other.
        const float large = 1.28f;
        Lens.Stand(set, Cage, 990, 780, -8, large);
        foreach (var (name, pose, turn) in new[] { ("bear-leans-on-the-door", CageClay.Leans, 180f), ("bear-has-room", Bear.Waiting with { Turn = -10, Face = new(Smile: 1) }, 0) })
            Lens.Stand(set, new(c =>
            {
                // Lifts him from the ground onto the floor of the cage. The one who leans is
                // turned round and stands 34 towards the door; the other stays near the middle.
                using (c.At(0, -CageClay.Floor, turn > 0 ? 34 : -4, turn))
                    c.Put(Bear.In(pose));
            }), 990, 780, -8, large, name);
        Lens.Stand(set, CageClay.Door(), 990, 780, -8, large, "cage-door");
        // The angles 15, 66 and 118 are the three frames that WalkOut plays; the shut door above
        // is 0.
        Lens.Stand(set, CageClay.Door(15), 990, 780, -8, large, "cage-door-ajar");
        Lens.Stand(set, CageClay.Door(66), 990, 780, -8, large, "cage-door-half-open");
        Lens.Stand(set, CageClay.Door(118), 990, 780, -8, large, "cage-door-open");
        // From here he comes nearer, lower in the picture each time: 874, 920, then 950 where he
        // starts to walk.
        Lens.Stand(set, Bear.In(CageClay.Stoops), 1000, 874, 6, large, "bear-comes-out");
        Lens.Stand(set, Bear.In(CageClay.Stretches), 1000, 920, 0, large, "bear-stretches");
        // Both steps are painted on one spot. WalkOut shifts the pictures, so the way he goes is
        // not to be found here.
        for (var step = 0; step < 2; step++)
            Lens.Stand(set, Bear.In(CageClay.Walks(step)), WalkFrom.X, WalkFrom.Y, -62, large, $"bear-walks-{step}");
        Lens.Stand(set, Bear.In(CageClay.LooksBack), WalkFrom.X, WalkFrom.Y, -62, large, "bear-looks-back");
        Lens.Stand(set, CageClay.Winter, 990, 780, -8, large, "winter-on-the-cage");
        Lens.Stand(set, new(c =>
        {
            c.Put(Table);
            // -73 is the top of the table: its boards are 4 thick around -71.
            foreach (var (x, z) in new[] { (-36f, -14f), (30, -17) })
                using (c.At(x, -73, z, 40, 0, 0, 1.3f))
                    c.Put(TinMug);
            using (c.At(-20, -73, 14))
                c.Put(PlayingCards);
            using (c.At(42, -73, 12))
                c.Put(LitLantern);
        }), 540, 830, 12, 1.1f);
        Lens.Stand(set, Critter.Rabbit.SittingAnd(look: 30), 1150, 896, 146, 1.3f);                // he would like the cage, too
        Lens.Stand(set, CageClay.Comforts, 990, 780, -8, large);
        Heap(set);
        foreach (var (i, (x, y, size)) in new[] { (250f, 880f, 44f), (720, 880, 26), (1240, 870, 30), (1820, 940, 60), (1690, 780, 40), (690, 760, 30), (130, 1080, 62), (330, 646, 30), (470, 640, 26), (640, 644, 32), (1300, 650, 34), (1420, 644, 28), (1560, 652, 34), (240, 652, 26) }.Index())
            Lens.Stand(set, CliffClay.Bracken(size, i), x, y, i * 30);
    }

    /// <summary>All that the catchers thought they might need against a bear.</summary>
    private static void Heap(Set set)
    {
        foreach (var (thing, x, y, turn, roll, scale) in new (Sculpture, float, float, float, float, float)[]
        {
            (Furniture.Crate.Body, 1450, 800, 14, 0, 1.15f), (Finds.Skis, 1330, 806, 10, -9, 2.6f), (Finds.Sled, 1570, 836, -34, 0, 2.3f), (Finds.Suitcase, 1374, 856, 24, 0, 2.2f), (Finds.Umbrella, 1640, 862, 0, 24, 2f),
            (Finds.Bucket, 1478, 884, 10, 0, 1.9f), (Finds.Boot, 1560, 896, 40, 0, 1.9f), (Finds.Tent, 1650, 800, -10, 0, 2.6f),
        })
        {
            // Put takes places on the ground, not in the picture, so the point is converted first
            // and the height given by hand. It also takes a roll, which skis and umbrella need to
            // lean.
            var (px, pz) = Lens.On(x, y);
            set.Put(thing, px, Level, pz, turn, 0, roll, scale);
        }
    }

    private static void Needles(Clay c)
    {
        // Three slabs from front to back, each wider than the last. The extra 14 of depth makes
        // neighbours overlap: the first ends at -67, the second begins at -53. Their middle is 30
        // below Level and they are 60 high, so the top is at Level.
        foreach (var (i, (from, to)) in new[] { (430f, -60f), (-60, -330), (-330, -640) }.Index())
            c.Block(CageClay.Ground, new(0, Level + 30, (from + to) / 2), new(1300 + i * 360, 60, from - to + 14), 0.05f, i == 0 ? 0 : 0.01f);
        c.Block(CageClay.Ground, new(0, Level + 30, 470), new(760, 60, 84), 0.05f, 0.01f);
        // Remainders of i * 0.618 and i * 0.367 scatter the humps without dice, so they fall alike
        // each time. Hump 1 lies at x = 0.618 * 1160 - 580, about 137, and z about -15.
        for (var i = 0; i < 46; i++)
            c.Ball(CageClay.Ground, new(i * 0.618f % 1 * 1160 - 580, Level + 3, i * 0.367f % 1 * 640 - 250), new Vector3(44 + i % 4 * 18, 5 + i % 3 * 2, 26), 1);
        for (var i = 0; i < 50; i++)
            c.Blush(CageClay.Ground, i % 2 == 0 ? new(128, 120, 92, 170) : new(64, 80, 104, 180), new(i * 0.7549f % 1 * 1080 - 540, Level, i * 0.5698f % 1 * 560 - 180), 30 + i % 3 * 12);
        // Trodden ways through the needles. The second starts at (760, 900), a corner of the
        // first, and so branches off it.
        foreach (var way in new[] { new[] { (100f, 760f), (260, 800), (460, 890), (760, 900), (1000, 850) }, [(760, 900), (1100, 930), (1420, 920)] })
            for (var i = 0; i < way.Length - 1; i++)
                for (var step = 0; step < 11; step++)
                {
                    // Divides each leg in the picture and only then goes to the ground, so the
                    // spots look evenly spaced. Step stops at 10 of 11, because the next leg
                    // begins with the end point.
                    var (x, z) = Lens.On(way[i].Item1 + (way[i + 1].Item1 - way[i].Item1) * step / 11, way[i].Item2 + (way[i + 1].Item2 - way[i].Item2) * step / 11);
                    c.Blush(CageClay.Ground, new(206, 176, 130, 200), new(x, Level, z), 20 + step % 3 * 3);
                }
        for (var i = 0; i < 46; i++)
        {
            // Of the 46 places each third one, from 0 on, gets a cone: 16 cones and 30 tufts of
            // grass.
            var (x, z) = Lens.On(170 + i * 0.618f % 1 * 1600 + i % 5 * 17, 740 + i * 0.7549f % 1 * 320);
            if (i % 3 > 0)
                CliffClay.Grass(c, new(x, Level, z), 8 + i % 4 * 4, i, 5 + i % 3);
            else
                c.Ball(new(new(146, 100, 74), Grain.Stone, 1, 0.9f), new(x, Level - 2, z), new Vector3(5, 3, 3));       // a cone
        }
    }

    protected override void Air(Scenery s) => s.InAir(p =>
    {
        // Two corners lie close to the bulb and three far off on the ground, which makes the beam
        // widen towards the cage.
        using var cone = Paths.Polygon(new(Bulb.X - 30, Bulb.Y + 6), new(Bulb.X + 36, Bulb.Y - 12), new(1330, 820), new(1240, 940), new(560, 1000));
        p.SoftFill(cone, new SKColor(255, 210, 110).Fade(0.13f), 22);
        p.Glow(170, 610, 210, new(255, 96, 84), 0.5f);           // there the sun still lies on the sea
        using (var pool = Paths.Oval(Paths.Rect(520, 800, 820, 170)))
            p.SoftFill(pool, new SKColor(255, 206, 110).Fade(0.46f), 46);
        p.Glow(Bulb.X, Bulb.Y, 230, new(255, 206, 100), 0.7f);
        var dice = p.Dice(Whole);
        for (var i = 0; i < 11; i++)         // moths
        {
            var (x, y, size) = (Bulb.X + dice.Between(-90, 90), Bulb.Y + dice.Between(-70, 90), dice.Between(3, 7));
            // Two triangles that meet in one point, the left and the right wing. Invariant keeps
            // the decimal points: in a culture that writes commas, the path would be read wrongly.
            using var wings = Paths.Parse(FormattableString.Invariant($"M{x} {y}L{x - size} {y - size}L{x - size * 0.7f} {y + size * 0.6f}ZM{x} {y}L{x + size} {y - size * 0.8f}L{x + size * 0.8f} {y + size * 0.5f}Z"));
            p.Fill(wings, new SKColor(255, 244, 206).Fade(0.9f));
        }
    });
}

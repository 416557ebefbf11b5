/*
 * Builds the place before the zoo as one set in three hours, and cuts from it what the scene
 * shows, hides or moves. The hour is fixed in the constructor and steers finish, light, set and
 * air. Build puts fixed things with Put and movable ones with Apart under a name; the static
 * properties fetch them by that name from the instance of the right hour. Evening has most of the
 * parts, Night its own, and Morning only a background with everything in place. Up is minus y, and
 * larger z is nearer to the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>How late it is before the zoo, whatever the lamps say.</summary>
internal enum Hour { Evening, Morning, Night }

/// <summary>A ticket house like a circus tent, an arch, and above it a sun of dark lamps. The other sun is going home; later this one comes up.</summary>
internal sealed class TicketOffice(Hour hour) : WideSet(centimetre: 1.9f, above: 5, far: 1200)
{
    /// <summary>How far below the middle of the picture the ground lies.</summary>
    public const float Ground0 = 176;

    /// <summary>
    /// Above the paintings, because these ask the instances as soon as they are initialised. A part
    /// must be fetched from the hour whose Build or Air sets it apart: the crates exist only at
    /// Night, the bus only in the Evening.
    /// </summary>
    private static readonly TicketOffice Evening = new(Hour.Evening), Morning = new(Hour.Morning), Night = new(Hour.Night);
    public static Painting Ground { get; } = Evening.Background("ticket-office");
    public static Painting Sunrise { get; } = Morning.Background("ticket-office-at-sunrise");
    public static Painting Awake { get; } = Evening.Part("tin-elephant-awake");
    public static Painting Asleep { get; } = Evening.Part("tin-elephant-asleep");
    public static Painting Leaves { get; } = Evening.Part("leaves-behind-the-railing");
    public static Painting LeavesWithinReach { get; } = Evening.Part("leaves-before-the-railing");
    public static Painting Flowers { get; } = Evening.Part("flowers-before-the-viewer");
    /// <summary>
    /// The index is the ring, with 0 in the middle and 3 at the ends of the rays. Build uses the
    /// same number in the name.
    /// </summary>
    public static Painting[] SunLit { get; } = [.. Enumerable.Range(0, SunOfLamps.Rings).Select(ring => Evening.Part($"sun-of-lamps-{ring}"))];

    // Who is there when the last bus goes.
    public static Painting LastBus { get; } = Evening.Part("last-bus");
    public static Painting Arrives { get; } = Evening.Part("velmira-arrives");
    public static Painting Sits { get; } = Evening.Part("velmira-on-the-bench");
    public static Painting Purse { get; } = Evening.Part("purse-on-the-bench");
    public static Painting Locks { get; } = Evening.Part("keeper-locks-up");
    public static Painting Asks { get; } = Evening.Part("velmira-asks-the-keeper");
    public static Painting Turns { get; } = Evening.Part("keeper-with-soup");
    public static Painting Giraffe { get; } = Evening.Part("giraffe-over-the-wall");
    public static Painting LooksAfterIt { get; } = Evening.Part("giraffe-looks-after-the-bus");

    // Who comes when everybody has gone.
    public static Painting AtNight { get; } = Night.Background("ticket-office-at-night");
    /// <summary>
    /// The same lamps as in SunLit, but painted in the light of the night and therefore named
    /// differently.
    /// </summary>
    public static Painting[] SunGoesOut { get; } = [.. Enumerable.Range(0, SunOfLamps.Rings).Select(ring => Night.Part($"sun-goes-out-{ring}"))];
    public static Painting[] WalksHome { get; } = [Night.Part("she-walks-home-0"), Night.Part("she-walks-home-1")];
    public static Painting FlowersAtNight { get; } = Night.Part("flowers-at-night");
    public static Painting CrateWithLight { get; } = Night.Part("crate-with-a-light-in-it");
    public static Painting Van { get; } = Night.Part("van-with-a-green-lamp");
    public static Painting[] Crates { get; } = [.. Enumerable.Range(0, 3).Select(i => Night.Part($"crate-on-wheels-{i}"))];

    /// <summary>
    /// Evening has no arm of its own and falls to the last one, as would any hour added later.
    /// </summary>
    protected override Finish Finish { get; } = hour switch
    {
        Hour.Morning => new(new SKColor(90, 44, 60), Contrast: 0.16f, Bloom: 0.7f, Corners: 0.2f),
        Hour.Night => new(new SKColor(22, 26, 84), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.46f),
        _ => new(new SKColor(70, 34, 104), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.4f),
    };

    private readonly bool isMorning = hour == Hour.Morning;

    /// <summary>
    /// The light comes from where the sky is bright: from the left in the evening and at night,
    /// where glow and moon are painted, from the right in the morning. LowSun lays its stripes from
    /// the same sides, so turn both together.
    /// </summary>
    protected override void Light(Scenery s)
    {
        if (hour == Hour.Night)
        {
            s.Ambient = (new(92, 102, 164), new(72, 78, 134));
            s.Lamp(-2600, -1800, 2300, new(150, 176, 255), 0.46f, reach: 20000, size: 300);
            s.OnBack(p =>
            {
                p.Blend(new SKRect(0, 0, 1920, 760), new(20, 24, 66), new(42, 44, 104), new(74, 64, 128));
                p.Stars(new SKRect(0, 0, 1920, 480), 120, p.Dice(Whole));
                p.Moon(330, 150, 44, new(190, 206, 255));
                Lit(p, Whole, 0.8f);
            });
            // Night has its own sky; without this return the lamp and clouds of the day would be
            // added.
            return;
        }
        if (isMorning)
        {
            s.Ambient = (new(214, 178, 140), new(190, 150, 120));
            s.Lamp(4300, -1500, 2600, new(255, 214, 120), 1.25f, reach: 24000, size: 300);
        }
        else
        {
            s.Ambient = (new(174, 146, 190), new(150, 126, 168));
            s.Lamp(-4200, -900, 2300, new(255, 170, 120), 1.1f, reach: 24000, size: 300);
        }
        s.OnBack(p =>
        {
            if (isMorning)
                p.Blend(new SKRect(0, 0, 1920, 700), new(120, 134, 160), new(206, 142, 118), new(244, 184, 120));
            else
                p.Blend(new SKRect(0, 0, 1920, 640), new(132, 96, 168), new(226, 126, 150), new(255, 176, 130), new(255, 216, 160));
            Lit(p, Whole, 0.9f);
            p.Clouds(new SKRect(0, 60, 1920, 380), 9, (isMorning ? new SKColor(255, 240, 200) : new SKColor(255, 176, 160)).Fade(0.5f), 120, p.Dice(Whole));
            // The setting sun is only a glow low at the left edge. In the morning LowSun paints
            // the glow instead, around the sign.
            if (!isMorning)
                p.Later(q => q.Glow(60, 470, 460, new(255, 206, 130), 0.8f));
        });
    }

    protected override void Build(Set set)
    {
        // The sign hangs 312 above the ground, at y -136. Sign and lamps both use this height.
        const float soil = Ground0, sun = soil - 312;
        set.Reach = 60;
        set.Stones(OfficeClay.Stone, 0, soil, 130, 1500, 520, 46);
        set.Shape(c => c.Block(OfficeClay.Stone.Lit(-0.2f), new(0, soil + 24, 60), new(2000, 40, 700), 1));
        set.Shape(c => c.Block(new(new(104, 140, 96), Grain.Cloth, 2, 1), new(300, soil + 14, -520), new(2600, 40, 800), 1));        // lawn
        Trees(set);
        set.Shape(c =>        // the wall of the zoo
        {
            // Positions are middles: 96 up and 192 high, the wall stands just on the ground.
            c.Block(OfficeClay.Wall, new(-330, soil - 96, -110), new(860, 192, 20), 2);
            for (var i = 0; i < 20; i++)
                c.Rod(OfficeClay.Turquoise.Lit(i % 2 * 0.08f), 13, 13, 0, new(-750 + i * 44, soil - 198, -110), new(-710 + i * 44, soil - 198, -110));
        });
        // The giraffe keeps its place and scale in all pictures that have it. In the morning it
        // belongs to the background, in the evening it is set apart in two poses, and at night it
        // is missing.
        if (isMorning)
            set.Put(Kit.Giraffe.Reaching(new(16, -300, 50), 50, -10), -214, soil, -190, scale: 1.3f);
        else if (hour == Hour.Night)
            Nights(set);
        else
            Evenings(set);
        set.Put(OfficeClay.NoticeCase, -292, soil, -40);
        set.Put(OfficeClay.Bench, -300, soil, 46, 6);
        set.Put(Cart0, -176, soil, 24, 8);
        set.Put(OfficeClay.Tent, -18, soil, 0);
        set.Put(OfficeClay.TicketMachine, -62, soil - 96, 10);
        set.Put(OfficeClay.TinElephant, 32, soil - 72, 10);
        // In the evening both pairs of eyes lie apart on the same spot as the elephant, so that
        // one can be exchanged for the other. The other hours need one pair only, and it goes into
        // the background.
        if (hour == Hour.Evening)
        {
            set.Apart("tin-elephant-asleep", OfficeClay.SleepingEyes, 32, soil - 72, 10);
            set.Apart("tin-elephant-awake", OfficeClay.OpenEyes, 32, soil - 72, 10);
        }
        else
        {
            set.Put(isMorning ? OfficeClay.OpenEyes : OfficeClay.SleepingEyes, 32, soil - 72, 10);
        }
        set.Put(OfficeClay.FuseBox, 104, soil, 0);
        // Closed in the evening only; morning and night show the arch open.
        set.Put(new(c => OfficeClay.Arch(c, isOpen: hour != Hour.Evening)), 206, soil, 0);
        set.Put(SunOfLamps.Sign, 206, sun, 0, scale: 1.06f);
        // The bulbs need the place and scale of the sign above, or they miss their sockets. In the
        // morning all four rings burn in the background; otherwise they are parts, so that they
        // can be switched ring by ring.
        if (isMorning)
            for (var ring = 0; ring < SunOfLamps.Rings; ring++)
                set.Put(SunOfLamps.Lit(ring), 206, sun, 0, scale: 1.06f);
        else
            for (var ring = 0; ring < SunOfLamps.Rings; ring++)
                set.Apart($"{(hour == Hour.Night ? "sun-goes-out" : "sun-of-lamps")}-{ring}", SunOfLamps.Lit(ring), 206, sun, 0, scale: 1.06f);
        set.Put(OfficeClay.Railing, 420, soil, -10);
        if (hour == Hour.Evening)
        {
            // The railing stands at z -10: one heap lies behind it at -60, the same heap again
            // before it at 36, for after it has been pulled through.
            set.Apart("leaves-behind-the-railing", new(c => c.LeafHeap(52, 34)), 366, soil - 20, -60);
            set.Apart("leaves-before-the-railing", new(c => c.LeafHeap(52, 34)), 366, soil, 36);
        }
        set.Put(OfficeClay.Hippopotamus, -112, soil, 130, 20, scale: 0.8f);
        set.Shape(Hopscotch);
        set.Put(OfficeClay.BusStop, -446, soil, 96, 24);
        set.Put(OfficeClay.Queue, 268, soil, 210, 6);
        if (hour == Hour.Evening)
            set.Apart("last-bus", OfficeClay.FullBus, -290, soil, 300, 180, scale: 17);
    }

    /// <summary>
    /// Only what can come and go in the evening is set here. Several parts show one figure in
    /// different poses, so the scene has to choose which of them is seen. The "with" copies a pose
    /// and changes just the named members, and the shared poses stay as they are.
    /// </summary>
    private static void Evenings(Set set)
    {
        const float soil = Ground0;
        set.Apart("giraffe-over-the-wall", Kit.Giraffe.Reaching(new(6, -296, 52), 10, 8), -214, soil, -190, scale: 1.3f);
        set.Apart("giraffe-looks-after-the-bus", Kit.Giraffe.Reaching(new(-14, -292, 46), -62, 4), -214, soil, -190, scale: 1.3f);
        set.Apart("velmira-arrives", Puppets.Velmira.In(Pose.Standing with { RightHand = new(26, -128, 20), RightGrip = 0, Look = -10, Face = Feeling.Surprised }), -372, soil, 150, -40);
        set.Apart("velmira-asks-the-keeper", Puppets.Velmira.In(Pose.Standing with { LeftHand = new(-18, -104, 22), LeftGrip = 0.2f, RightHand = new(16, -84, 16), Look = 10, Face = Feeling.Worried }), 40, soil, 120, 52);
        set.Apart("velmira-on-the-bench", Puppets.Velmira.In(Pose.Sitting with { LeftHand = new(-13, -66, 26), RightHand = new(13, -66, 26), Look = 24, Nod = 4 }), -318, soil, 52, 10);
        set.Apart("purse-on-the-bench", OfficeFinds.Purse, -268, soil - 48, 52, scale: 1.2f);
        // Soup is handed over with the pose and fills the hands of the keeper. Both keeper parts
        // use it, so pot and keys stay with him when he turns.
        set.Apart("keeper-locks-up", Puppets.Keeper.In(Pose.Standing with { RightHand = new(14, -104, 30), RightGrip = 1, LeftHand = new(-24, -76, 4), Nod = 12 }, Soup), 226, soil, 46, 160);
        set.Apart("keeper-with-soup", Puppets.Keeper.In(Pose.Standing with { RightHand = new(24, -112, 18), RightGrip = 1, LeftHand = new(-24, -76, 8), Look = -26 }, Soup), 226, soil, 56, -24);
    }

    /// <summary>A van where the bus stood, and what comes out of it.</summary>
    private static void Nights(Set set)
    {
        const float soil = Ground0;
        // Two pictures at one spot, to be shown in turn as steps. The "with" belongs to the
        // standing pose alone; Pose.Walking is taken unchanged.
        for (var step = 0; step < 2; step++)
            set.Apart($"she-walks-home-{step}", Puppets.Velmira.In(step == 0 ? Pose.Walking : Pose.Standing with { LeftHand = new(-20, -79, 8), RightHand = new(20, -79, -8) }), 130, soil, 190, -80);
        set.Apart("van-with-a-green-lamp", NightVan.Whole, 186, soil, 300);
        // Small, middle and large, with z 300, 306 and 312, so that no two share a depth.
        foreach (var (i, (x, wide, high)) in new[] { (-336f, 56f, 54f), (-247, 64, 84), (-124, 140, 124) }.Index())
            set.Apart($"crate-on-wheels-{i}", NightVan.Crate(wide, high), x, soil, 300 + i * 6);
        // Has the size and place of the third crate, 140 by 124 at x -124 and z 312, and can
        // replace it unnoticed. If one is moved, the other must follow.
        set.Apart("crate-with-a-light-in-it", NightVan.Crate(140, 124, isLit: true), -124, soil, 312);
    }

    /// <summary>His supper in one hand, all the keys of the zoo in the other.</summary>
    private static void Soup(Clay c, Pose pose)
    {
        // Both things hang from the fists of the given pose and need no numbers of their own when
        // an arm moves. Plus y is down: the pot hangs 24 below one hand, the keys 13 below the
        // other, and the wire passes over the fist.
        var (pot, keys) = (pose.Fist(-1), pose.Fist(1));
        using (c.At(pot.X, pot.Y + 24, pot.Z, 20, scale: 1.2f))
            c.Put(Finds.Pot);
        c.Bend(Material.Steel, 0.8f, 0.8f, 0, pot + new Vector3(-11, 15, 0), pot + new Vector3(0, -1, 0), pot + new Vector3(11, 15, 0));
        using (c.At(keys.X, keys.Y + 13, keys.Z + 3))
            c.Put(Finds.KeyRing);
    }

    /// <summary>
    /// Decides whether the flowers are a part or belong to the background. Night leaves early,
    /// since there is no low sun to paint.
    /// </summary>
    protected override void Air(Scenery s)
    {
        if (hour == Hour.Night)
        {
            s.Apart("flowers-at-night", InFront);
            return;
        }
        s.InAir(LowSun);
        if (isMorning)
            s.OnBack(InFront);
        else
            s.Apart("flowers-before-the-viewer", InFront);       // the last bus drives behind them
    }

    private static void InFront(Painter p) => p.PutAt(Trough, 210, 1166, 4.2f, Footing.Free);

    private static Sculpture Trough { get; } = new Sculpture(c =>
    {
        Material leaf = new(new(66, 108, 96), Grain.Cloth, 1, 0.8f), rose = new(new(222, 92, 112), Grain.Cloth, 1, 0.4f), gold = new(new(240, 172, 92), Grain.Cloth, 1, 0.4f);
        c.Block(OfficeClay.Bars.Lit(-0.5f), new(0, -13, 0), new(158, 26, 40), 4);
        // The last size falls unevenly, 46, 33, 36, 23, 26, so the green slopes to the right
        // without looking cut.
        for (var i = 0; i < 5; i++)
            c.Bush(leaf.Lit(i % 2 * 0.12f), new(i * 32 - 64, -18, i % 2 * 6), 48, 46 - i * 5 - i % 2 * 8, i);
        // As 5 and 13 share no factor, i * 5 % 13 gives thirteen different heights without chance:
        // blossom 3 gets 2 and sits at y -41.8. Every third is gold, starting with the first.
        for (var i = 0; i < 13; i++)
            c.Blossom(i % 3 == 0 ? gold : rose, leaf, new(i * 12 - 72, -44 + i * 1.4f - i * 5 % 13, 18 + i % 2 * 3), 6 + i % 3);
    }).Seen(0, 10);

    /// <summary>Between the trunks the sun lays long stripes over the ground.</summary>
    private void LowSun(Painter p)
    {
        if (isMorning)
        {
            // Here the sign appears in the picture: 960 + 206 * 1.9 is about 1351. Beams and glow
            // do not follow by themselves when Build moves the sign.
            const float x = 1352, y = 284;
            // Eighteen beams, 20 degrees apart, close the circle. They begin 150 from the centre,
            // 32 wide, and end at 1500, 240 wide.
            for (var ray = 0; ray < 18; ray++)
                using (p.At(x, y, ray * 20 + 6))
                {
                    using var beam = Paths.Parse("M-16 -150L16 -150L120 -1500L-120 -1500Z");
                    p.SoftFill(beam, new SKColor(255, 232, 150).Fade(0.1f), 16);
                }
            p.Glow(x, y, 900, new(255, 140, 60), 0.14f);
            p.Glow(x, y, 360, new(255, 176, 90), 0.16f);
        }
        var light = isMorning ? new SKColor(255, 226, 140) : new SKColor(255, 168, 150);
        foreach (var (i, y) in new[] { 856f, 900, 962, 1030 }.Index())
        {
            // The ends lie 40 outside the picture, which is 1920 wide, so that no soft edge shows
            // at the sides. A stripe starts on the side of the sun and sinks and widens as it
            // goes.
            var (from, to) = isMorning ? (1960f, -40f) : (-40f, 1960f);
            // Invariant keeps foreign decimal and minus signs out of the path. Stripe 0 is 13
            // thick at its start and 24 at its end; stripe 3 starts at 1030 with 25 and ends
            // between 1158 and 1206.
            using var stripe = Paths.Parse(FormattableString.Invariant($"M{from} {y}L{to} {y + 50 + i * 26}L{to} {y + 74 + i * 34}L{from} {y + 13 + i * 4}Z"));
            p.SoftFill(stripe, light.Fade(isMorning ? 0.3f : 0.34f), 6);
        }
    }

    /// <summary>In chalk. It ends in a sun.</summary>
    private static void Hopscotch(Clay c)
    {
        Material chalk = new(new(240, 226, 214), Grain.Plaster, 1, 1);
        // Lies 0.3 above the ground, so that the chalk is not lost in the stones. All lines below
        // are drawn flat in this placement.
        using var place = c.At(-36, Ground0 - 0.3f, 246, 8);
        // The middle point is pushed 0.7 aside in z, which gives the stroke a slight bow, as if
        // drawn by hand.
        void Line(float x, float z, float toX, float toZ) => c.Rod(chalk, 0.9f, 0.9f, 0, new(x, 0, z), new((x + toX) / 2, 0, (z + toZ) / 2 + 0.7f), new(toX, 0, toZ));
        void Square(float x, float z)
        {
            Line(x, z - 15, x + 33, z - 15);
            Line(x + 33, z - 15, x + 33, z + 15);
            Line(x + 33, z + 15, x, z + 15);
            Line(x, z + 15, x, z - 15);
        }
        // x is the left edge of a square, z its middle. Squares are 33 by 30, so steps of 34 leave
        // 1 free; the pairs at -16 and 15 meet with the same gap, from -1 to 0.
        foreach (var (x, z) in new[] { (0f, 0f), (34, 0), (68, -16), (68, 15), (102, 0), (136, -16), (136, 15) })
            Square(x, z);
        for (var ray = 0; ray < 10; ray++)
        {
            // The next angle closes the chord to the following corner, and at ray 9 it is a full
            // turn, back at the start. The rays reach 26 out, to x 170, just clear of the last
            // squares, which end at 169.
            var ((sin, cos), (sinNext, cosNext)) = (MathF.SinCos(ray * MathF.Tau / 10), MathF.SinCos((ray + 1) * MathF.Tau / 10));
            Line(196 + cos * 13, sin * 13, 196 + cosNext * 13, sinNext * 13);
            Line(196 + cos * 18, sin * 18, 196 + cos * 26, sin * 26);
        }
    }

    private static Sculpture Cart0 { get; } = new(c =>
    {
        c.Put(OfficeClay.LitterCart);
        using (c.At(-26, -102, -8, 0, 0, 172, 2.2f))                // bristles up
            c.Put(Finds.Broom);
    });

    private static void Trees(Set set)
    {
        (float X, float Z, float High, float Wide)[] trees = [(-520, -520, 300, 110), (-250, -420, 268, 92), (-70, -620, 330, 120), (150, -520, 280, 100), (420, -460, 300, 110), (640, -560, 340, 130)];
        // Six trees behind the wall. Place and size come from the table, the green from i % 3, and
        // the crown from the loops: 15 puffs with 16 twigs each make 255 balls for a tree, so
        // higher counts soon cost time.
        foreach (var (i, (x, z, high, wide)) in trees.Index())
            set.Shape(c =>
            {
                var leaves = new Material(new SKColor(70, 132, 74).Mix(new(122, 138, 70), i % 3 * 0.3f), Grain.Cloth, 1.6f, 1);
                c.Rod(Material.Walnut, 13, 8, 0, new(x, Ground0, z), new(x, Ground0 - high, z));
                for (var puff = 0; puff < 15; puff++)
                {
                    // Steps of the golden angle, in radians, with the root of the share as
                    // distance, spread the puffs evenly over the crown without chance. Puff 0 sits
                    // in the middle with 0.46 of the width; further out they get smaller and lie
                    // further back.
                    var (sin, cos) = MathF.SinCos(puff * 2.39996f);
                    var out0 = MathF.Sqrt(puff / 15f);
                    var (at, size) = (new Vector3(x + sin * out0 * wide, Ground0 - high + cos * out0 * wide * 0.72f, z - out0 * 30 + puff % 3 * 12), wide * (0.46f - out0 * 0.14f));
                    c.Ball(leaves.Lit(puff % 4 * 0.05f - 0.08f), at, size);
                    for (var twig = 0; twig < 16; twig++)          // leaves all over, so that nothing is as round as a ball
                    {
                        var (up, aside) = MathF.SinCos(twig * 2.39996f + puff);
                        // Twigs use the same spiral on a half ball. The root for z is never
                        // negative, so they all sit on the side of the viewer; the three parts
                        // make a length of 1, and 0.96 sinks them slightly into the puff.
                        var near = MathF.Sqrt((twig + 0.5f) / 16);
                        c.Ball(leaves.Lit((twig + puff) % 5 * 0.05f - 0.1f), at + new Vector3(aside * near, up * near, MathF.Sqrt(1 - near * near)) * size * 0.96f, size * (0.2f + twig % 3 * 0.04f));
                    }
                }
            });
    }
}

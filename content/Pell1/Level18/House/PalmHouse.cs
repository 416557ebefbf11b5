/*
 * Sets up the large view of the palm house: the dome and evening sky painted at the back, the clay
 * set before them, and light and dust laid over it. The single View hands out the finished
 * paintings: Ground for the room, parts that can be shown or hidden by themselves, and details
 * that mark a place in it. Light, Build and Air each supply one layer, and the names they give
 * must match those asked for by the static properties. Whatever is painted flat goes through Lens
 * or the same scale, so that it meets the clay. NightHouse adds the house on the right, measured
 * from its threshold.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A glass dome at nightfall, and in it one tree and one lamp. To the right, where no light comes, stands somebody's house.</summary>
internal sealed class PalmHouse() : WideSet(centimetre: Pixels, above: Above, far: Far)
{
    /// <summary>
    /// Soil is the y of the ground. As y grows downwards, a thing 92 above the ground stands at
    /// Soil - 92.
    /// </summary>
    private const float Pixels = 1.9f, Above = 6, Far = 1200, Soil = 170;

    /// <summary>The threshold of the night house, and what hangs in it.</summary>
    private const float NightX = 258, NightZ = -70;

    private static readonly Vector3 Lamp = new(-292, Soil, -60), Tree = new(-92, Soil, -120);

    /// <summary>
    /// Built from the same three numbers as the set itself. With others, the dome and the pools of
    /// light would slide away from the things they belong to.
    /// </summary>
    private static StageLens Lens => new(Pixels, Above, Far);

    /// <summary>
    /// Must stay above the paintings, since static initialisers run in the order of the text: a
    /// painting placed before it would call a View that is still null. Lamp and Tree stand higher
    /// up for the same reason.
    /// </summary>
    private static readonly PalmHouse View = new();
    public static Painting Ground { get; } = View.Background("palm-house");
    /// <summary>
    /// The name is the link: each Part here has its counterpart in a call to Apart, in Build,
    /// NightHouse or Air. Rename both or neither.
    /// </summary>
    public static Painting Bowl { get; } = View.Part("bowl-on-the-ground");
    public static Painting Bamboo { get; } = View.Part("bamboo-at-the-tree");
    public static Painting Knife { get; } = View.Part("knife-in-the-stump");
    public static Painting BrokenLadder { get; } = View.Part("ladder-on-the-ground");
    public static Painting LadderAtTree { get; } = View.Part("ladder-at-the-jackfruit");
    public static Painting Jackfruit { get; } = View.Part("jackfruit-in-the-tree");
    public static Painting Shutter { get; } = View.Part("shutter-of-the-night-house");
    public static Painting Gate { get; } = View.Part("gate-of-the-night-house");
    public static Painting GateOpen { get; } = View.Part("gate-stands-open");
    public static Painting Eyes { get; } = View.Part("two-eyes-in-the-dark");
    public static Painting Lantern { get; } = View.Part("small-lantern-on-a-nail");
    public static Painting Blanket { get; } = View.Part("blanket-in-the-nest");
    public static Painting LampsDark { get; } = View.Part("snail-and-duck");
    public static Painting LampsLit { get; } = View.Part("snail-and-duck-glow");
    public static Painting Glow { get; } = View.Part("light-in-the-night-house");
    public static Painting Waits { get; } = View.Part("he-waits-for-a-light");
    public static Painting Asleep { get; } = View.Part("he-sleeps-in-the-nest");
    public static Painting Cable { get; } = View.Part("cable-on-its-drum");
    public static Painting Bulb { get; } = View.Part("bulb-in-the-far-socket");
    public static Painting CableInClamps { get; } = View.Part("cable-in-the-far-clamps");
    public static Painting Drumstick { get; } = View.Part("stick-on-the-far-drum");
    public static Painting Whisk { get; } = View.Part("whisk-in-the-rattle");
    /// <summary>
    /// A Detail is found by the name given to Named, not to Apart.
    /// </summary>
    public static Painting Rattle { get; } = View.Detail("rattle");
    public static Painting Drum { get; } = View.Detail("feed-barrel-drum");
    public static Painting Menu { get; } = View.Detail("menu-board");
    public static Painting WayOut { get; } = View.Detail("way-to-the-square");
    public static Painting SwitchBoard { get; } = View.Detail("night-switchboard");
    public static Painting FirstAid { get; } = View.Detail("night-first-aid");
    public static Painting CableDrum { get; } = View.Detail("night-cable-drum");
    public static Painting Chest { get; } = View.Detail("dressing-up-chest");
    public static Painting Poster { get; } = View.Detail("lantern-walk");
    public static Painting Nest { get; } = View.Detail("empty-nest");

    protected override Finish Finish { get; } = new(new SKColor(26, 26, 78), Contrast: 0.2f, Bloom: 0.6f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(92, 98, 152), new(74, 78, 128));
        // Lamps are placed in picture units, counted from the middle at 960, 540. For the lamp's
        // head this gives 960 - 251 * 1.9 = 483 across and 540 - 80 * 1.9 = 388 down. The 41 is
        // the reach of its arm, and comes back in Air.
        s.Lamp(960 + (Lamp.X + 41) * Pixels, 540 + (Lamp.Y - 250) * Pixels, 250, new(255, 190, 106), 2.5f, reach: 900, size: 60);
        s.Lamp(960 + NightX * Pixels, 540 + (Soil - 262) * Pixels, 260, new(255, 160, 100), 1f, reach: 640, size: 90);          // the sun over his door
        s.Lamp(-500, 700, -900, new(255, 130, 150), 0.3f, reach: 4000, size: 300);
        // Painted from far to near. The dome follows sky and trees, because its panes tint what is
        // behind them and its surround covers what lies outside the glass.
        s.OnBack(p =>
        {
            p.Blend(Whole, new(44, 44, 104), new(86, 62, 128), new(176, 92, 138), new(246, 156, 132), new(246, 170, 140));
            p.Later(q => q.Glow(420, 600, 520, new(255, 150, 130), 0.35f));
            p.Stars(new SKRect(200, 40, 1800, 330), 46, p.Dice(Whole));
            p.Crowns(0, 1920, 690, 210, new(66, 46, 100), p.Dice(Whole));
            Dome(p);
            Lit(p, Whole, 0.78f);
        });
    }

    /// <summary>The room behind one of its close-ups.</summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    /// <summary>Ribs from the ground to the top, and rings around them.</summary>
    private static void Dome(Painter p)
    {
        const int ribs = 12, rings = 5;
        // Thirteen ribs, 15 degrees apart, each with 25 points from the ground to the top, 3.75
        // degrees apart. Panes, outline and iron all take their points from this grid, so they
        // meet exactly.
        SKPoint[][] at = [.. Enumerable.Range(0, ribs + 1).Select(rib => Enumerable.Range(0, 25).Select(step => OnDome(rib * 180f / ribs - 90, step * 90f / 24)).ToArray())];
        SKColor iron = new(34, 62, 74), edge = new(250, 176, 164);
        for (var rib = 0; rib < ribs; rib++)        // each pane has its own opinion of the evening
            for (var ring = 0; ring < rings; ring++)
            {
                // Multiplied first and then divided in whole numbers, which cuts the 24 steps at
                // 0, 4, 9, 14, 19 and 24. The uppermost panes are triangles, as all ribs meet at
                // the last point.
                var (low, high) = (ring * 24 / rings, (ring + 1) * 24 / rings);
                using var pane = Paths.Polygon(at[rib][low], at[rib + 1][low], at[rib + 1][high], at[rib][high]);
                // Rib 1, ring 2: 5 + 6 = 11 leaves 4, more than 3, so the pane is rose; 3 + 2 = 5
                // leaves 1, so its strength is 0.052. It runs from 0.03 to 0.096, thin enough for
                // the sky to show.
                p.Fill(pane, ((rib * 5 + ring * 3) % 7 > 3 ? new SKColor(255, 214, 220) : new SKColor(60, 90, 150)).Fade(0.03f + (rib * 3 + ring) % 4 * 0.022f));
            }
        using (var outside = Paths.Make(b =>
        {
            // The picture with a hole in it: up the leftmost rib, down the rightmost, closed along
            // the ground. Even-odd filling leaves the inside of that outline empty. The second rib
            // has to be reversed, or the outline would cross itself.
            b.AddRect(new SKRect(-10, -10, 1930, 1090));
            b.AddPoly([.. at[0], .. at[ribs].Reverse()], true);
        }, SKPathFillType.EvenOdd))
        {
            p.Fill(outside, new(38, 40, 74));
            using (p.Inside(outside))           // the trees of the zoo
            {
                p.Crowns(0, 1920, 700, 430, new(48, 50, 88), p.Dice(new SKRect(0, 0, 7, 7)));
                p.Crowns(0, 1920, 760, 300, new(30, 36, 66), p.Dice(Whole));
            }
        }
        foreach (var (i, rib) in at.Index())
            Rib(p, rib, i is 0 or ribs ? 22 : 9, iron, edge);
        // Starts at 1 and stops before 5: ring 0 would lie on the ground, and ring 5 would be a
        // single point. The index is worked out as for the panes.
        for (var ring = 1; ring < rings; ring++)
            Rib(p, [.. at.Select(rib => rib[ring * 24 / rings])], 6, iron, edge);
    }

    /// <summary>
    /// Draws the way twice: broad in iron, then thin and half clear, moved a little up and to the
    /// left as a gleam. A rib of 9 gets a gleam of about 2.
    /// </summary>
    private static void Rib(Painter p, SKPoint[] way, float width, SKColor iron, SKColor edge)
    {
        using var line = Paths.Make(b => b.AddPoly(way, false));
        p.Line(line, iron, width);
        using (p.At(-width * 0.28f, -width * 0.1f))
            p.Line(line, edge.Fade(0.5f), width * 0.22f);
    }

    /// <summary>
    /// Where a point of the glass appears in the picture. Around goes from -90 at the left over 0
    /// at the back to 90 at the right, and up from 0 at the foot to 90 at the top, both in degrees.
    /// At -90, 0 the point is x -570, z -240; the top is at y -340. The foot lies 10 below the
    /// soil, so that no gap opens there.
    /// </summary>
    private static SKPoint OnDome(float around, float up)
    {
        var ((sin, cos), (high, wide)) = (MathF.SinCos(around * MathF.PI / 180), MathF.SinCos(up * MathF.PI / 180));
        return Lens.Seen(new(20 + 590 * sin * wide, Soil + 10 - 520 * high, -240 - 300 * cos * wide));
    }

    protected override void Build(Set set)
    {
        set.Reach = 55;
        set.Shape(c =>
        {
            // Two slabs, the farther one wider because more fits into the view there. They overlap
            // by 10, from -70 to -80, so that no crack shows. Their middle lies 30 below Soil,
            // half their height, which puts the surface at Soil.
            foreach (var (from, to, wide) in new[] { (410f, -80f, 1120f), (-70, -700, 1700) })        // as wide as the picture
                c.Block(HouseClay.Soil, new(0, Soil + 30, (from + to) / 2), new(wide, 60, from - to), 0.05f, from > 300 ? 0 : 0.01f);
        });
        set.Shape(c =>      // a path, laid by somebody who likes to jump
        {
            // Every second stone steps 14 to the right and 22 forward, on top of the slow wave of
            // the sine. The copy made by "with" leaves the flagstones elsewhere as they are.
            for (var i = 0; i < 15; i++)
                c.Ball((HouseClay.Flag with { IsMatt = true }).Lit(i % 3 * 0.05f - 0.2f), new(-330 + i * 40 + i % 2 * 14, Soil, 60 + MathF.Sin(i * 0.4f) * 34 + i % 2 * 22), new Vector3(23, 2.2f, 15));
        });
        set.Shape(c =>      // leaves that nobody sweeps: he likes to throw them
        {
            // Keeping the fraction of a multiple spreads the leaves without chance and without
            // rows. Leaf 1 lies at x 219, z 92; the limits are 430 to either side, and -90 to 230
            // in depth.
            for (var i = 0; i < 34; i++)
                using (c.At(i * 0.7549f % 1 * 860 - 430, Soil, i * 0.5698f % 1 * 320 - 90, i * 67, 84))
                    c.Ball(new(new SKColor(74, 104, 84).Mix(new(150, 108, 78), i % 5 * 0.2f), Grain.None) { IsMatt = true }, default, new Vector3(4, 8, 0.7f));
        });
        set.Shape(c =>      // tufts and stones: he has never let anybody weed
        {
            for (var i = 0; i < 22; i++)
            {
                var (x, z) = (i * 0.7549f % 1 * 900 - 450, 170 + i * 0.5698f % 1 * 190);
                if (i % 3 == 0)
                    c.Ball((HouseClay.Flag with { IsMatt = true }).Lit(i % 4 * 0.05f - 0.2f), new(x, Soil - 1, z), new Vector3(9 + i % 4 * 4, 6 + i % 3 * 2, 8));
                else
                    c.Plant(new(x, Soil + 2, z), 26 + i % 4 * 6, i % 2 == 0 ? new(66, 128, 84) : new(98, 142, 72), 7, 0.12f);
            }
        });
        set.Shape(c =>      // the wall that carries the glass
        {
            for (var i = 0; i < 26; i++)
            {
                var (sin, cos) = MathF.SinCos((i / 25f - 0.5f) * MathF.PI);
                // Follows the foot of the dome: middle and radii are those in OnDome, and must
                // change with them. Each block is turned against its angle, to stand along the
                // curve, and reaches 2 into the soil.
                using (c.At(20 + 590 * sin, Soil, -240 - 300 * cos, -(i / 25f - 0.5f) * 180))
                    c.Block(HouseClay.Flag.Lit(i % 3 * 0.05f - 0.2f), new(0, -20, 0), new(74, 44, 20), 3);
            }
        });
        set.Shape(c =>
        {
            foreach (var (i, (x, z, size)) in new[] { (-560f, -230f, 250f), (-300, -330, 170), (-190, -400, 210), (50, -440, 230), (10, -330, 130), (560, -200, 260) }.Index())
                c.Plant(new(x, Soil, z), size, i % 2 == 0 ? new(62, 146, 96) : new(92, 152, 84), 11);
        });
        set.Named("way-to-the-square", HouseClay.WayOut, -392, Soil, -110, 22);
        set.Put(HouseClay.KeepersLamp, Lamp.X, Lamp.Y, Lamp.Z);
        set.Put(HouseClay.Tree, Tree.X, Tree.Y, Tree.Z);
        set.Apart("jackfruit-in-the-tree", HouseFinds.Jackfruit, Tree.X + 14, Soil - 168, Tree.Z + 46, scale: 1.1f);
        set.Apart("ladder-at-the-jackfruit", HouseFinds.WholeLadder, Tree.X + 14, Soil, Tree.Z + 96, 0, -14);
        set.Named("rattle", HouseClay.Rattle, Tree.X - 130, Soil - 92, Tree.Z + 30, 10);
        // Same place and turn as the rattle, because the whisk is modelled to hang in it. Move one
        // and the other has to follow.
        set.Apart("whisk-in-the-rattle", HouseClay.WhiskOnRope, Tree.X - 130, Soil - 92, Tree.Z + 30, 10);
        set.Named("feed-barrel-drum", HouseClay.Drum, -216, Soil, 20);
        set.Apart("stick-on-the-far-drum", Set.Lying(HouseFinds.Drumstick, 58), -215, Soil - 54, 24, scale: 1.2f);
        set.Apart("ladder-on-the-ground", Set.Lying(HouseFinds.Ladder, 76), -256, Soil, 128, scale: 0.9f);
        set.Apart("bowl-on-the-ground", HouseFinds.Bowl, -128, Soil, 120, 30, scale: 1.3f);
        set.Apart("bamboo-at-the-tree", HouseFinds.Bamboo, -20, Soil, -40, 0, 6, -9, scale: 1.2f);
        set.Named("menu-board", HouseClay.MenuBoard, 26, Soil, 16, 8);
        set.Put(HouseClay.Stump, -34, Soil, 140);
        set.Apart("knife-in-the-stump", HouseFinds.Knife, -32, Soil - 70, 142, 20, 0, 174, scale: 1.25f);
        NightHouse(set);
        set.Shape(c =>
        {
            c.Plant(new(-490, Soil + 20, 190), 170, new(54, 122, 88), 14);
            c.Plant(new(496, Soil + 20, 170), 170, new(58, 112, 104), 14);
            foreach (var (x, size) in new[] { (-318f, 96f), (-226, 70), (256, 84) })        // between the viewer and the light
                c.Plant(new(x, Soil + 34, 350), size, new(40, 74, 84), 12);
        });
    }

    /// <summary>
    /// Everything here is counted from the threshold, so the house moves as a whole with NightX and
    /// NightZ. In depth come the shutter at -6, the gate at -70, the nest at -126 and the den at
    /// -180.
    /// </summary>
    private static void NightHouse(Set set)
    {
        set.Put(HouseClay.NightHouse, NightX, Soil, NightZ);
        set.Put(NightClay.Den, NightX, Soil, NightZ - 180);
        set.Apart("two-eyes-in-the-dark", NightClay.InTheDark, NightX, Soil - 6, NightZ - 146, scale: 0.86f);
        set.Named("empty-nest", NightClay.Nest, NightX, Soil, NightZ - 126);
        set.Apart("blanket-in-the-nest", NightClay.BlanketInNest, NightX, Soil - 8, NightZ - 118);
        // He exists three times at nearly the same spot: in the dark, waiting and asleep. As
        // separate parts they can be shown one at a time.
        set.Apart("he-waits-for-a-light", Gorilla.In(new(new(Look: new(-0.8f, 0.1f), Brows: 1, Smile: -0.5f), new(-30, -82, 50), new(30, -82, 50), Turn: -14, Blanket: BlanketWorn.OverHisHead)), NightX, Soil - 12, NightZ - 130, scale: 0.92f);
        set.Apart("he-sleeps-in-the-nest", Gorilla.Asleep, NightX, Soil - 12, NightZ - 130, scale: 0.92f);
        set.Named("night-first-aid", NightClay.FirstAidBox, NightX - 130, Soil - 186, NightZ - 72);
        set.Named("night-switchboard", NightClay.SwitchBoard, NightX - 130, Soil - 122, NightZ - 76);
        // Bulb and cable take the place of the switchboard unchanged, since they are modelled in
        // its coordinates.
        set.Apart("bulb-in-the-far-socket", NightClay.BulbInSocket, NightX - 130, Soil - 122, NightZ - 76);
        set.Apart("cable-in-the-far-clamps", NightClay.CableInClamps, NightX - 130, Soil - 122, NightZ - 76);
        set.Named("night-cable-drum", NightClay.CableDrum, NightX - 128, Soil, NightZ - 48, 12);
        set.Apart("cable-on-its-drum", HouseFinds.Cable, NightX - 136, Soil, NightZ - 18, 10, scale: 1.2f);
        set.Named("lantern-walk", NightClay.Poster, NightX + 131, Soil - 140, NightZ - 78);
        set.Named("dressing-up-chest", NightClay.DressingUpChest, NightX + 126, Soil, NightZ - 46, -8);
        // Dark and lit lamps share one place, so that changing from one part to the other alters
        // the glow and nothing else.
        set.Apart("snail-and-duck", Lamps(false), NightX, Soil - 196, NightZ - 74);
        set.Apart("snail-and-duck-glow", Lamps(true), NightX, Soil - 196, NightZ - 74);
        set.Apart("gate-of-the-night-house", NightClay.Gate, NightX, Soil, NightZ - 70);
        set.Apart("gate-stands-open", NightClay.GateOpen, NightX, Soil, NightZ - 70);
        set.Apart("small-lantern-on-a-nail", HouseFinds.Lantern, NightX + 131, Soil - 186, NightZ - 70, scale: 2.2f);
        set.Apart("shutter-of-the-night-house", NightClay.Shutter, NightX, Soil, NightZ - 6);
    }

    private static Sculpture Lamps(bool areLit) => new(c =>
    {
        using (c.At(-94, 0, 0, scale: 0.9f))
            c.Put(NightClay.SnailLamp(areLit));
        using (c.At(94, 0, 0, scale: 0.9f))
            c.Put(NightClay.DuckLamp(areLit));
    });

    protected override void Air(Scenery s)
    {
        s.Apart("light-in-the-night-house", p => p.Later(q =>
        {
            // One light for each lamp, 94 to either side as in Lamps. Across and down are read
            // from two points of the same depth.
            foreach (var side in AnimalParts.Sides)
                q.Glow(Lens.Seen(new(NightX + side * 94, 0, NightZ)).X, Lens.Seen(new(0, Soil - 216, NightZ)).Y, 250, new(255, 190, 110), 0.5f);
        }));
        s.InAir(p =>
        {
            // The first point is the lamp's head, with the same 41 as in Light; the second lies on
            // the ground, in front of it and to the right. Between them the cone widens from 48 to
            // 660.
            var (lamp, ground) = (Lens.Seen(new(Lamp.X + 41, Lamp.Y - 256, Lamp.Z)), Lens.Seen(new(Lamp.X + 60, Soil, Lamp.Z + 90)));
            using var cone = Paths.Polygon(new(lamp.X - 24, lamp.Y), new(lamp.X + 24, lamp.Y), new(ground.X + 330, ground.Y), new(ground.X - 330, ground.Y));
            p.SoftFill(cone, new SKColor(255, 196, 110).Fade(0.1f), 26);
            using var pool = Paths.Oval(Paths.Rect(ground.X - 420, ground.Y - 90, 1000, 230));
            p.SoftFill(pool, new SKColor(255, 190, 104).Fade(0.32f), 46);
        });
        s.InAir(p =>
        {
            // A point 40 in front of the threshold, so that the light seems to spill out of the
            // door. The oval is centred on it across, and reaches further down than up.
            var threshold = Lens.Seen(new(NightX, Soil, NightZ + 40));
            using var pool = Paths.Oval(Paths.Rect(threshold.X - 400, threshold.Y - 40, 800, 170));
            p.SoftFill(pool, new SKColor(255, 186, 100).Fade(0.26f), 40);
        });
        s.Motes(new SKRect(260, 140, 1100, 900), 50, new SKColor(255, 222, 170));
    }
}

/*
 * Models a ship's hold, lights it and paints it as one ground plus loose parts that the level can
 * show and hide. Build places the things: what goes through Aboard belongs to the ground, while
 * Apart gives a thing a name, and the static properties fetch its painting by that same name, so
 * both strings must stay equal. The two helpers share Leaning, which tilts hull and furniture as
 * one body. Light sets the lamps, and Air lays the shaft of day, the rain and the dust over the
 * picture. In the model y grows downwards and z grows towards the viewer.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>As if inside a whale: tall ribs, and one shaft of daybreak from a hatch high above, with rain in it like threads.</summary>
internal sealed class HoldRoom() : WideSet(centimetre: 2.7f, above: 5, far: 760)
{
    /// <summary>
    /// The room is measured from these: its roll, the y of the floor's upper face, the z near which
    /// the back wall stands, and half the width of the widest rib.
    /// </summary>
    private const float Lean = -4, Floor = 138, Back = -190, Half = 380;

        /// <summary>
        /// Static initialisers run from top to bottom, so View must stand before the paintings made
        /// from it; below them it would still be null when they use it.
        /// </summary>
        private static readonly HoldRoom View = new();
    public static Painting Ground { get; } = View.Background("hold");
    public static Painting PlanShut { get; } = View.Part("plan-on-the-wall");
    public static Painting PlanOpen { get; } = View.Part("rack-behind-the-plan");
    public static Painting ThirdRocket { get; } = View.Part("third-rocket-in-the-rack");
    public static Painting BarBeforeTheRockets { get; } = View.Part("far-bar-before-the-rockets");
    public static Painting FullSlipper { get; } = View.Part("slipper-with-a-crate");
    public static Painting LockerShut { get; } = View.Part("locker-shut");
    public static Painting LockerGear { get; } = View.Part("locker-gear");

    protected override Finish Finish { get; } = new(new SKColor(8, 38, 48), Contrast: 0.22f, Bloom: 0.6f, Corners: 0.42f);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(84, 106, 120), new(74, 86, 96));
        s.Lamp(1010, 420, 620, new(238, 234, 224), 1.1f, reach: 430, size: 130);
        s.Lamp(470, 800, 420, new(255, 176, 88), 3.6f, reach: 400, size: 60);
        s.Lamp(1560, 500, 620, new(176, 206, 216), 0.5f, reach: 330, size: 90);            // a little of the day on the empty cages
        s.OnBack(p => p.Fill(Whole, new(18, 38, 42)));
    }

    protected override void Build(Set set)
    {
        set.Reach = 20;
        Aboard(set, new(Hull));
        Aboard(set, new(Hatch));
        Aboard(set, HoldFurniture.Ladder, -290, Floor, Back + 46, 10);
        // Rack, third rocket, bar and plan share one anchor, so their own offsets make them fit
        // together. Move all four or none.
        Apart(set, "rack-behind-the-plan", HoldFurniture.Rack, -16, -14, Back + 10);
        Apart(set, "third-rocket-in-the-rack", HoldFurniture.ThirdRocket, -16, -14, Back + 10);
        Apart(set, "far-bar-before-the-rockets", HoldFurniture.BarBeforeTheRockets, -16, -14, Back + 10);
        Apart(set, "plan-on-the-wall", HoldFurniture.Plan, -16, -14, Back + 10);
        // The locker itself stays in the ground; its gear and its door are parts on the same
        // anchor, so either can be shown in it without shifting.
        Aboard(set, HoldFurniture.Locker, 98, Floor, Back + 40);
        Apart(set, "locker-gear", HoldFurniture.LockerGear, 98, Floor, Back + 40);
        Apart(set, "locker-shut", HoldFurniture.LockerDoor, 98, Floor, Back + 40);
        // Five rows of three cages, 52 apart in height, with odd rows 3 further left. Counted from
        // 0 the cages run to 14, and the remainder 4 picks numbers 4 and 11: the middle one of row
        // 1 and the last one of row 3 stand open. The turns come out as -24, -12 and -20 for the
        // three columns.
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 3; i++)
                Aboard(set, HoldFurniture.Cage(isOpen: (row * 3 + i) % 7 == 4), 196 + i * 57 - row % 2 * 3, Floor - row * 52, Back + 66 + i * 26, -16 + (row * 5 + i * 3) % 5 * 4 - 8);
        Aboard(set, HoldFurniture.Bales, -70, Floor, Back + 50, -6);
        Aboard(set, HoldFurniture.Sleeper, -158, Floor + 4, -20, 4, 0.94f);
        // The empty slipper is in the ground and the full one is a part on the same spot, so
        // hiding the part is enough to leave an empty slipper behind.
        Aboard(set, HoldFurniture.Slipper(isFull: false), -150, Floor, 60);
        Apart(set, "slipper-with-a-crate", HoldFurniture.Slipper(isFull: true), -150, Floor, 60);
        Aboard(set, Furniture.StormLantern, -200, Floor, 46, scale: 0.9f);
        Aboard(set, Furniture.Barrel, 72, Floor, 30, 20, 0.8f);
        // The mug stands on the barrel: 74 at the barrel's scale of 0.8 is 59.2 above the floor,
        // so y is 78.8. Whoever rescales the barrel has to change this factor too.
        Aboard(set, Finds.Mug, 66, Floor - 74 * 0.8f, 34, 30, 1.4f);
        Aboard(set, HoldFurniture.QuietBucket, -14, Floor, 84);
        // Put directly and not through Aboard, so the net does not take part in the lean.
        set.Put(new(c =>
        {
            using (c.At(0, 0, 0, scale: 0.8f))
                c.Put(HoldFurniture.NetOfPillows);
        }), 116, -136, -40);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // A wide, faint shape with a narrower one inside it: where they overlap both add up,
            // and the shaft is brightest in its middle.
            using (var shaft = Paths.Polygon(new(880, -10), new(1120, -10), new(1290, 940), new(690, 940)))
                p.SoftFill(shaft, new SKColor(226, 234, 232).Fade(0.06f), 34);
            using (var core = Paths.Polygon(new(930, -10), new(1070, -10), new(1160, 930), new(820, 930)))
                p.SoftFill(core, new SKColor(238, 242, 240).Fade(0.05f), 24);
            using (var pool = Paths.Oval(new SKRect(700, 820, 1290, 1020)))
                p.SoftFill(pool, new SKColor(226, 236, 236).Fade(0.07f), 44);
            foreach (var (x, y, wide) in new[] { (884f, 992f, 70f), (1034, 984, 54), (930, 1000, 40) })           // the day in the puddle
                using (var gleam = Paths.Oval(new SKRect(x - wide / 2, y - 3, x + wide / 2, y + 3)))
                    p.SoftFill(gleam, new SKColor(206, 236, 238).Fade(0.5f), 2);
            var dice = p.Dice(new SKRect(8, 1, 5, 2));
            for (var i = 0; i < 110; i++)
            {
                var (x, y, length) = (dice.Between(-1, 1), dice.Between(0, 900), dice.Between(24, 96));
                // The rain fans out with the shaft: half its width is 90 at the top and 270 at y
                // 900. The slant uses the same 0.2, so a drop keeps to its ray. With x 0.5, y 500
                // and length 60 it runs from 1095 to 1101, just where the fan puts x 0.5 at y 560.
                var at = 1000 + x * (90 + y * 0.2f);
                p.Line(at, y, at + x * length * 0.2f, y + length, new SKColor(236, 246, 250).Fade(dice.Between(0.12f, 0.42f)), 1.6f);
            }
            p.Glow(420, 920, 210, new(255, 190, 110), 0.8f);
            p.Glow(500, 800, 520, new(255, 160, 76), 0.5f);
        });
        s.Motes(new SKRect(760, 100, 1240, 900), 60, new(220, 240, 244));
    }

    private static void Aboard(Set set, Sculpture thing, float x = 0, float y = 0, float z = 0, float turn = 0, float scale = 1) => set.Put(Leaning(thing, x, y, z, turn, scale), 0, 0, 0);

    private static void Apart(Set set, string name, Sculpture thing, float x, float y, float z) => set.Apart(name, Leaning(thing, x, y, z, 0, 1), 0, 0, 0);

    /// <summary>
    /// The roll is the outer frame and the place the inner one, so things turn about the room's
    /// origin and stay on the sloping floor. The other way round each would tilt about its own
    /// foot. At x 300 the lean moves a thing by about 21 in height.
    /// </summary>
    private static Sculpture Leaning(Sculpture thing, float x, float y, float z, float turn, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, roll: Lean))
        using (c.At(x, y, z, turn, scale: scale))
            c.Put(thing);
    });

    /// <summary>Plates between ribs that meet high above. Towards the bow they grow small.</summary>
    private static void Hull(Clay c)
    {
        // Boards are 36.6 deep at steps of 38, which leaves dark seams of 1.4. Their centre lies 2
        // below Floor and they are 4 thick, so the upper face is exactly at Floor.
        for (var i = 0; i < 14; i++)
            c.Block(Material.Oak.Of(new(162, 122, 84)).Lit(i * 5 % 4 * 0.12f - 0.24f) with { IsMatt = true }, new(0, Floor + 2, Back + 14 + i * 38), new(900, 4, 36.6f), 0.5f);
        for (var row = 0; row < 12; row++)
        {
            c.Block(Plates.Lit(row * 5 % 3 * 0.06f - 0.1f), new(0, Floor - 18 - row * 36, Back - 4), new(900, 35, 5), 1.4f);
            // Odd rows of rivets shift by 26, half of the 52 between two rivets.
            for (var i = 0; i < 16; i++)
                c.Ball(Plates.Lit(0.2f), new(i * 52 - 390 + row % 2 * 26, Floor - 5 - row * 36, Back - 1), new Vector3(1.9f, 1.9f, 1.2f));
        }
        foreach (var side in new[] { -1, 1 })
            for (var row = 0; row < 11; row++)
                c.Block(Plates.Lit(row * 5 % 3 * 0.06f - 0.14f), new(side * (Half + 16), Floor - 18 - row * 36, Back + 300), new(6, 35, 620), 1.2f);
        // The three smallest ribs stand within 9 of the back wall. Their shrinking width, not
        // their depth, makes the bow look far away.
        foreach (var (z, wide) in new[] { (Back + 2, 120f), (Back + 5, 214), (Back + 9, 306), (Back + 60, Half - 16), (Back + 190, Half - 8), (Back + 330, Half) })
            Rib(c, z, wide);
        c.Block(Bone.Lit(-0.1f), new(0, -226, Back + 190), new(26, 20, 400), 3);                              // the keel of the deck above
    }

    private static readonly Material Plates = new(new(54, 92, 86), Grain.Metal, 1, 0.9f, 0.12f), Bone = new(new(146, 116, 92), Grain.Metal, 1, 0.9f, 0.14f);

    private static void Rib(Clay c, float z, float wide)
    {
        var thick = 4 + wide * 0.022f;
        // Each half starts 4 below the floor line, is widest at y 30 and ends at x 0, so the two
        // mirrored halves meet at the top.
        foreach (var side in new[] { -1, 1 })
            c.Bend(Bone, thick, thick * 0.7f, 0, new(side * wide * 0.9f, Floor + 4, z), new(side * wide, 30, z), new(side * wide * 0.93f, -90, z), new(side * wide * 0.6f, -186, z), new(0, -228, z));
    }

    /// <summary>High above, where the day comes in.</summary>
    private static void Hatch(Clay c)
    {
        using var there = c.At(24, -204, Back + 150);
        // The glowing pane lies above the bars, so they show dark against it. It is 90 wide and
        // the frame leaves 88 open, so its side edges are covered.
        c.Block(new(new(226, 240, 246), Grain.None) { Glow = 0.9f }, new(0, -6, 0), new(90, 3, 80), 1);
        for (var i = 0; i < 4; i++)
            c.Rod(HoldFurniture.Iron, 2, 2, 0, new(i * 22 - 33, -2, -40), new(i * 22 - 33, -2, 40));
        foreach (var side in new[] { -1, 1 })
        {
            c.Block(HoldFurniture.Iron, new(side * 48, -2, 0), new(8, 12, 92), 2);
            c.Block(HoldFurniture.Iron, new(0, -2, side * 44), new(104, 12, 8), 2);
        }
    }
}

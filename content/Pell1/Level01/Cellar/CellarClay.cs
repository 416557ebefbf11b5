/*
 * Sculpts the shell of a cellar and its furniture, each piece as a recipe that works on a Clay.
 * What belongs to the back wall is given in pixels, and Plan or Centimetres turns that into
 * centimetres around Origin, with y growing downwards. BackWall calls its helpers in order, bricks
 * first, so that the niche and the window fill holes left in the courses. Arch, MouthFrame and
 * Steps measure from the same Wall and Mouth, so a change there moves them too. The loose things
 * at the end, from the grating to the washboard, have a zero of their own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// The shell of the cellar: bricks and flags that were pressed by hand, and what is built into them. All of it is laid out by the pixels of the
/// back wall and put in at its <see cref="Origin"/>.
/// </summary>
internal static class CellarClay
{
    /// <summary>A centimetre in pixels of the back wall.</summary>
    public const float Unit = 2.25f;

    /// <summary>
    /// Its y is the lower edge of Wall, so the floor is at 0 and what stands above it has a
    /// negative y: the top of the locker, 272, becomes (272 - 790) / 2.25, about -230.
    /// </summary>
    public static readonly SKPoint Origin = new(960, 790);
    public static readonly SKRect Wall = new(376, 90, 1572, 790), Locker = new(1130, 272, 1330, 570), Niche = new(428, 606, 534, 714), Vent = new(800, 262, 900, 330);

    /// <summary>
    /// Has to stay below Origin: static fields are filled in the order of the text, and Plan would
    /// otherwise start from (0, 0).
    /// </summary>
    private static readonly Elevation Plan = new(Unit, Origin.X, Origin.Y);

    public static readonly Material Brick = new(HouseMaterials.CellarBrick.Color, Grain.Stone, 1, 0.35f) { IsMatt = true },
        Stone = new(HouseMaterials.CellarStone.Color, Grain.Stone, 1, 0.35f) { IsMatt = true }, Flag = Stone.Of(new(158, 140, 128)),
        Iron = new(HouseMaterials.CellarIron.Color, Grain.Plaster, 1, 0.3f, 0.25f), Copper = Makings.Glaze(new(186, 102, 66)), Zinc = Makings.Glaze(new(128, 146, 156));

    /// <summary>
    /// Moves the zero to Origin first and divides by Unit after that. Niche, from 428 to 534
    /// across, becomes about -236.4 to -189.3.
    /// </summary>
    private static SKRect Centimetres(SKRect place) => new((place.Left - Origin.X) / Unit, (place.Top - Origin.Y) / Unit, (place.Right - Origin.X) / Unit, (place.Bottom - Origin.Y) / Unit);

    /// <summary>The wall at the back with window, niche, pipes and locker.</summary>
    public static Sculpture BackWall { get; } = new(c =>
    {
        c.Reach = 26;
        c.Courses(Brick.Lit(-0.04f), Centimetres(Wall.Shrink(-14, 0)), new(38, 17), holes: [Centimetres(Niche), Centimetres(Vent)]);
        Hollow(c);
        Window(c);
        Pipes(c);
        LockerBody(c);
        LockerDoor(c);
        Belt(c);
    });

    /// <summary>Four bricks are missing there.</summary>
    private static void Hollow(Clay c)
    {
        // A dark back for the hole, 8 pixels larger than the niche on each side so that its edge
        // stays out of sight. The three rows in front of it are 33 pixels high in steps of 36,
        // which leaves dark joints of 3.
        Plan.Slab(c, Brick.Lit(-0.5f), Niche.Shrink(-8), -24, -20);
        for (var i = 0; i < 3; i++)
            Plan.Slab(c, Brick.Lit(-0.4f - i % 2 * 0.06f), new(Niche.Left - 8, Niche.Top + i * 36, Niche.Right + 8, Niche.Top + i * 36 + 33), -21, -18, 1.4f);
    }

    private static void Window(Clay c)
    {
        var stone = Stone.Lit(0.06f);
        // Centre and thickness are chosen so that each stone goes from 6 centimetres behind the
        // wall to front before it: with 11 the centre is 2.5 and the thickness 17. That makes the
        // sill stand out beyond the other three.
        foreach (var (place, front, roll) in new[]
        {
            (new SKRect(Vent.Left - 26, Vent.Top - 24, Vent.Right + 28, Vent.Top + 2), 5f, -0.8f), (new(Vent.Left - 24, Vent.Top - 4, Vent.Left + 2, Vent.Bottom + 4), 4.4f, 0.8f),
            (new(Vent.Right - 2, Vent.Top - 4, Vent.Right + 24, Vent.Bottom + 4), 4.4f, -1), (new(Vent.Left - 38, Vent.Bottom, Vent.Right + 38, Vent.Bottom + 24), 11, 0.6f),
        })
            using (Plan.From(c, place.MidX, place.MidY, roll: roll))
                c.Block(stone, new(0, 0, front / 2 - 3), new(place.Width / Unit, place.Height / Unit, front + 6), 2.4f);
        // Four bars divide the vent into three, at x 800, about 833, about 867 and 900. The middle
        // of each is shifted by i % 2 * 2 - 1, so even ones bow a pixel to the left and odd ones
        // to the right.
        for (var i = 0; i <= 3; i++)
            Plan.Bend(c, Iron, i is 0 or 3 ? 5 : 4, (Vent.Left + i * Vent.Width / 3, Vent.Top - 4, -6), (Vent.Left + i * Vent.Width / 3 + i % 2 * 2 - 1, Vent.MidY, -5), (Vent.Left + i * Vent.Width / 3, Vent.Bottom + 4, -6));
        foreach (var y in new[] { Vent.Top + 3, Vent.Bottom - 3 })
            Plan.Bend(c, Iron, 5, (Vent.Left, y, -7), (Vent.Right, y, -7));
    }

    private static void Pipes(Clay c)
    {
        // X and Y are pixels of the wall, while Z is in centimetres already. The first two pipes
        // begin and end beyond the wall, and the third goes below the floor line at 790, so that
        // no open end shows.
        Pipe(c, Copper, 16, (350, 197, 9), (640, 194, 9), (1000, 198, 9), (1300, 194, 9), (1600, 197, 9));
        Pipe(c, Zinc, 9, (350, 238, 5), (700, 235, 5), (1100, 239, 5), (1600, 236, 5));
        Pipe(c, Copper, 13, (1462, 214, 6), (1465, 420, 6), (1461, 600, 6), (1464, 800, 6));
        Plan.Disc(c, Copper.Lit(-0.1f), 1462, 197, 24, 2, 15, 2);
        // Three short pipes at 1190, 1230 and 1270. They end at y 284, inside the locker that
        // begins at 272, which hides their ends.
        for (var x = 1190; x <= 1270; x += 40)
            Plan.Bend(c, Zinc.Lit(-0.1f), 6, (x, 240, 5), (x + 1, 262, 6), (x, 284, 5));

        // A red wheel to shut the water off.
        var red = Makings.Glaze(new(188, 62, 50));
        // Everything within this block is measured in centimetres from the hub. Five spokes stand
        // 72 degrees apart and end at 13, inside the ring of 13.4, and the axle goes back 12 to
        // the pipe.
        using (Plan.From(c, 1461, 470, 13, roll: 12))
        {
            c.Ring(red, default, 13.4f, 1.9f);
            for (var i = 0; i < 5; i++)
                using (c.At(0, 0, 0, roll: i * 72))
                    c.Rod(red, 1.3f, 1.3f, 0, new(0, 0, 0.6f), new(0, -13, 0));
            c.Ball(red.Lit(0.1f), new(0, 0, 1), new Vector3(4, 4, 2.6f));
            c.Rod(Zinc, 2, 2, 0, new(0, 0, -12), new(0, 0, 0));
        }
        // Converted once, because c.At and c.Ball want centimetres and not pixels. Needle and knob
        // sit 2.6 and 2.8 before the dial, so the knob covers the pivot.
        var gauge = Plan.At(1461, 350, 11);
        c.Gauge(Makings.Brass, Makings.White, gauge, 14);
        using (c.At(gauge.X, gauge.Y, gauge.Z + 2.6f, roll: -52))
            c.Rod(red, 0.9f, 0.4f, 0, new(0, 3, 0), new(0, -9, 0));
        c.Ball(Makings.Brass, gauge + new Vector3(0, 0, 2.8f), 1.5f);
    }

    /// <summary>
    /// Bends one pipe through the points of way and puts a sleeve over each bend.
    /// </summary>
    private static void Pipe(Clay c, Material m, float thick, params (float X, float Y, float Z)[] way)
    {
        Plan.Bend(c, m, thick, way);
        // First and last point are left out, since a sleeve needs a neighbour on both sides: five
        // points give three sleeves, two give none.
        for (var i = 1; i < way.Length - 1; i++)
        {
            var (before, here, after) = (Plan.At(way[i - 1].X, way[i - 1].Y, way[i - 1].Z), Plan.At(way[i].X, way[i].Y, way[i].Z), Plan.At(way[i + 1].X, way[i + 1].Y, way[i + 1].Z));
            // The sleeve follows the line between both neighbours, which halves the bend. Its
            // length grows with the pipe: 16 * 0.2 + 1.4 = 4.6 centimetres. The neighbours must
            // not be in the same place, or the direction has no length to be normalised by.
            var along = Vector3.Normalize(after - before) * (thick * 0.2f + 1.4f);
            c.Rod(m.Lit(-0.08f), thick * 1.3f / Unit, thick * 1.3f / Unit, 0, here - along * 0.5f, here + along * 0.5f);
        }
    }

    private static void LockerBody(Clay c) => Plan.Slab(c, Iron.Lit(-0.06f), Locker, 0, 12, 3);

    /// <summary>Shut. A flash warns whoever can't read.</summary>
    private static void LockerDoor(Clay c)
    {
        var door = Locker.Shrink(16);
        using (Plan.From(c, door.MidX, door.MidY, 13, roll: 0.5f))
        {
            var (wide, high) = (door.Width / Unit, door.Height / Unit);
            c.Block(Iron.Lit(0.1f), default, new(wide, high, 4.6f), 2);
            // Spots are given as fractions of the door from its middle, so they move along if the
            // locker changes its size. The z of 2.3 is the front of a door 4.6 thick.
            foreach (var (x, y, size) in new[] { (-0.46f, 0.46f, 13f), (-0.2f, 0.5f, 8), (0.48f, 0.4f, 9), (0.46f, -0.48f, 7), (-0.48f, -0.2f, 6) })
                c.Blush(Iron.Lit(0.1f), new(156, 84, 48, 170), new(x * wide, y * high, 2.3f), size);       // rust
            // Four slots near the lower edge, for high / 2 is the bottom here: they are 22, 17.4,
            // 12.8 and 8.2 centimetres above it.
            for (var i = 0; i < 4; i++)
                c.Block(Iron.Lit(-0.5f), new(0, high / 2 - 22 + i * 4.6f, 2.6f), new(wide * 0.52f, 2, 2), 0.8f, cut: true);
            using (c.At(0, -high * 0.27f, 2.2f))
            {
                // Three layers in this order: a dark triangle, a smaller yellow one that leaves a
                // dark rim, and the flash on top.
                c.Cut(Makings.Dark, "M0 -16C3 -16 20 13 18 15C16 17 -16 17 -18 15C-20 13 -3 -16 0 -16Z", 2, 0.8f);
                c.Cut(Makings.Glaze(new(226, 176, 70)), "M0 -12.6C2 -12.6 16 11 14.4 12.6C13 14 -13 14 -14.4 12.6C-16 11 -2 -12.6 0 -12.6Z", 3, 0.7f);
                c.Cut(Makings.Dark, "M3 -7L-6 4L-0.6 4L-4 12L6 1L0.8 1Z", 4, 0.3f);
            }
            foreach (var y in new[] { -0.3f, 0.3f })
                c.Rod(Zinc, 2.3f, 2.3f, 0, new(-wide / 2, high * y - 5, 1.6f), new(-wide / 2, high * y + 5, 1.6f));
            c.Block(Zinc, new(wide / 2 - 5, 0, 3.4f), new(16, 7, 4), 1.8f);
        }
    }

    /// <summary>Open, with its four switches.</summary>
    public static Sculpture Switches(bool areUp) => new(c =>
    {
        c.Reach = 26;
        var (inside, porcelain) = (Locker.Shrink(14), Makings.Glaze(new(224, 216, 198)));
        LockerBody(c);
        // Hollows out the body, which goes from z 0 to 12. The cut goes from 6 to 22, so 6
        // centimetres remain as the back. It has to come before the switches, which would be cut
        // away with it.
        c.Block(Iron.Lit(-0.4f), Plan.At(inside.MidX, inside.MidY, 14), new(inside.Width / Unit, inside.Height / Unit, 16), 1.6f, cut: true);
        for (var i = 0; i < 4; i++)
        {
            var place = new SKRect(Locker.Left + 20, Locker.Top + 70, Locker.Right - 20, Locker.Bottom - 70).Cell(i, 4, 1, 8);
            // One flag sets all four switches. It decides which end the lever points to, the
            // colour of its knob and whether the lamp above it glows; a mixed state can't be
            // shown.
            var tip = areUp ? place.Top + 32 : place.Bottom - 32;
            Plan.Slab(c, porcelain, place, 5, 9, 1.7f);
            Plan.Slab(c, Makings.Dark, new(place.MidX - 4, place.Top + 24, place.MidX + 4, place.Bottom - 24), 8, 9.5f, 0.4f);
            c.Rod(Zinc, 1.5f, 1.3f, 0, Plan.At(place.MidX, place.MidY, 9), Plan.At(place.MidX, tip, 13));
            c.Ball(Makings.Glaze(areUp ? new(96, 172, 92) : new(196, 58, 48)), Plan.At(place.MidX, tip, 14), 3.6f);
            c.Ball(Makings.Glaze(areUp ? new(255, 206, 110) : new(96, 84, 72)) with { Glow = areUp ? 0.9f : 0 }, Plan.At(place.MidX, place.Top - 22, 5), new Vector3(3.4f, 3.4f, 2.4f));
        }
    });

    /// <summary>A tool belt. Brush, pencil and screwdriver look out of its pouches.</summary>
    private static void Belt(Clay c)
    {
        var leather = new Material(new(150, 84, 56), Grain.Leather, 1, 0.5f, 0.1f);
        using (Plan.From(c, 682, 356, 4, roll: 1))
            c.Block(leather, default, new(60, 7, 3), 1.2f);
        using (Plan.From(c, 742, 357, 6))
        {
            c.Block(Makings.Brass, default, new(8, 9, 2.4f), 0.8f);
            c.Block(Makings.Dark, new(0, 0, 1), new(4, 5, 2), 0.4f);
        }
        // The tools stand at z 8, and the pouches that follow reach from 5 to 13, so the lower
        // ends are hidden in them. The first pouch, at 647, is midway between brush and pencil and
        // holds both; the screwdriver has its own.
        foreach (var (x, thing, roll, size) in new[] { (640f, Finds.Paintbrush, 5f, 0.75f), (654, Finds.Pencil, -8, 0.8f), (712, Finds.Screwdriver, 4, 0.7f) })
            using (Plan.From(c, x, 384, 8, roll: roll))
            using (c.At(0, 0, 0, scale: size))
                c.Put(thing);
        foreach (var (x, y, wide, high) in new[] { (647f, 388f, 19f, 25f), (712, 378, 11, 17) })
            using (Plan.From(c, x, y, 9))
            {
                c.Block(leather.Lit(-0.06f), default, new(wide, high, 8), 1.2f);
                c.Block(leather.Lit(0.12f), new(0, -high * 0.3f, 1.2f), new(wide + 1.6f, high * 0.3f, 8), 1);
            }
        foreach (var x in new[] { 622f, 734 })
            c.Ball(Zinc, Plan.At(x, 352, 8), 2.2f);
    }

    /// <summary>The arch that carries the house: a part of a great ring, with courses above it.</summary>
    /// <param name="z">Of its front, in pixels.</param>
    /// <param name="crown">Height of its underside in the middle.</param>
    public static Sculpture Arch(float z, float depth, float crown) => new(c =>
    {
        const int stones = 29;
        const float springing = 270, high = 25;       // above both doors
        c.Reach = 30;
        var (front, deep, place) = (z / Unit, depth / Unit, Centimetres(new(Wall.Left, Wall.Top - 150, Wall.Right, springing + 30)));
        var (half, rise) = (place.Width / 2, (springing - crown) / Unit);
        // Radius of the circle through both ends and the crown. With a crown at 180 the rise is 90
        // / 2.25 = 40 and half the width about 265.8, which gives about 903. The crown has to be
        // above the springing, so below 270 in number, because a rise of 0 would divide by zero.
        var radius = (half * half + rise * rise) / (2 * rise);
        var middle = Plan.At(Wall.MidX, crown, front) + new Vector3(0, radius, 0);

        var (dice, size) = (new Dice(place), new Vector2(38, 17));
        // The dark ground that shows as mortar: its front is 3.4 behind that of the arch, while
        // the bricks come to about 1.5 behind it.
        c.Block(Brick.Lit(-0.46f), new(place.MidX, place.MidY, front - 10.4f), new(place.Width, place.Height, 14), 0.4f);
        Opening();
        // Every other row starts half a brick, 19 centimetres, further left, which sets the joints
        // off from each other. What stands out beyond the wall is clipped, and since a brick is at
        // least 32.7 long, the first one still keeps a part inside.
        for (var (row, y) = (0, place.Top); y < place.Bottom; row++, y += size.Y)
            for (var x = place.Left - row % 2 * size.X / 2; x < place.Right;)
            {
                var (left, right) = (MathF.Max(x, place.Left), MathF.Min(x + size.X * dice.Between(0.86f, 1.14f), place.Right));
                // Must come before the continue below, or a skipped brick would be tried again
                // without end.
                x = right;
                // Near is the point of the lower edge closest to the middle of the circle, far the
                // upper corner furthest from it. They tell whether a brick touches the arch
                // without cutting each one.
                var (near, far) = (new Vector2(Math.Clamp(middle.X, left, right), y + size.Y), new Vector2(MathF.Abs(left - middle.X) > MathF.Abs(right - middle.X) ? left : right, y));
                var at = new Vector2(middle.X, middle.Y);
                // If even the far corner is within 10 of the opening, the brick would be hidden
                // behind the arch stones, which reach to about radius + 25.
                if (Vector2.Distance(far, at) < radius + high * 0.4f)
                    continue;
                using (c.At((left + right) / 2, y + size.Y / 2, front - 6 + dice.Between(-0.8f, 0.8f), roll: dice.Between(-0.9f, 0.9f)))
                    c.Block(Brick.Lit(dice.Between(-0.44f, -0.28f)), default, new(right - left - 1.5f, size.Y - 1.6f, 9), 4.2f);
                // Cuts the opening again, as this brick was laid after the last cut. Bricks
                // further away can't reach into it and are spared the work.
                if (Vector2.Distance(near, at) < radius + high * 0.5f)
                    Opening();
            }

        // Half the angle that the arch spans, about 17 degrees for a radius of 903. The sine can't
        // exceed 1 here, but it gives the right angle only while the rise is no more than half the
        // width.
        var angle = MathF.Asin(half / radius);
        for (var i = 0; i < stones; i++)
        {
            // Takes the middle of each stone's share, from just inside one end to just inside the
            // other. Stone 14 of 0 to 28 comes out at angle 0 and stands upright as the keystone.
            var (sin, cos) = MathF.SinCos(((i + 0.5f) / stones * 2 - 1) * angle);
            var far = radius + high / 2 + dice.Between(-0.7f, 0.9f);
            using (c.At(middle.X + sin * far, middle.Y - cos * far, front - deep / 2 + 1.6f + dice.Between(-0.6f, 0.8f), roll: MathF.Asin(sin) * 180 / MathF.PI + dice.Between(-1, 1)))
                c.Block((i % 9 == 4 ? Brick.Of(Brick.Color.Mix(ClayWalls.Strays[0], 0.5f)) : Brick).Lit(dice.Between(0.04f, 0.18f)), default, new(2 * angle * radius / stones - 0.9f, high, deep), 3.6f);
            // Only the outermost stones can stick into the side walls, so only they are sawn off
            // there.
            if (i is 0 or stones - 1)
                EndAtTheWall(i == 0 ? -1 : 1);
        }
        // Two stones look out of each wall and carry it.
        foreach (var side in AnimalParts.Sides)
            foreach (var (wide, thick, y) in new[] { (26f, 11f, 1.4f), (15, 9, 9) })
            {
                // The stone reaches 16 centimetres into the wall and is cut off flush by the next
                // call, so just its width, 26 or 15, stays visible.
                c.Block(Brick.Lit(0.16f), new(middle.X + side * (half - wide / 2 + 8), (springing - Origin.Y) / Unit + y, front - deep / 2 + 1), new(wide + 16, thick, deep + 4), 2.4f);
                EndAtTheWall(side);
            }

        // Takes away 80 centimetres from the end of the wall outwards; the inner side of the block
        // is exactly at half.
        void EndAtTheWall(int side) =>
            c.Block(Brick, new(middle.X + side * (half + 40), middle.Y - radius, front - deep / 2), new(80, 400, deep + 80), 0.1f, cut: true);

        // Larger than the arch by 4, so that its edge is covered by the stones, and 900 deep to go
        // through everything.
        void Opening() => c.Ball(Brick.Lit(-0.3f), middle, new Vector3(radius + 4, radius + 4, 900), cut: true);
    });

    /// <summary>The mouth of the stairs, in the wall at the left.</summary>
    public static readonly SKRect Mouth = new(50, 330, 310, 790);

    private const float MouthRise = 70;

    /// <summary>
    /// Works out the path anew at each access, unlike the sculptures, which are kept.
    /// </summary>
    public static SKPath MouthHole => Paths.Arch(Mouth, MouthRise);

    /// <summary>Stones around the mouth of the stairs.</summary>
    public static Sculpture MouthFrame { get; } = new(c =>
    {
        using var wall = c.At((Wall.Left - Origin.X) / Unit, 0, 0, turn: 90);           // there x leads away from the viewer
        // Mouth counts its x as the distance from the back wall towards the viewer, so the middle
        // gets a minus: -180 / 2.25 = -80.
        var (dice, middle, half, rise) = (new Dice(Mouth), -Mouth.MidX / Unit, Mouth.Width / 2 / Unit, MouthRise / Unit);
        var spring = (Mouth.Top + MouthRise - Origin.Y) / Unit;
        // Five stones on each side share the height up to the spring of the arch. Spring is
        // negative, about -173.3, so -spring / 5 is a height of about 34.7, less 0.8 for the
        // joint.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 5; i++)
                using (c.At(middle + side * (half + 7), spring * (i + 0.5f) / 5, -1, roll: dice.Between(-1, 1)))
                    c.Block(Stone.Lit(dice.Between(0, 0.14f)), default, new(15 + i % 2 * 4, -spring / 5 - 0.8f, 12), 3.4f);
        const int stones = 9;
        for (var i = 0; i < stones; i++)
        {
            var (sin, cos) = MathF.SinCos(((i + 0.5f) / stones - 0.5f) * MathF.PI);
            // The arch is wider than it is high, so its stones can't simply take the angle of
            // their place. The roll follows the normal of the ellipse: the first stone, at -80
            // degrees, is turned by about -72.
            using (c.At(middle + sin * (half + 7), spring - cos * (rise + 7), -0.6f, roll: MathF.Atan2(sin * rise, cos * half) * 180 / MathF.PI))
                c.Block(Stone.Lit(dice.Between(0.02f, 0.16f)), default, new(i is 0 or stones - 1 ? 15 : 20, 15, 13), 3.4f);
        }
    });

    /// <summary>Worn by everybody who fetched coal.</summary>
    public static Sculpture Steps { get; } = new(c =>
    {
        // Each block goes from the floor up to its tread, for its centre is at half its height: 50
        // pixels for i = 0 and 300 for i = 5. They are 54 wide in steps of 52, so no gap opens
        // between them, and the higher ones are darker.
        for (var i = 5; i >= 0; i--)
            c.Block(Stone.Lit(0.08f - 0.04f * i), new((Wall.Left - Origin.X - i * 52 - 28) / Unit, -(i + 1) * 25 / Unit, Mouth.MidX / Unit), new(54 / Unit, (i + 1) * 50 / Unit, Mouth.Width / Unit), 3);
    });

    /// <summary>The green door between cellar and garage, in the wall at one side; laid out by the pixels of that wall.</summary>
    /// <param name="wall">Where it is.</param>
    /// <param name="leaf">How far it is from the back wall, and how high.</param>
    public static Sculpture GreenDoor(Stage stage, float wall, SKRect leaf) => new(c =>
    {
        // A wall to the left is seen mirrored, so the sides of the leaf are negated and swapped to
        // keep Left the smaller one: 100 to 300 becomes -300 to -100. The ring, 32 before Right,
        // is then near the edge closest to the back wall; at the right it is near the other one.
        var isRight = wall > stage.Eye.X;
        if (!isRight)           // there x leads away from the viewer
            (leaf.Left, leaf.Right) = (-leaf.Right, -leaf.Left);
        using var there = c.At(wall, 0, 0, turn: isRight ? -90 : 90);
        c.Reach = 50;
        c.PlankDoor(leaf, new(new(92, 132, 104), Grain.Wood), Material.Walnut.Lit(0.1f) with { Carved = 6 }, Iron, beam: 30);
        c.Ring(Iron.Lit(0.1f), new(leaf.Right - 32, leaf.MidY + 18, 8), 12, 2.8f);
        c.Ball(Iron, new(leaf.Right - 32, leaf.MidY + 5, 4), new Vector3(7, 7, 5));
    });

    /// <summary>The bars over the drain, as if it stood. Two are sawn through.</summary>
    public static Sculpture Grating { get; } = new(c =>
    {
        const float wide = 57, high = 82;
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Iron, new(side * (wide + 7) / 2, 0, 0), new(7.6f, high + 15, 5), 2.2f);
            c.Block(Iron, new(0, side * (high + 7) / 2, 0), new(wide + 15, 7.6f, 5), 2.2f);
        }
        for (var i = 0; i < 7; i++)
        {
            // Seven bars, 7.8 apart around the middle. Bars 3 and 4 stop at -0.28 of the height
            // and leave stumps of about 18 instead of 82. Odd bars end 1 further to the side, so
            // they look bent.
            var (x, isSawn) = ((i - 3) * 7.8f, i is 3 or 4);
            c.Rod(Iron.Lit(0.1f), 1.9f, 1.9f, 0, new(x, -high / 2, 0), new(x + i % 2, isSawn ? -high * 0.28f : high / 2, 0));
        }
    });

    /// <summary>It hangs from the arch, and what hung on it is gone.</summary>
    public static Sculpture Chain { get; } = new(c =>
    {
        c.Chain(Iron.Lit(-0.1f), 4.4f, new(0, -84, 0), new(0, -16, 0));
        // The hook begins where the last link ends, at y -16, and its lowest point is the zero of
        // the whole piece.
        c.Bend(Iron, 1.5f, 1, 0, new(0, -16, 0), new(0.6f, -9, 0), new(4.6f, -5, 0), new(2, 0, 0), new(-4, -1, 0), new(-5, -6, 0));
    });

    /// <summary>Empty, on two nails.</summary>
    public static Sculpture Sack { get; } = new(c =>
    {
        var jute = new Material(new(166, 136, 96), Grain.Cloth, 1.6f, 0.8f);
        c.Garment(jute, 2.6f, 0, (new(0, -66, 0), 27, 2.2f), (new(0, -60, 0.6f), 28.6f, 3), (new(0, -30, 1.4f), 31, 4.6f), (new(0, 0, 1), 32, 4));
        // The upper hem hangs between the nails: it starts at -67 on both sides, where the nails
        // are, and sags to about -62.4.
        c.Bend(jute.Lit(-0.16f), 1.5f, 1.5f, 0, new(-28, -67, 1.4f), new(-10, -62.6f, 3.4f), new(10, -62.4f, 3.4f), new(28, -67, 1.4f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(Zinc, new(side * 27.4f, -67, 3), 2.4f);
    });

    /// <summary>A small box, and on it the lamp that burns there all night for the dog.</summary>
    public static Sculpture NightLight { get; } = new(c =>
    {
        var oak = new Material(Material.Oak.Lit(-0.4f).Color, Grain.None);
        c.Block(oak.Lit(-0.2f), new(0, -24, 0), new(60, 47, 46), 1);
        c.Block(oak, new(0, -49, 0), new(64, 3, 47), 1);
        // The lid of the box ends at -50.5, so the foot of the lamp stands right on it.
        using (c.At(-6, -50.6f, 6, 14))        // a lamp with its shade; the foot is a dog of china
        {
            Material china = Makings.Glaze(new(70, 124, 150)), ear = china.Lit(-0.3f), shade = new(new(255, 206, 132), Grain.None) { Glow = 0.62f },
                hem = Makings.Glaze(new(196, 52, 52));
            c.Turned(Makings.Brass, "M0 0L12 0L11 -2.4L0 -2.4Z", 0.6f);
            // Only the dog is made smaller. Rod and shade come after this block in full size; the
            // rod starts at -28, inside the head, whose top is at about -29 after scaling.
            using (c.At(0, -0.8f, 0, scale: 0.78f))
            {
                c.Ball(china, new(0, -11, -2), new Vector3(10, 10, 8));
                foreach (var side in AnimalParts.Sides)
                {
                    c.Ball(china, new(side * 8.4f, -6, 3), new Vector3(4, 4, 6));
                    c.Rod(china, 2.3f, 2.5f, 0, new(side * 3.2f, -15, 5.4f), new(side * 3.6f, -5.6f, 8));
                    c.Ball(china, new(side * 3.8f, -5, 9.6f), new Vector3(3, 2.2f, 3.4f), join: 1);
                }
                c.Hoop(hem, -18.6f, 6.4f, 1.3f);
                c.Ball(china, new(0, -27, 1), new Vector3(10.6f, 9.4f, 9.8f));
                foreach (var side in AnimalParts.Sides)
                {
                    using (c.At(side * 9.8f, -28, 1, roll: side * -16))
                        c.Ball(ear, new(0, 1, 0), new Vector3(2.8f, 7, 3.6f));
                    c.Ball(Makings.Dark, new(side * 3.6f, -28.6f, 10), new Vector3(1.2f, 1.5f, 0.9f));
                }
                c.Ball(Makings.Dark, new(0, -24.8f, 10.6f), new Vector3(2.2f, 1.6f, 1.4f));
            }
            c.Rod(Makings.Brass, 1, 1, 0, new(0, -28, 0), new(0, -36, 0));
            c.Turned(shade, "M0 -32.6L13 -32.6L8 -44L0 -44Z", 0.4f);
            c.Hoop(hem, -32.6f, 13.2f, 0.8f);
            c.Hoop(hem, -44, 8.2f, 0.7f);
        }
    });

    /// <summary>It leans on the basket, on its long side.</summary>
    public static Sculpture Washboard { get; } = new(c =>
    {
        // Lifted by 11.6, a little more than half its height of 22, so that the lower edge stays
        // about on the floor when it leans.
        using var lean = c.At(0, -11.6f, 0, nod: -14, roll: 4);
        c.Block(Material.Oak.Lit(0.06f) with { Carved = 2.7f }, default, new(46, 22, 3), 1.3f);
        c.Block(Makings.Dark, new(2, 0, 1), new(26, 16, 2), 0.4f);
        // Eight ribs from x -9 to 13.4, within the dark field, which lies from -11 to 15. Both are
        // off the middle, which leaves a broader piece of wood at one end.
        for (var i = 0; i < 8; i++)
            c.Rod(Zinc.Lit(0.1f), 1.5f, 1.5f, 0, new(-9 + i * 3.2f, -7, 1.6f), new(-9 + i * 3.2f, 7, 1.6f));
    });
}

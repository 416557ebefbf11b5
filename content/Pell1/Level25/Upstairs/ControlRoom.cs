/*
 * Builds one room twice, by night (View) and by day (Morning), and hands out its pictures: a
 * background for each, and the parts that are shown separately. Light, Build and Air branch on
 * isDay. A part is named in Build with set.Apart and fetched by that name with Part, from the room
 * whose branch makes it. Place turns centimetres into pixels for the rectangles to be touched, and
 * Shine repeats its perspective for the halos. MorningSky paints what lies behind the window.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level25.ControlClay;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>A ship's bridge before a wall of steel, lit by a town of small lamps. By day all of it is gold, and there is only sky.</summary>
internal sealed class ControlRoom(bool isDay = false) : WideSet(Centimetre, above: 0, Far)
{
    /// <summary>
    /// Lengths are centimetres with y growing downwards, so Lintel at -192 lies above Sill at -36.
    /// At z 0 a centimetre is 2.4 pixels, and Far is the distance from there to the eye.
    /// </summary>
    private const float Centimetre = 2.4f, Far = 760, Floor = 150, Back = -170, Window = 206, Lintel = -192, Sill = -36, DeskZ = -92, HatchX = 280, HatchY = -20, DoorX = 404, Ceiling = -214;

    /// <summary>
    /// Has to stay above the pictures: static initialisers run in textual order, and those below
    /// call these two.
    /// </summary>
    private static readonly ControlRoom View = new(), Morning = new(isDay: true);
    public static Painting Ground { get; } = View.Background("control-room");
    /// <summary>The same place in the sun.</summary>
    public static Painting Day { get; } = Morning.Background("control-room-by-day");
    /// <summary>
    /// These names must match those in Build letter for letter. A part that only one branch makes
    /// has to be asked of that room: the shutters exist by night alone.
    /// </summary>
    public static Painting Shutters { get; } = View.Part("shutters-of-steel");
    public static Painting TownAwake { get; } = View.Part("town-in-gold");
    public static Painting Kitchen { get; } = View.Part("kitchen-of-the-small-town");
    public static Painting RedBox { get; } = View.Part("red-box-on-its-hook");
    public static Painting RedBoxByDay { get; } = Morning.Part("red-box-by-day");
    public static Painting Notes { get; } = View.Part("notes-on-the-desk");
    public static Painting NotesByDay { get; } = Morning.Part("notes-by-day");
    public static Painting Cake { get; } = View.Part("cake-in-the-hatch");
    public static Painting CakeByDay { get; } = Morning.Part("cake-by-day");
    public static Painting DomeFull { get; } = View.Part("dome-with-a-drawing");
    public static Painting DomeEmpty { get; } = View.Part("dome-without");
    public static Painting LeverUp { get; } = View.Part("lever-sleeps");
    public static Painting LeverDown { get; } = View.Part("lever-pulled");

    /// <summary>Where things are to be touched.</summary>
    public static readonly SKRectI
        WindowAt = Place(0, Sill, Back, Window * 2, Sill - Lintel), CardAt = Place(-352, -36, Back + 4, 64, 78), DrawerAt = Place(-292, Floor - 59, 14, 74, 53), TakenAt = Place(-292, Floor - 32, 14, 70, 27), GivenAt = Place(-292, Floor, 14, 70, 32), DomeAt = Place(-92, Floor - DeskHigh, DeskZ + 6, 44, 58),
        PlateAt = Place(0, Floor - DeskHigh + 8, DeskZ + 12, 60, 40), LeverAt = Place(176, Floor, -20, 66, 160), DoorAt = Place(DoorX, Floor, Back + 8, 112, 206), ChairAt = Place(86, Floor, 20, 60, 152),
        LettersAt = Place(-224, 68, -40, 92, 52), TownAt = Place(-40, Floor - DeskHigh - 14, DeskZ - 20, 160, 50);

    /// <summary>What the shutters have kept outside.</summary>
    public static Painting Outside { get; } = Cutout.Of("outside-the-window", WindowAt.Width, WindowAt.Height, p => p.Copy(Day, -WindowAt.Left, -WindowAt.Top, 1), brightness: 0.8f);

    protected override Finish Finish { get; } = isDay ? new(new SKColor(96, 40, 70), Contrast: 0.2f, Bloom: 0.62f, Corners: 0.2f) : new(new SKColor(22, 26, 70), Contrast: 0.12f, Bloom: 0.6f, Corners: 0.2f);

    /// <summary>
    /// Takes a box by the middle of its foot; 960, 540 is the middle of the picture. The further
    /// back, the smaller: at Back a centimetre is 1824 / 930 = 1.96 pixels, so the window, 412 by
    /// 156, becomes 808 by 305 with its corner at 555, 163. The casts cut off the fraction. Outside
    /// is cut from Day by that same rectangle and so must be initialised after it.
    /// </summary>
    private static SKRectI Place(float x, float foot, float z, float wide, float high)
    {
        var size = Centimetre * Far / (Far - z);
        return SKRectI.Create((int)(960 + (x - wide / 2) * size), (int)(540 + (foot - high) * size), (int)(wide * size), (int)(high * size));
    }

    protected override void Light(Scenery s)
    {
        if (isDay)
        {
            s.Ambient = (new(226, 180, 170), new(180, 136, 136));
            // Stands near the painted sun at 1078, 372, so that light and picture agree; move it
            // along with MorningSky.Sun.
            s.Lamp(1060, 360, 60, new(255, 206, 130), 1.5f, reach: 1300, size: 160);
            s.Lamp(900, 160, 700, new(255, 196, 168), 0.8f, reach: 1600, size: 240);
        }
        else
        {
            s.Ambient = (new(104, 114, 186), new(98, 96, 158));
            s.Lamp(960, 640, 300, new(255, 178, 92), 2.8f, reach: 720, size: 160);
            s.Lamp(1500, 470, 200, new(255, 170, 96), 0.7f, reach: 300, size: 40);
            s.Lamp(1010, 520, 130, new(255, 176, 96), 1.1f, reach: 460, size: 120);        // the town, on the morning above it
            s.Lamp(260, 180, 620, new(126, 152, 255), 0.75f, reach: 1100, size: 200);
        }
        s.OnBack(p => MorningSky.Paint(p, isDay ? 0.3f : 0));
    }

    protected override void Build(Set set)
    {
        set.Reach = 26;
        set.Shape(Boards);
        set.Shape(Walls);
        set.Shape(Roof);
        if (!isDay)
        {
            // The shutters stand in the night room itself and are made once more as a part, so
            // that they also exist as a picture of their own.
            set.Shape(Slats);
            set.Apart("shutters-of-steel", new(Slats), 0, 0, 0.4f);
        }
        set.Put(OctopusCard, -352, -76, Back + 3, roll: -2);
        set.Shape(c => c.Raise(Makings.Glaze(Makings.Cream), "HELP", new(-262, -104, Back), 22, 1.6f));
        set.Apart(isDay ? "red-box-by-day" : "red-box-on-its-hook", UpstairsFinds.RedBox, -262, -28, Back + 14, scale: 2);
        set.Put(Hatch, HatchX, HatchY, Back);
        set.Apart(isDay ? "cake-by-day" : "cake-in-the-hatch", ControlClay.Cake, HatchX, HatchY - 2, Back + 34, scale: 1.7f);
        set.Put(Door(isDay), DoorX, Floor, Back + 4);
        set.Put(Desk, 0, Floor, DeskZ);
        // By day the town is awake, the dome empty and the lever down, so they are put straight
        // into the room. By night they are parts, and both states of dome and lever share one
        // spot, so that either can be shown there.
        if (isDay)
        {
            set.Put(ControlClay.TownAwake, 0, Floor, DeskZ);
            set.Put(Dome(isFull: false), -92, Floor - DeskHigh, DeskZ + 6, scale: 1.24f);
        }
        else
        {
            set.Apart("kitchen-of-the-small-town", ControlClay.Kitchen, 0, Floor, DeskZ);
            set.Apart("town-in-gold", ControlClay.TownAwake, 0, Floor, DeskZ);
            set.Apart("dome-without", Dome(isFull: false), -92, Floor - DeskHigh, DeskZ + 6, scale: 1.24f);
            set.Apart("dome-with-a-drawing", Dome(isFull: true), -92, Floor - DeskHigh, DeskZ + 6, scale: 1.24f);
        }
        set.Apart(isDay ? "notes-by-day" : "notes-on-the-desk", UpstairsFinds.Notes, -172, Floor - DeskHigh, DeskZ + 28, 16, nod: -52, scale: 1.7f);
        set.Put(ThirtyLetters, -238, Floor - DeskHigh, DeskZ + 52, 20, scale: 1.1f);
        set.Put(FolderChest, -292, Floor, 14, 22);
        if (isDay)
            set.Put(Lever(isDown: true), 176, Floor, -20, -10);
        else
        {
            set.Apart("lever-pulled", Lever(isDown: true), 176, Floor, -20, -10);
            set.Apart("lever-sleeps", Lever(isDown: false), 176, Floor, -20, -10);
        }
        set.Put(Chair, 86, Floor, 24, 24);
    }

    private static void Boards(Clay c)
    {
        // Four discs from wide to narrow, each 0.4 higher than the last, so every smaller one
        // shows on top of the larger.
        foreach (var (ring, (wide, colour)) in new (float, SKColor)[] { (118, new(240, 186, 104)), (111, new(206, 78, 84)), (74, new(240, 186, 104)), (69, new(84, 140, 190)) }.Index())     // a rug
            using (c.At(16, Floor, 112))
                c.Turned(new Material(colour, Grain.Cloth, 1, 0.8f) { IsMatt = true }, FormattableString.Invariant($"M0 0L{wide} 0L{wide} {-0.6f - ring * 0.4f}L0 {-0.6f - ring * 0.4f}Z"), 0.2f);
        // The tops of the boards lie at Floor. Two rows of 260 meet at z 90, but each odd board is
        // moved back by 40 and meets at 50, so the joints do not form one line.
        for (var i = 0; i < 21; i++)
            for (var row = 0; row < 2; row++)
                c.Block(Wood.Lit(i * 7 % 5 * 0.03f + 0.14f) with { IsMatt = true }, new(-525 + (i + 0.5f) * 50, Floor + 5, Back + (row * 2 + 1) * 130 - i % 2 * 40), new(49.6f, 10, 260), 1.2f);
    }

    private static void Walls(Clay c)
    {
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                for (var row = 0; row < 2; row++)
                {
                    var x = side * (Window + 12 + (i + 0.5f) * 74);
                    c.Block(Ink.Lit((i + row) % 2 * 0.05f + 0.13f), new(x, row * 192 - 136, Back - 6), new(73.4f, 191.4f, 12), 2);
                    foreach (var y in new[] { -84f, 84 })
                        foreach (var bolt in AnimalParts.Sides)
                            c.Ball(Brass.Lit(-0.1f), new(x + bolt * 29, row * 192 - 140 + y, Back), 1.9f);
                }
        for (var part = 0; part < 4; part++)
        {
            var x = (part - 1.5f) * 110;
            c.Block(Ink.Lit(part % 2 * 0.04f + 0.05f), new(x, (Sill + Floor) / 2 + 5, Back - 6), new(109.4f, Floor - Sill, 12), 2);
            c.Block(Ink.Lit(part % 2 * 0.04f), new(x, Lintel - 34, Back - 6), new(109.4f, 68, 12), 2);
            foreach (var y in new[] { Sill, Lintel })
                c.Block(Brass.Lit(-0.14f), new(x, y, Back + 3), new(110, 8, 14), 2);
        }
        for (var part = 0; part < 3; part++)
            c.Block(Wood.Lit(-0.2f), new((part - 1) * 340, Floor - 6, Back + 3), new(340, 14, 7), 1);
        foreach (var x in new[] { -Window - 5, Window + 5 })
            c.Block(Brass.Lit(-0.14f), new(x, (Sill + Lintel) / 2, Back + 3), new(9, Sill - Lintel + 8, 14), 2);
        // The bars stand at Back - 14, behind the shutters at Back - 4, so the closed slats hide
        // them.
        foreach (var x in new[] { -Window / 3, Window / 3 })
            c.Block(Brass.Lit(-0.2f), new(x, (Sill + Lintel) / 2, Back - 14), new(5, Sill - Lintel, 6), 1);
    }

    private static readonly Material Brass = Makings.Brass;

    /// <summary>Ribs and deck beams, as on a ship.</summary>
    private static void Roof(Clay c)
    {
        for (var i = 0; i < 12; i++)
            for (var part = 0; part < 3; part++)
                c.Block(Ink.Lit(i % 2 * 0.06f - 0.04f), new((part - 1) * 330, Ceiling - 5, Back + (i + 0.5f) * 30), new(329.4f, 10, 29.4f), 0.8f);
        for (var i = 0; i < 7; i++)
            for (var part = 0; part < 2; part++)
                c.Block(Wood.Lit(-0.14f), new((i - 3) * 144, Ceiling + 5, Back + (part + 0.5f) * 170), new(13, 16, 170), 2);
        c.Bend(Brass, 4, 4, 0, new(-490, Ceiling + 20, Back + 12), new(-236, Ceiling + 20, Back + 12), new(-224, Ceiling + 30, Back + 12), new(-224, -44, Back + 12));
        c.Bend(Brass, 4, 4, 0, new(490, Ceiling + 20, Back + 12), new(236, Ceiling + 20, Back + 12), new(224, Ceiling + 30, Back + 12), new(224, -44, Back + 12));
    }

    /// <summary>Somebody who had no window has painted the morning on them.</summary>
    private static void Slats(Clay c)
    {
        const int rows = 7;
        // One colour for each slat from the top down; rows may not exceed their count, or
        // morning[row] fails.
        SKColor[] morning = [new(62, 70, 148), new(86, 78, 158), new(126, 84, 158), new(176, 94, 146), new(218, 112, 126), new(238, 144, 110), new(248, 184, 110)];
        const float high = (Sill - Lintel - 8) / rows;
        for (var row = 0; row < rows; row++)
            for (var part = 0; part < 4; part++)
            {
                var at = new System.Numerics.Vector3((part - 1.5f) * Window / 2, Lintel + 4 + (row + 0.5f) * high, Back - 4);
                c.Block(Slat.Of(morning[row].Lit(-0.3f)), at, new(Window / 2 + 0.3f, high - 0.8f, 5), 2.2f);
                c.Ball(Ink, at + new System.Numerics.Vector3(44, 0, 2.6f), 1.7f);
            }
        const float sunX = 60, sunY = -56, sun = 42;        // where it will really stand
        for (var row = 0; row < rows; row++)
        {
            // Paint keeps 1 away from both edges of its slat, so the seams stay open, and ends at
            // sunY, so only the upper half of the sun is drawn. This cuts the last row from 19.1
            // to 4.1, which still passes the check for 3.
            var (top, foot) = (Lintel + 5 + row * high, MathF.Min(Lintel + 3 + (row + 1) * high, sunY));
            if (foot - top < 3)
                continue;
            for (var ray = -3; ray <= 3; ray++)
            {
                // Gives the x where a line from the sun's middle, leaning by the ray's angle,
                // crosses height y, held 6 inside the window.
                float At(float y, float off) => Math.Clamp(sunX + (sunY - y) * MathF.Tan((ray * 23 + off) * MathF.PI / 180), 6 - Window, Window - 6);
                // On the top slat both edges of the ray at 69 degrees are held at 200, so its
                // width is 0 and it is left out.
                if (At(top, 5) - At(top, -5) > 2)
                    Paint(morning[row].Mix(new(255, 206, 120), 0.5f), 1, new(At(top, -5), top), new(At(top, 5), top), new(At(foot, 5), foot), new(At(foot, -5), foot));
            }
            // Slats that end above the disc, whose top is at -98, get no sun: rows 0 to 3 stop
            // here and rows 4 to 6 carry it.
            if (foot < sunY - sun)
                continue;
            // Half the disc's width at y. Max keeps the root from a negative number, as at -102.4,
            // the top of row 4, where the outline then closes to a point.
            float Half(float y) => MathF.Sqrt(MathF.Max(0, sun * sun - (y - sunY) * (y - sunY)));
            var edge = Enumerable.Range(0, 9).Select(i => top + (foot - top) * i / 8).ToList();
            // Goes down the left edge and up the right, so the outline does not cross itself.
            // AsEnumerable is needed since List's own Reverse works in place and returns nothing.
            // At 1.8 thick the sun stands out over the rays, which are 1.
            Paint(new(255, 204, 104), 1.8f, [.. edge.Select(y => new SKPoint(sunX - Half(y), y)), .. edge.AsEnumerable().Reverse().Select(y => new SKPoint(sunX + Half(y), y))]);
        }

        void Paint(SKColor colour, float thick, params SKPoint[] corners)
        {
            using var slat = c.At(0, 0, Back - 1.4f);
            c.Cut(Slat.Of(colour.Lit(-0.16f)), "M" + string.Join('L', corners.Select(corner => FormattableString.Invariant($"{corner.X:0.0} {corner.Y:0.0}"))) + "Z", thick, 0.3f);
        }
    }

    /// <summary>Each window of the small town has its halo.</summary>
    private static void Shine(Painter p, float radius, float strength)
    {
        foreach (var light in Lights)
        {
            // The same perspective as in Place, with the desk's own depth added. The window
            // numbered 14, at z -18, gets 1824 / 870 = 2.1 and lands near 865, 584.
            var size = Centimetre * Far / (Far - DeskZ - light.Z);
            var (x, y) = (960 + light.X * size, 540 + (Floor + light.Y) * size);
            // The halos are laid over the room, so one behind the chair would shine through it.
            if (!ChairAt.Contains((int)x, (int)y))
                p.Glow(x, y, radius, new(255, 160, 66), strength);
        }
    }

    protected override void Air(Scenery s)
    {
        if (isDay)
        {
            s.InAir(p =>
            {
                p.Glow(MorningSky.Sun.X, MorningSky.Sun.Y, 420, new(255, 196, 120), 0.2f);
                // Each beam starts between from and until at y 190 and is 1.7 times as wide at the
                // bottom: 160 becomes 272, from 200 to 472.
                foreach (var (from, until, low) in new[] { (600f, 760f, 200f), (820, 1090, 640), (1150, 1330, 1190) })
                    using (var beam = Paths.Polygon(new(from, 190), new(until, 190), new(low + (until - from) * 1.7f, 1080), new(low, 1080)))
                        p.SoftFill(beam, new SKColor(255, 216, 150).Fade(0.13f), 26);
            });
            s.Motes(new SKRect(300, 240, 1600, 1000), 120, new(255, 226, 170));
        }
        else
        {
            s.InAir(p =>
            {
                p.Glow(930, 860, 520, new(255, 168, 84), 0.3f);         // the whole town on the floor
                Shine(p, 52, 0.62f);
            });
            // Goes under the same name as the gold panes in Build, so the wider halos come with
            // them.
            s.Apart("town-in-gold", () => s.InAir(p => Shine(p, 84, 0.6f)));
        }
    }
}

/// <summary>Half a sun over a sea of mist, and nothing else: no cove, no tower, no ground.</summary>
internal static class MorningSky
{
    public static readonly SKPoint Sun = new(1078, 372);

    /// <param name="glow">How far it shines into the room.</param>
    public static void Paint(Painter p, float glow)
    {
        var whole = new SKRect(0, 0, 1920, 1080);
        p.Blend(new SKRect(0, 120, 1920, 400), new(92, 122, 190), new(176, 136, 186), new(228, 146, 140), new(240, 186, 126));
        using (var sun = Paths.Circle(Sun.X, Sun.Y, 46))
            p.Fill(sun, new(255, 244, 206));
        // Painted after the sun so that the mist covers the disc below 384; it also overlaps the
        // sky by 16, so no bare strip stays between them.
        p.Blend(new SKRect(0, 384, 1920, 1080), new(228, 196, 180), new(206, 180, 200), new(176, 166, 204));
        var dice = p.Dice(whole);
        // From far to near: the ovals grow from 90 by 16 to about 256 by 41 and sink from 372 to
        // 466, each painted over the ones before.
        for (var i = 0; i < 46; i++)
        {
            var near = i / 46f;
            var (x, wide, high) = (dice.Between(480, 1440), 90 + 170 * near, 16 + 26 * near);
            using var billow = Paths.Oval(Paths.Rect(x - wide / 2, 372 + near * 96, wide, high));
            p.SoftFill(billow, (i % 3 == 0 ? new SKColor(240, 192, 156) : i % 3 == 1 ? new SKColor(236, 220, 214) : new SKColor(186, 170, 208)).Fade(0.75f), 7);
        }
        foreach (var (x, y, wide) in new[] { (700f, 236f, 210f), (860, 262, 150), (1220, 226, 240) })
            using (var cloud = Paths.Oval(Paths.Rect(x - wide / 2, y, wide, 13)))
                p.SoftFill(cloud, new SKColor(255, 226, 206).Fade(0.7f), 8);
        using var all = Paths.Box(whole);
        p.Shining(all, 0.85f);
        // The lambda keeps only the number glow, not the paths, which are disposed by the time
        // Paint ends.
        p.Later(q => q.Glow(Sun.X, Sun.Y, 220, new(255, 226, 160), glow));
    }
}

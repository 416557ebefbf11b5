/*
 * Paints the house front in two versions from one Furnish method, chosen by isLit. The dark view
 * gives a background and three parts: the shut door, Velmira calling and Velmira entering. The lit
 * view gives one finished picture, seen closer, with the door shut and the post on the mat.
 * Scenery is laid from far to near: sky, garden, firs, house, hall, porch.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The front of Harrow House on a rainy night. Nobody opens.</summary>
/// <param name="isLit">On Sunday the lamp over the door still burned, and on the doormat lay what the post had brought.</param>
internal sealed class FrontDoor(bool isLit = false) : Room
{
    private static readonly Material Stone = new(new(126, 130, 150), Grain.Stone, 1, 0.35f) { IsMatt = true };
    private static readonly SKRect Door = HouseFront.Door;
    private static readonly SKColor Screen = new(176, 206, 255), Leaf = new(66, 96, 82);

    /// <summary>
    /// Calling holds the telephone at fixed numbers, so a new left hand position needs new ones
    /// here. Entering takes them from the pose's fist, so there the telephone follows the hand.
    /// </summary>
    private static readonly Sculpture
        Calling = Puppets.Velmira.In(Pose.Standing with
        {
            LeftHand = new(-22, -143, 9), LeftGrip = 0.7f, RightHand = new(15, -88, 17), RightGrip = 0.6f, Look = 4, Nod = -4,
            Face = Feeling.Worried,
        }, (c, _) => Telephone(c, -16.4f, -154, 5)),
        Entering = Puppets.Velmira.In(Pose.Standing with
        {
            LeftFoot = (new(-7, -8, 17), 0), RightFoot = (new(7, -13, -19), 34), Lean = 5, RightHand = new(27, -118, 24),
            RightGrip = 0.8f,
        }, (c, pose) => Telephone(c, pose.Fist(1).X, pose.Fist(1).Y - 4, pose.Fist(1).Z)),
        Post = new(c =>         // unwrapped on the doormat: brown paper, and a lock
        {
            // Up is negative. The mat is 1.6 high around -0.8, so its top is at -1.6; the paper,
            // 0.7 thick around -2, ends at -1.65 and lies just clear of it.
            c.Block(new(new(128, 74, 58), Grain.Cloth, 2, 1.4f), new(0, -0.8f, 0), new(66, 1.6f, 34), 0.8f);
            var paper = new Material(new(206, 164, 108), Grain.Paper, 1, 0.8f);
            // The turn also sets the tone: 12 gives Lit(0.048) and -9 gives Lit(-0.036), which
            // keeps the two sheets apart to the eye.
            foreach (var (x, turn) in new[] { (-3f, 12f), (4, -9) })
                using (c.At(x, -2, 1, turn))
                    c.Block(paper.Lit(turn * 0.004f), default, new(38, 0.7f, 24), 0.3f);
            using (c.At(0, -2.6f, 2, -14, scale: 1.9f))
                c.Put(FathersLock.Shut);
        });

    /// <summary>
    /// Static members are set from top to bottom, so View must stay above the paintings that ask it
    /// for their parts, and below the colours and figures.
    /// </summary>
    private static readonly FrontDoor View = new();
    public static Painting OnSunday { get; } = new Closer(new(1918, 400), 1.27f).On(new FrontDoor(isLit: true).Background("front-door-on-sunday"));
    public static Painting Ground { get; } = View.Background("front-door");
    public static Painting Shut { get; } = View.Part("front-door-shut");
    /// <summary>Velmira on the path, on the telephone.</summary>
    public static Painting VelmiraCalling { get; } = View.Part("velmira-calling");
    /// <summary>Velmira in the doorway, lighting her way with the telephone.</summary>
    public static Painting VelmiraEntering { get; } = View.Part("velmira-entering");

    /// <summary>
    /// Far wider than the picture, but even around the eye: the middle of -900 and 2820 is 960.
    /// </summary>
    protected override Stage Stage { get; } =
        new(Left: -900, Ceiling: -600, Right: 2820, Floor: 800) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish => new(new SKColor(22, 28, 82), Corners: isLit ? 0.9f : 0.6f, Grain: HouseLight.Grain);

    protected override void Furnish(Scenery s)
    {
        // The lit night has the darker ambient light, which lets the warm lamps below stand out.
        s.Ambient = isLit ? (new(26, 36, 86), new(20, 26, 64)) : (new(112, 126, 176), new(92, 104, 150));
        s.Lamp(330, -60, 700, new(160, 186, 255), isLit ? 0.12f : 0.8f, reach: 900, size: 120);
        // The glow of the telephone's screen; on the lit night nobody is calling, so its strength
        // is 0.
        s.Lamp(930, 330, 190, Screen, isLit ? 0 : 0.5f, reach: 150, size: 20);

        s.OnBack(Sky);
        s.On(Stage.FloorPlane, new SKRect(-900, 0, 2820, 900), Garden);
        s.Lay(GardenFirs.Row);
        s.Lay(isLit ? HouseFront.HouseAwake : HouseFront.House);
        s.On(Stage.Facing(64), new SKRect(600, 60, 900, 860), p =>
        {
            using var ivy = Paths.Parse("M672 800C666 640 700 560 690 430C684 330 720 260 726 150"
                + "C772 240 760 340 786 430C812 540 776 660 800 800C760 812 710 812 672 800Z");
            p.Foliage(ivy, Leaf, 15);
        });
        // Laid before the door, so that the hall shows wherever the shut door part is absent.
        Hall(s);
        s.Lay(HouseFront.Porch);
        s.PutIn(Furniture.Bench, 1668, 806, 150, centimetre: 2.2f);
        s.Pendant(1166, 210, 190, new(255, 212, 148), 0.8f, isLit);
        if (isLit)
        {
            s.Lay(HouseFront.ShutDoor);
            s.Lamp(1166, 330, 230, new(255, 196, 118), 2.4f, reach: 200, size: 24);
            s.Lamp(1180, 560, 620, new(255, 196, 124), 1.9f, reach: 170, size: 30);           // on the step, and on what lies there
            s.Lamp(HouseFront.Window.MidX, 430, 200, new(255, 170, 92), 1.1f, reach: 120, size: 60);
            s.PutIn(Post, 1180, 719, 96, centimetre: 3.5f);
            s.InAir(p =>
            {
                p.Glow(1188, 210, 330, new(255, 196, 110), 0.4f);
                p.Glow(HouseFront.Window.MidX + 40, 400, 230, new(255, 170, 90), 0.34f);
                // The lamp's cone of light widens from 116 at the top to 480 at the ground.
                using var cone = Paths.Polygon(new(1130, 230), new(1246, 230), new(1430, 800), new(950, 800));
                p.SoftFill(cone, new SKColor(255, 206, 140).Fade(0.16f), 26);
                // A soft dark strip left of the door, overlapping the cone's lower edge.
                using var night = Paths.Polygon(new(560, -80), new(930, -80), new(840, 330), new(800, 900), new(560, 900));
                p.SoftFill(night, new SKColor(12, 16, 50).Fade(0.55f), 60);
            });
            // The parts below belong to the dark view only; the lit one already has its door in
            // the background.
            return;
        }
        // Part names must match the strings given to View.Part above.
        s.Apart("front-door-shut", () => s.Lay(HouseFront.ShutDoor));
        s.Apart("velmira-calling", () =>
        {
            s.Lamp(1040, 420, 470, Screen.Lit(0.3f), 1.5f, reach: 240);
            s.Furnish(Calling, 986, 330, 30, centimetre: 2.45f);
        });
        // The hall is laid again after the telephone's lamp, so this part brings its own hall in
        // that light, with Velmira in front of it.
        s.Apart("velmira-entering", () =>
        {
            s.Lamp(1190, 470, -40, Screen, 1.3f, reach: 220);
            Hall(s);
            s.On(Stage.Facing(50), Door.Shrink(-60), p => p.Later(q => q.Glow(Door.MidX + 10, 440, 190, Screen, 0.8f)));
            s.PutIn(Entering, Door.MidX - 6, 722, 60, turned: 168);
        });
        s.Furnish(HouseFurniture.LetterBox, 640, 400, 24, centimetre: 2.5f);
    }

    private static void Telephone(Clay c, float x, float y, float z)
    {
        using var place = c.At(x, y, z, -66, 0, 10);
        c.Block(new(new(122, 206, 214), Grain.None, 1, 0, 0.5f), default, new(8.2f, 17, 2), 0.9f);
        // The screen reaches from -1.3 to -0.5 in depth and the body only to -1, so 0.3 stands out
        // and is not buried.
        c.Block(new(Screen, Grain.None) { Glow = 0.8f }, new(0, 0, -0.9f), new(6.8f, 14.6f, 0.8f), 0.4f);
    }

    private static void Sky(Painter p)
    {
        var sky = SKRect.Create(1920, 900);
        var dice = p.Dice(sky);
        using var whole = Paths.Box(sky);
        p.Blend(sky, new(14, 20, 56), new(30, 42, 96), new(62, 74, 128));
        p.Moon(330, 170, 40, new(150, 176, 255));
        p.Clouds(new SKRect(0, 120, 800, 330), 9, new(74, 88, 146, 170), 420, dice);
        p.Clouds(new SKRect(0, 60, 800, 260), 6, new(38, 48, 96, 200), 380, dice);
        p.Crowns(-40, 900, 820, 360, new(30, 40, 84), dice);
        // Somebody else is awake, too.
        using (p.Tinted(new(46, 58, 118, 150)))
            p.Put(Machines.Lighthouse.Seen(14, 2), 176, 690, 330, Footing.Free);
        // Postponed work may run after Sky has returned and disposed its path, so it makes its
        // own.
        p.Later(q =>
        {
            // Both beams start 8 high at the lighthouse lamp and fan out, to 130 on the left and
            // 110 on the right, fading to nothing.
            foreach (var (x, y, low) in new[] { (-80f, 300f, 430f), (690, 330, 440) })
                using (var beam = Paths.Polygon(new(176, 408), new(x, y), new(x, low), new(176, 416)))
                    q.Blend(beam, new SKPoint(176, 410), new SKPoint(x, 380), new SKColor(255, 226, 150).Fade(0.42f), new SKColor(255, 226, 150).Fade(0));
            q.Glow(176, 411, 90, new(255, 214, 130), 0.8f);
        });
        p.Shining(whole, 0.92f);
    }

    /// <summary>
    /// Drawn on the floor plane, so the second coordinate is depth, not height. The brick path is
    /// centred on 1180, where the post lies, and comes before the puddles because two of them lie
    /// on it.
    /// </summary>
    private static void Garden(Painter p)
    {
        p.Shape(new SKRect(-900, 0, 2820, 900), new Material(new(62, 90, 74), Grain.Stone, 1.6f));
        p.Bricked(new(1020, 0, 1340, 900), Stone, 112, 78, odd: 400);
        foreach (var (x, z, size) in new[] { (1130f, 350f, 1.3f), (1250, 470, 1), (740, 350, 2.2f), (1480, 300, 1.6f) })
            Puddle(p, x, z, size);
    }

    /// <summary>It mirrors the sky, and the rain draws rings in it.</summary>
    private static void Puddle(Painter p, float x, float z, float size)
    {
        // The outline is drawn around zero, then moved to x, z and scaled.
        using var water = Paths.Parse("M-50 0C-44 -16 -22 -10 -8 -20C16 -30 26 -10 48 -12C62 6 40 20 20 14C4 28 -16 14 -34 20C-48 16 -58 8 -50 0Z", x, z, size);
        p.Line(water, Tone.Shade.Fade(0.35f), 9);
        p.Blend(water, new SKPoint(0, z - 26 * size), new SKPoint(0, z + 26 * size), new(60, 74, 130), new(92, 112, 170), new(44, 54, 104));
        // Rings that cross the water's edge are cut off there; the clip lasts until the method
        // ends.
        using var clip = p.Inside(water);
        // Offsets and radii grow with the puddle: at x 740 and size 2.2, the first ring has its
        // centre at 696 and radius 26.4.
        foreach (var (dx, dz, radius) in new[] { (-20f, 0f, 12f), (-20, 0, 6), (18, -4, 9), (18, -4, 4), (2, 12, 6) })
            using (var ring = Paths.Circle(x + dx * size, z + dz * size, radius * size))
                p.Line(ring, new SKColor(190, 208, 250).Fade(0.6f), 2.4f);
    }

    /// <summary>What is seen through the open door: a coat stand, a clock, and no light.</summary>
    private static void Hall(Scenery s) => s.Recess(Door, 60, 260, Material.Wallpaper.Of(new(70, 78, 96)), () =>
    {
        // The clock goes first because it stands deeper, at -180, than the coat at -160.
        s.On(s.Stage.Facing(-180), Door.Shrink(-60), p => p.ClockFace(1114, 350, 20, 9.7f));
        s.On(s.Stage.Facing(-160), Door.Shrink(-60),
            p => p.Put(Clothes.Coat(Material.Linen.Of(new(86, 84, 104))), 1238, 640, 170, Footing.Hanging));
    });
}
